/*
 * Builds the record of a post in two shapes over a common base. `postRecord` fills what both
 * share; `listedPost` adds bare place names for readers, and `ownPost` adds places with their ids
 * and the author's pictures for editing. Plans, budgets and prefectures are looked up in the
 * author's country, not the reader's.
 */
import { dateTermsOf, masterName } from '../masters/index.ts';
import type { Country, DateTerms, MasterItem } from '../masters/index.ts';
import type { ReviewState } from '../members/types.ts';
import type { Account } from '../world/account.ts';
import type { Post } from '../world/posts.ts';
import { listedMember } from './listedMember.ts';
import type { ListedMember } from './listedMember.ts';
import { ownPicture } from './pictures.ts';
import type { OwnPicture } from './pictures.ts';

interface PostRecord {
  id: number;
  created_at: string;
  target_date: string;
  time_slot: number;
  body: string;
  /**
   * Null also when the post holds an empty text.
   */
  place_text: string | null;
  /**
   * The photo's path is appended to the origin with nothing between them, so it has to bring its
   * own leading slash.
   */
  image: string | null;
  man_count: number;
  woman_count: number;
  date_plan: MasterItem | null;
  date_budget: MasterItem | null;
  hide_matched: boolean;
  views: number;
  approvable_status: ReviewState;
  profile: Omit<ListedMember, 'tweet'> & { tweet: { was_accepted: string | null } };
}

/** A post as everybody reads it: its places are names. */
export interface ListedPost extends PostRecord {
  meet_up_places: string[];
}

/** A post as its author edits it. */
export interface OwnPost extends PostRecord {
  meet_up_places: MasterItem[];
  profile_images: OwnPicture[];
}

/**
 * Gives null for an unset id and equally for one that the country's list does not contain, since
 * no item matches either.
 */
const term = (country: Country, key: keyof DateTerms, id: number | null): MasterItem | null =>
  dateTermsOf(country)[key].find((item) => item.id === id) ?? null;

const places = ({ country }: Account, { prefectureIds }: Post): MasterItem[] =>
  prefectureIds.flatMap((id) => {
    // A prefecture without a name is left out, so a post can show fewer places than it has ids;
    // the others keep their order.
    const name = masterName(country, 'prefecture', id);
    return name === null ? [] : [{ id, name }];
  });

function postRecord(post: Post, author: Account, origin: string): PostRecord {
  // The tweet is taken out so that the rest can be spread unchanged and the tweet put back as an
  // object with `was_accepted`.
  const { tweet, ...profile } = listedMember(author, origin);
  return {
    id: post.id,
    created_at: post.createdAt,
    target_date: post.targetDate,
    time_slot: post.timeSlot,
    body: post.body,
    place_text: post.placeText || null,
    image: post.photo === null ? null : `${origin}${post.photo}`,
    man_count: post.manCount,
    woman_count: post.womanCount,
    date_plan: term(author.country, 'plans', post.planId),
    date_budget: term(author.country, 'budgets', post.budgetId),
    hide_matched: post.hideMatched,
    views: post.views,
    approvable_status: post.state,
    profile: { ...profile, tweet: { was_accepted: tweet } },
  };
}

export const listedPost = (post: Post, author: Account, origin: string): ListedPost => ({
  ...postRecord(post, author, origin),
  meet_up_places: places(author, post).map(({ name }) => name),
});

/**
 * Hands over the author's pictures of every role and review state.
 */
export const ownPost = (post: Post, author: Account, origin: string): OwnPost => ({
  ...postRecord(post, author, origin),
  meet_up_places: places(author, post),
  profile_images: author.pictures.map((picture) => ownPicture(author, picture, origin)),
});
