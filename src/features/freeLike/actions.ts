import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { RelationType } from './records';

export const ActionType = {
  FreeLikeRequest: 'FreeLikeRequest',
  FreeLikeFailure: 'FreeLikeFailure',
  FreeLikeSuccess: 'FreeLikeSuccess',
  ResetFreeLikedUsersList: 'ResetFreeLikedUsersList',
  ResetFreeLike: 'ResetFreeLike',
} as const;

export const freeLikeRequested = (
  targetUserIds: readonly number[],
  freeLikeRelationType?: RelationType,
  onSuccessCallback?: () => void,
) => ({ type: ActionType.FreeLikeRequest, targetUserIds, freeLikeRelationType, onSuccessCallback });
export const freeLikeSucceeded = (freeLikedUserIds: readonly number[]) => ({
  type: ActionType.FreeLikeSuccess,
  freeLikedUserIds,
});
/** Without members, the latest free like is meant. */
export const freeLikeFailed = (error?: Failure, targetUserIds?: readonly number[]) => ({
  type: ActionType.FreeLikeFailure,
  error,
  targetUserIds,
});
export const resetFreeLikedUsersList = () => ({ type: ActionType.ResetFreeLikedUsersList });
export const resetFreeLike = () => ({ type: ActionType.ResetFreeLike });

export type FreeLikeAction = ActionsOf<typeof import('./actions')>;
