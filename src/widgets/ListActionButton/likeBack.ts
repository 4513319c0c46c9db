/*
 * Answers a like from a member's row and leads on to what a match opens. The path runs from
 * likeBack through the dispatched request to its callback, which hands the new room to openMatch;
 * that picks the match screen or falls back to openChat. Both destinations take their common route
 * parameters from facts.
 */
import { Gender } from '@/api/gender';
import { isDirectlyMatchedSelector } from '@/features/directMessage/selectors';
import { dontDisplayNextTimeSelector } from '@/features/firstMatch/selectors';
import { likeRequested } from '@/features/like/actions';
import { mainImageSelector } from '@/features/mainUserProfile/selectors';
import { updateNeedRefreshMatchingList } from '@/features/messages/actions';
import { preload } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { unasked } from '@/routes/unasked';
import { dispatch, getState } from '@/store/instance';

import type { ListedMember } from './switchingViewProp';

/**
 * A yellow card is passed on only until it has been read: set and unread gives true, set and read
 * gives false, and absent gives false.
 */
const facts = ({
  userId,
  uniqueKey,
  name,
  age,
  city,
  incomingBlock,
  isYellowcard,
  isReadYellowcard,
}: ListedMember) => ({
  userId,
  uniqueKey,
  userName: name,
  age,
  city,
  incomingBlock,
  isYellowcard: Boolean(isYellowcard && !isReadYellowcard),
});

export function openChat(member: ListedMember): void {
  const { roomId, profileImageUrl, gender, isDeletedUser } = member;
  // An absent, null or empty room means there is no chat to open, so the call does nothing.
  if (!roomId) return;
  navigateTo(RouteName.Chat, { ...facts(member), roomId, profileImageUrl, gender, isDeletedUser });
}

function openMatch(member: ListedMember, roomId: string): void {
  const state = getState();
  const isDirectMatched = isDirectlyMatchedSelector(member.userId)(state);
  // Only an ordinary match can skip the celebration; a direct one is shown even to those who opted
  // out. The room is spread over the member because the row's own data may predate it.
  if (!isDirectMatched && dontDisplayNextTimeSelector(state)) return openChat({ ...member, roomId });
  const { profileImageUrl, gender } = member;
  unasked(() =>
    navigateTo(RouteName.Match, {
      ...facts(member),
      roomId,
      matchedProfileImageUrl: profileImageUrl,
      matchedProfileGender: gender,
      myProfileImageUrl: mainImageSelector(state),
      myProfileGender: gender === Gender.Man ? Gender.Woman : Gender.Man,
      isDirectMatched,
    }),
  );
}

/**
 * Answers a like. Once the service says that it is a match, that is celebrated, or the chat opens for those who want to
 * see no more of that.
 */
export function likeBack(member: ListedMember): void {
  // The key belongs to one opened instance of a route, so the same kind of screen opened again
  // counts as another place.
  const screen = () => navigationRef.getCurrentRoute()?.key;
  // Has to be read before the dispatch, since the callback may run when another screen is in
  // front.
  const pressedOn = screen();
  preload([RouteName.Match]);
  dispatch(
    likeRequested(member.userId, undefined, undefined, (roomId) => {
      // Stands outside the check below, so the list of matches is marked for refresh even when no
      // screen is opened.
      dispatch(updateNeedRefreshMatchingList());
      // Whoever has gone on meanwhile isn't called away from there.
      if (screen() === pressedOn) openMatch(member, roomId);
    }),
  );
}
