import type { Failure } from '@/api/envelope';

export const ActionType = {
  LikeRequest: 'LikeRequest',
  LikeSuccess: 'LikeSuccess',
  LikeFailure: 'LikeFailure',
  ResetLike: 'ResetLike',
} as const;

export const likeRequested = (targetUserId: number, message?: string, genreId?: number) => ({
  type: ActionType.LikeRequest,
  targetUserId,
  message,
  genreId,
});
/** With a room, the like made a match. */
export const likeSucceeded = (roomId?: string) => ({ type: ActionType.LikeSuccess, roomId });
export const likeFailed = (error?: Failure) => ({ type: ActionType.LikeFailure, error });
export const resetLike = () => ({ type: ActionType.ResetLike });

export type LikeAction = ReturnType<
  typeof likeRequested | typeof likeSucceeded | typeof likeFailed | typeof resetLike
>;
