import { put, select } from 'typed-redux-saga';

import type { RelatedMember } from '@/api/relatedMembers';
import { updateFavoriteItem } from '@/features/favoriteList/actions';
import { updateForceLikeItem } from '@/features/forceLike/actions';
import { updateForceRecommendItem } from '@/features/forceRecommend/actions';
import { updateFromYouItem } from '@/features/fromYou/actions';
import { updateLikesItem } from '@/features/likes/actions';
import { setIsAlreadyLiked } from '@/features/mainUserProfile/actions';
import { isAlreadyLikedSelector } from '@/features/mainUserProfile/selectors';
import { updateProfile } from '@/features/profileDetail/actions';
import { updateSkipItem } from '@/features/skip/actions';
import { updateVisitorItem } from '@/features/visitors/actions';

type Relation = Pick<RelatedMember, 'incomingLike' | 'outgoingLike' | 'outgoingSuperLike' | 'roomId'>;

/** Every list whose rows show what stands between two members. One that isn't open ignores the news. */
const lists = [
  updateLikesItem,
  updateFromYouItem,
  updateSkipItem,
  updateForceLikeItem,
  updateFavoriteItem,
  updateVisitorItem,
  (userId: number, changes: Partial<Relation>) => updateForceRecommendItem([userId], changes),
];

/** Tells everything that may show a member what has changed between the two. */
export function* showRelation(userId: number, { roomId, ...likes }: Partial<Relation>) {
  // A reply without a room says nothing about one that is known.
  const room = roomId ? { roomId } : undefined;
  yield* put(
    updateProfile(userId, {
      ...(likes.incomingLike && { hasIncomingLike: true }),
      ...(likes.outgoingLike && { hasOutgoingLike: true }),
      ...(likes.outgoingSuperLike && { hasOutgoingSuperLike: true }),
      ...room,
    }),
  );
  for (const update of lists) yield* put(update(userId, { ...likes, ...room }));
}

/** From now on the member isn't invited to send a first like. */
export function* rememberFirstLike() {
  if (!(yield* select(isAlreadyLikedSelector))) yield* put(setIsAlreadyLiked(true));
}
