import { Gender } from '@/api/gender';
import { directMessageCompletionSelector } from '@/features/directMessage/selectors';
import { dontDisplayNextTimeSelector } from '@/features/firstMatch/selectors';
import { likeRequested } from '@/features/like/actions';
import { mainImageSelector } from '@/features/mainUserProfile/selectors';
import { updateNeedRefreshMatchingList } from '@/features/messages/actions';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { dispatch, getState } from '@/store/instance';

import type { ListedMember } from './switchingViewProp';

const facts = ({ userId, name, age, city, incomingBlock, isYellowcard, isReadYellowcard }: ListedMember) => ({
  userId,
  userName: name,
  age,
  city,
  incomingBlock,
  isYellowcard: Boolean(isYellowcard && !isReadYellowcard),
});

export function openChat(member: ListedMember): void {
  const { roomId, profileImageUrl, gender, isDeletedUser } = member;
  if (!roomId) return;
  navigateTo(RouteName.Chat, { ...facts(member), roomId, profileImageUrl, gender, isDeletedUser });
}

function openMatch(member: ListedMember, isDirectMatched: boolean): void {
  const { profileImageUrl, gender } = member;
  navigateTo(RouteName.Match, {
    ...facts(member),
    matchedProfileImageUrl: profileImageUrl,
    matchedProfileGender: gender,
    myProfileImageUrl: mainImageSelector(getState()),
    myProfileGender: gender === Gender.Man ? Gender.Woman : Gender.Man,
    isDirectMatched,
  });
}

/**
 * Answers a like, and shows the match at once. To those who want to see no more of that it isn't shown: then the answer
 * is yes, and the chat waits for the like to arrive.
 */
export function likeBack(member: ListedMember): boolean {
  const isDirectMatched = directMessageCompletionSelector(getState());
  const goesToChat = !isDirectMatched && dontDisplayNextTimeSelector(getState());
  dispatch(likeRequested(member.userId));
  dispatch(updateNeedRefreshMatchingList());
  if (!goesToChat) openMatch(member, isDirectMatched);
  return goesToChat;
}
