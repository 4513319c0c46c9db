/*
 * Builds a member's profile for one particular viewer. It shares `chosenTexts` and `planFlags`
 * with the member's own record, but takes texts and pictures as accepted, without the edits beside
 * them. What lies between the two members, such as likes, blocks, favourites, marks and purchases,
 * is looked up in the world for this pair, so the result must not be reused for another viewer.
 */
import type { Audience, MemberPicture } from '../members/types.ts';
import type { Account } from '../world/account.ts';
import { roomOf } from '../world/chats.ts';
import { likeRate } from '../world/prices.ts';
import type { World } from '../world/world.ts';
import { isNew } from './listedMember.ts';
import { viewedMovies, viewedRawMovies, watchesForFree } from './movies.ts';
import type { ViewedMovie, ViewedRawMovie } from './movies.ts';
import { chosenTexts, planFlags } from './ownProfile.ts';
import type { ChosenTexts } from './ownProfile.ts';
import { pictureAddress, shownPictures } from './pictures.ts';
import { relation } from './relation.ts';
import type { Relation } from './relation.ts';
import { feedbackCount } from './reports.ts';
import { viewedTags } from './tags.ts';
import type { Tag } from './tags.ts';

type Text = string | null;

interface ViewedPicture {
  id: number;
  image_opp_profile: string;
  main: boolean;
  image_role: Audience;
  sort_order: number;
  /** Of raw pictures: the viewer has opened it. */
  opened: boolean;
}

interface ViewedFields extends ChosenTexts {
  user_id: number;
  name: string;
  sex_enum: Account['sex'];
  age: number;
  height: number | null;
  online: boolean;
  unique_key: string;
  current_sign_in_at: Text;
  just_started: boolean;
  yellowcard: boolean;
  /**
   * True once this viewer has a mark for having read this member's yellow card.
   */
  read_yellowcard: boolean;
  /**
   * This and the five texts below come from `account.texts`; a newer value still in
   * `account.edits` does not appear.
   */
  tweet_opp_profile: Text;
  comment_opp_profile: Text;
  dream_opp_profile: Text;
  date_place_opp_profile: Text;
  good_place_opp_profile: Text;
  hobby_opp_profile: Text;
  income_confirmed_at: Text;
  self_confirmed_at: Text;
  self_confirmed_by_raw_camera_at: Text;
  gold_charging_member: boolean;
  only_gold_charging_member: boolean;
  centurion_charging_member: boolean;
  centurion_badge_display: boolean;
}

/** A member's profile as another member sees it. */
interface ViewedProfile extends Omit<Relation, 'room_id'> {
  result: true;
  profile: ViewedFields;
  within_month_incomming_relation_count: number;
  profile_images: ViewedPicture[];
  profile_raw_images: ViewedPicture[];
  profile_movies: ViewedMovie[];
  profile_raw_movies: ViewedRawMovie[];
  /**
   * Bare tags, unlike the member's own record, where each is wrapped in an object.
   */
  genre: Tag[];
  is_private: boolean;
  outcomming_favorite: boolean;
  outcomming_block: boolean;
  incomming_block: boolean;
  /**
   * Replaces the optional field of `Relation`: here the key is present in each record and null
   * while the two have not matched.
   */
  room_id: Text;
  /**
   * Depends on the member shown, not on the viewer.
   */
  relation_point: number;
  /**
   * True for a vip viewer, and for anyone who has already opened this member's data.
   */
  free_scouter: boolean;
  /**
   * Concerns the viewer alone: it is true as long as they have no 'research' purchase under 'this
   * month', whichever member is shown.
   */
  free_research: boolean;
  /**
   * This count and the next come from the same call, whose dice start afresh each time, so the two
   * are equal.
   */
  appointment_incomming_review_per_year_count: number;
  appointment_incomming_feedback_per_year_count: number;
  voice_call_allow: boolean;
  video_call_allow: boolean;
  /**
   * The term of the check that the viewer holds on this member, null if there is none.
   */
  safety_check_reason: Text;
  user_manager: boolean;
  is_following: boolean;
  can_watch_movies_for_free: boolean;
  raw_image_or_movie_accepted: boolean;
}

/**
 * The member shown comes first and the viewer second. Both are of type `Account`, so the compiler
 * does not notice a swap; `relation` takes them the other way round.
 */
export function viewedProfile(
  account: Account,
  viewer: Account,
  world: World,
  origin: string,
): ViewedProfile {
  const { texts, certification } = account;
  const { bonds } = world;
  // `shownPictures` has already replaced `index` by the accepted one: a picture with index 5 in
  // review and `acceptedIndex` 2 is addressed as 2, and one with nothing accepted is missing.
  const pictures = (role: MemberPicture['role']) =>
    shownPictures(account, role).map((picture): ViewedPicture => ({
      id: picture.id,
      image_opp_profile: pictureAddress(origin, account.id, picture.index),
      main: picture.main,
      image_role: picture.audience,
      sort_order: picture.sortOrder,
      opened: world.purchases.opened(viewer.id, 'raw image', picture.id) !== undefined,
    }));
  // Kept, like `rawMovies`, because it is needed twice: as a list and for
  // `raw_image_or_movie_accepted`, which is true if either list has an entry.
  const rawImages = pictures('raw');
  const rawMovies = viewedRawMovies(account, viewer, world, origin);
  // `room_id` is written after the spread of `relation`, so its null or room replaces whatever the
  // spread brought.
  return {
    result: true,
    ...relation(viewer, account, world),
    profile: {
      ...chosenTexts(account),
      ...planFlags(account),
      user_id: account.id,
      name: account.name,
      sex_enum: account.sex,
      age: account.age,
      height: account.height,
      online: account.online,
      unique_key: account.uniqueKey,
      current_sign_in_at: account.currentSignInAt,
      just_started: isNew(account),
      yellowcard: account.yellowcard,
      read_yellowcard: world.marks.has('read yellow card', viewer.id, account.id),
      tweet_opp_profile: texts.tweet,
      comment_opp_profile: texts.introduction,
      dream_opp_profile: texts.dream,
      date_place_opp_profile: texts.datePlace,
      good_place_opp_profile: texts.goodPlace,
      hobby_opp_profile: texts.hobby,
      income_confirmed_at: certification.incomeConfirmedAt,
      self_confirmed_at: certification.selfConfirmedAt,
      self_confirmed_by_raw_camera_at: certification.selfConfirmedByRawCameraAt,
    },
    within_month_incomming_relation_count: account.likesThisMonth + bonds.likesTo(account.id).length,
    profile_images: pictures('normal'),
    profile_raw_images: rawImages,
    profile_movies: viewedMovies(account, viewer, world, origin),
    profile_raw_movies: rawMovies,
    genre: viewedTags(account, viewer, world, origin),
    is_private: account.isPrivate,
    outcomming_favorite: world.favorites.has(viewer.id, account.id),
    outcomming_block: bonds.blocks(viewer.id, account.id),
    incomming_block: bonds.blocks(account.id, viewer.id),
    room_id: bonds.matched(viewer.id, account.id) ? roomOf(viewer.id, account.id) : null,
    relation_point: likeRate(account),
    free_scouter:
      viewer.membership.vip || world.purchases.opened(viewer.id, 'picked-up data', account.id) !== undefined,
    free_research: world.purchases.opened(viewer.id, 'research', 'this month') === undefined,
    appointment_incomming_review_per_year_count: feedbackCount(account),
    appointment_incomming_feedback_per_year_count: feedbackCount(account),
    voice_call_allow: account.voiceCallAllow,
    video_call_allow: account.videoCallAllow,
    safety_check_reason: world.purchases.check(viewer.id, account.id)?.term ?? null,
    user_manager: account.isOfficial,
    is_following: world.marks.has('follows lives', viewer.id, account.id),
    can_watch_movies_for_free: watchesForFree(viewer),
    raw_image_or_movie_accepted: rawImages.length + rawMovies.length > 0,
  };
}
