import { useEffect, useEffectEvent, useRef } from 'react';

import { useNews } from '@/components/useNews';
import { hasJustFreeLikedSelector, isFreeLikingSelector } from '@/features/freeLike/selectors';
import { completionSelector, isLikingSelector, targetUserIdSelector } from '@/features/like/selectors';
import {
  completionSelector as hasSuperLikedSelector,
  isSuperLikingSelector,
  targetUserIdSelector as superLikeTargetSelector,
} from '@/features/lookAtMe/selectors';
import { profileSelector } from '@/features/profileDetail/selectors';
import { TransitionSource } from '@/features/profileDetail/transitionSource';
import { goBackFrom } from '@/routes/navigateTo';
import type { ProfileDetailParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { beginningsSoFar } from '@/widgets/ProfileFooter/stayHere';

import { LikeDuration, SuperLikeDuration } from './LikeOverlay';
import { useMatch } from './useMatch';

/** So long the heart stays before the member is back among those whom the service proposes. */
const freeLikeMs = 1200;

interface Outcome {
  params: ProfileDetailParams;
  isActive: boolean;
  /** Leads to the next member of the list, if there is one. */
  onNext: () => void;
  /** The photo answers the like: it has to be in sight. */
  onLikeBegins: () => void;
}

/** What a like of any kind sets going on the profile of whom it is for. */
export function useOutcome({ params, isActive, onNext, onLikeBegins }: Outcome) {
  const { userId, searchResultsReducerKey: key } = params;
  const hasLiked = useNews(
    useAppSelector((state) => completionSelector(state) && targetUserIdSelector(state) === userId),
    isActive,
  );
  const hasSuperLiked = useNews(
    useAppSelector((state) => hasSuperLikedSelector(state) && superLikeTargetSelector(state) === userId),
    isActive,
  );
  const isSuperLiking = useAppSelector(isSuperLikingSelector(userId));
  const isFreeLiking = useAppSelector(isFreeLikingSelector(userId));
  const isLiking = useAppSelector(isLikingSelector(userId)) || isFreeLiking;
  const hasFreeLiked = useAppSelector(hasJustFreeLikedSelector(userId));
  const isMatched = useAppSelector((state) => Boolean(profileSelector(userId)(state)?.roomId));

  const likedAt = useRef(0);
  const goOn = useEffectEvent(() => {
    if (likedAt.current === beginningsSoFar()) onNext();
  });
  useEffect(() => {
    // Nobody is led away from a match.
    if (!isActive || !(hasLiked || hasSuperLiked) || isMatched || key === 'favoriteList') return undefined;
    const timer = setTimeout(() => goOn(), hasLiked ? LikeDuration : SuperLikeDuration);
    return () => clearTimeout(timer);
  }, [isActive, hasLiked, hasSuperLiked, isMatched, key]);

  useMatch(params, isActive);

  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  const isForced = params.transitionSource === TransitionSource.ForceRecommend;
  useEffect(() => {
    // The success is told for a moment only: what it sets going outlives it.
    if (isActive && isForced && hasFreeLiked)
      leaving.current = setTimeout(() => goBackFrom(RouteName.ForceProfileDetail), freeLikeMs);
  }, [isActive, isForced, hasFreeLiked]);

  const begin = useEffectEvent(() => {
    likedAt.current = beginningsSoFar();
    onLikeBegins();
  });
  const isBeginning = isActive && (isLiking || isSuperLiking);
  useEffect(() => {
    if (isBeginning) begin();
  }, [isBeginning]);

  return {
    liked: isActive && (isLiking || hasLiked || hasFreeLiked),
    sentLookAtMe: isActive && (isSuperLiking || hasSuperLiked),
  };
}
