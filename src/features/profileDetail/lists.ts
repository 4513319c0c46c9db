/** The member lists that a profile can be opened from, and swiped on through. */
import { createSelector } from 'reselect';
import type { Dispatch, UnknownAction } from 'redux';

import type { Gender } from '@/api/gender';
import type { GeneralProfileRecord, UnparsedGeneralProfileRecord } from '@/api/profileRecords';
import { currentFavoriteListSelector } from '@/features/favoriteList/selectors';
import { forceLikeListSelector } from '@/features/forceLike/selectors';
import { fromYouListSelector } from '@/features/fromYou/selectors';
import { likesListSelector } from '@/features/likes/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { meetUpListSelector } from '@/features/meetUp/list/selectors';
import { resultListActions } from '@/features/searchResult/actions';
import { resultListKeys, type ResultListKey } from '@/features/searchResult/records';
import { resultListSelector } from '@/features/searchResult/selectors';
import { skipListSelector } from '@/features/skip/selectors';
import { visitorListSelector } from '@/features/visitors/selectors';
import type { RootState } from '@/store/rootReducer';
import { joined } from '@/workflow/pages';

import { recommendedTargetUsersSelector } from './selectors';

/** What a list knows of a member; the profile shows it until the member's own record is there. */
export type ListedMember = Pick<
  GeneralProfileRecord,
  'userId' | 'name' | 'gender' | 'age' | 'city' | 'isOnline' | 'profileImageUrl' | 'blacklistAges'
> & {
  tweet?: string | null;
  /** What came with the member's like. */
  incomingRelationMessage?: string | null;
  /** The member blocks the viewer. */
  incomingBlock?: boolean;
};

/** For lists that keep members as the service describes them. */
const ofServerRecord = (profile: UnparsedGeneralProfileRecord): ListedMember => ({
  userId: profile.user_id,
  name: profile.name,
  gender: profile.sex_enum as Gender,
  age: profile.age,
  city: profile.prof_address,
  isOnline: profile.online,
  tweet: profile.tweet,
  profileImageUrl: profile.profile_image,
  blacklistAges: profile.blacklist_ages,
});

type MembersSelector = (state: RootState, targetUserId: number) => readonly ListedMember[] | undefined;

/**
 * A list as its screen shows it: one entry for each member, without those who hide from the viewer's age. It is
 * the same one for as long as its rows are.
 */
const list = <Row>(
  rowsSelector: (state: RootState, targetUserId: number) => readonly Row[] | undefined,
  read: (row: Row) => ListedMember,
  { showsEverybody = false } = {},
): MembersSelector =>
  createSelector([rowsSelector, (state) => myProfileSelector(state)?.age], (rows, ownAge) => {
    const members = rows?.map(read).filter(({ blacklistAges }) => {
      const isHidden = ownAge !== undefined && blacklistAges?.includes(ownAge);
      return showsEverybody || !isHidden;
    });
    return members && [...new Map(members.map((member) => [member.userId, member])).values()];
  });

/** For lists that keep members under the client's own names. */
const asListed = (member: ListedMember) => member;

const searchList = (key: ResultListKey) =>
  list(
    (state) => joined(resultListSelector(key)(state).profiles),
    ({ profile }) => ofServerRecord(profile),
  );

/** By the key that a profile is opened with. A list that stands here is swiped through. */
const lists = new Map<string, MembersSelector>(
  Object.entries({
    recommendedWomen: searchList('recommendedWomen'),
    newestLoginWomen: searchList('newestLoginWomen'),
    newestRegisteredWomen: searchList('newestRegisteredWomen'),
    recommendedMen: searchList('recommendedMen'),
    newestLoginMen: searchList('newestLoginMen'),
    goldAndVipMen: searchList('goldAndVipMen'),
    likesList: list(
      createSelector([likesListSelector], (sections) => sections.flatMap(({ data }) => data)),
      asListed,
      { showsEverybody: true },
    ),
    skipList: list(skipListSelector, asListed, { showsEverybody: true }),
    fromYouList: list(fromYouListSelector, asListed),
    forceLikeList: list(forceLikeListSelector, asListed),
    favoriteList: list(currentFavoriteListSelector, asListed),
    visitorList: list(
      createSelector([visitorListSelector], (days) => days.flatMap(({ data }) => data)),
      asListed,
    ),
    meetUpList: list(meetUpListSelector, (post) => ({
      ...post,
      tweet: post.tweetText,
      profileImageUrl: post.profilePicture,
    })),
    /** The members who are recommended below the profile of `targetUserId`. */
    targetUsersList: list(
      (state, targetUserId) => recommendedTargetUsersSelector(targetUserId)(state)?.profiles,
      ofServerRecord,
      { showsEverybody: true },
    ),
  }),
);

/** The members of the list that a key names; nobody for a key that names none. */
export const selectProfiles = (
  state: RootState,
  key: string | undefined,
  targetUserId = 0,
): readonly ListedMember[] => lists.get(key ?? '')?.(state, targetUserId) ?? [];

/** The members before and after one. Whoever has left the list goes on at its beginning. */
export function prevNextUserProfile(members: readonly ListedMember[], userId: number) {
  const place = members.findIndex((member) => member.userId === userId);
  return [members[place - 1], members[place + 1]] as const;
}

/** Asks for the next page of a search; other lists don't grow while their members are looked at. */
export function requestMoreProfiles(
  dispatch: Dispatch<UnknownAction>,
  state: RootState,
  key: string | undefined,
): void {
  const search = resultListKeys.find((name) => name === key);
  if (!search) return;
  const { isLoading, isLoadingMore, refreshing, isFinishedPaging } = resultListSelector(search)(state);
  if (isLoading || isLoadingMore || refreshing || isFinishedPaging) return;
  dispatch(resultListActions[search].loadMoreRequested());
}
