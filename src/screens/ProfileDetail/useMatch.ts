/*
 * Once a like from an active profile has made a match, this leads the viewer to the match screen.
 * A selector boils the store down to one word, `direct`, `mutual` or nothing, and an effect reacts
 * when that word or `isActive` changes. While the like is still under way, another effect preloads
 * the screen. The celebration itself reads the store again before it dispatches and navigates,
 * because the rendered word may be out of date by then.
 */
import { useEffect, useEffectEvent } from 'react';

import { isDirectlyMatchedSelector } from '@/features/directMessage/selectors';
import { dontDisplayNextTimeSelector } from '@/features/firstMatch/selectors';
import { completionSelector, isLikingSelector, targetUserIdSelector } from '@/features/like/selectors';
import {
  completionSelector as hasSuperLikedSelector,
  targetUserIdSelector as superLikeTargetSelector,
} from '@/features/lookAtMe/selectors';
import { mainImageSelector, myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { updateNeedRefreshMatchingList } from '@/features/messages/actions';
import { mainPhotoOf } from '@/features/profileDetail/photos';
import { profileSelector } from '@/features/profileDetail/selectors';
import { preload } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import type { ProfileDetailParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { unasked } from '@/routes/unasked';
import type { RootState } from '@/store/rootReducer';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';

import { otherGender } from './viewedMember';

/** How the latest like made a match with this member, and with nobody else; nothing while it hasn't. */
function newMatchSelector(userId: number) {
  return (state: RootState): 'direct' | 'mutual' | undefined => {
    if (!profileSelector(userId)(state)?.roomId) return undefined;
    // Asked before the likes, so a direct match wins when a completed like is in the store as
    // well. The setting that skips the celebration then doesn't apply, as it counts for `mutual`
    // only.
    if (isDirectlyMatchedSelector(userId)(state)) return 'direct';
    const isLiked = completionSelector(state) && targetUserIdSelector(state) === userId;
    const isSuperLiked = hasSuperLikedSelector(state) && superLikeTargetSelector(state) === userId;
    return isLiked || isSuperLiked ? 'mutual' : undefined;
  };
}

/** Celebrates the match that a like from this profile makes. */
export function useMatch(params: ProfileDetailParams, isActive: boolean): void {
  const { userId, transitionSource, genreName } = params;
  const dispatch = useAppDispatch();
  const match = useAppSelector(newMatchSelector(userId));

  const isLiking = useAppSelector(isLikingSelector(userId));
  useEffect(() => {
    // Whatever the answer is, it then shows at once.
    if (isActive && isLiking) preload([RouteName.Match]);
  }, [isActive, isLiking]);

  // An effect event reads the params of the latest render without being a dependency, so a new
  // `params` object alone doesn't celebrate twice.
  const celebrate = useEffectEvent(() => {
    const state = getState();
    // Asked anew: back from the celebration, it is no news any more.
    const news = newMatchSelector(userId)(state);
    const profile = profileSelector(userId)(state);
    if (!news || !profile?.roomId) return;
    dispatch(updateNeedRefreshMatchingList());
    // Who wants no celebration stays on the profile, which now leads to the chat.
    if (news === 'mutual' && dontDisplayNextTimeSelector(state)) return;
    const myGender = myProfileGenderSelector(state);
    // Name, age and city come from the params unless they are null or undefined there. For the
    // gender the loaded profile goes first, then the params, then the opposite of the viewer's
    // own.
    navigateTo(RouteName.Match, {
      userId,
      roomId: profile.roomId,
      userName: params.name ?? profile.name,
      age: params.age ?? profile.age,
      city: params.city ?? profile.city,
      matchedProfileImageUrl: mainPhotoOf(profile)?.imageUrl.uri,
      matchedProfileGender: profile.gender ?? params.gender ?? otherGender(myGender),
      myProfileImageUrl: mainImageSelector(state),
      myProfileGender: myGender ?? undefined,
      isDirectMatched: news === 'direct',
      incomingBlock: profile.incomingBlock,
      isYellowcard: profile.isYellowcard && !profile.isReadYellowcard,
      transitionSource,
      genreName,
    });
  });
  useEffect(() => {
    if (isActive && match) unasked(() => celebrate());
  }, [isActive, match]);
}
