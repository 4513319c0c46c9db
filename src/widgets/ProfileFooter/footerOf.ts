import { RelationType } from '@/features/freeLike/records';
import type { Profile } from '@/features/profileDetail/records';
import { isFoundByPost, TransitionSource } from '@/features/profileDetail/transitionSource';

/** The next step from where two members stand; beside a round button stands the one for a direct message. */
export type Footer =
  | 'nothing'
  | 'ownPost'
  | 'message'
  | 'match'
  | 'directMessage'
  | 'dailyPickup'
  | 'lookAtMeSent'
  | 'lookAtMe'
  | 'likeWithMessage'
  | 'like';

export interface Circumstances {
  transitionSource?: TransitionSource;
  freeLikeRelationType?: RelationType;
  isOwnProfile?: boolean;
  /** Of the viewer. */
  isVip?: boolean;
  /** There is room for a button of full width. Members who have matched get one anyway. */
  isFullSizeButton?: boolean;
}

type Relation = Partial<
  Pick<Profile, 'roomId' | 'hasIncomingLike' | 'hasOutgoingLike' | 'hasOutgoingSuperLike'>
>;

export function footerOf(relation: Relation, circumstances: Circumstances): Footer {
  const { transitionSource, isOwnProfile, isFullSizeButton = true } = circumstances;
  const isPost = isFoundByPost(transitionSource);
  if (isOwnProfile) return isPost ? 'ownPost' : 'nothing';
  if (circumstances.freeLikeRelationType === RelationType.TodayRecommend) return 'nothing';
  // The first free likes open the way to the home: whoever went to a chat instead would lose them for good. Nor does a
  // paid like take the place of the heart before its profile closes.
  if (transitionSource === TransitionSource.ForceRecommend) return 'like';
  if (relation.roomId) return 'message';
  if (isFullSizeButton) {
    if (relation.hasIncomingLike) return 'match';
    if (isPost && circumstances.isVip) return 'directMessage';
  }
  if (transitionSource === TransitionSource.DailyPickup) return 'dailyPickup';
  if (relation.hasOutgoingSuperLike) return 'lookAtMeSent';
  if (relation.hasOutgoingLike) return 'lookAtMe';
  return isPost ? 'likeWithMessage' : 'like';
}
