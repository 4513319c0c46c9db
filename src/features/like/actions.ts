import type { ImageSourcePropType } from 'react-native';

import type { Failure } from '@/api/envelope';
import type { Gender } from '@/api/gender';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { LikeInSummaryFromWhere } from './fromWhere';
import type { LikeInSummarySuccess, LikePrModalSuccess, SuperLikePrModalSuccess } from './records';

export const ActionType = {
  LikeRequest: 'LikeRequest',
  LikeFailure: 'LikeFailure',
  LikeSuccess: 'LikeSuccess',
  LikeInSummaryRequest: 'LikeInSummaryRequest',
  LikeInSummaryFailure: 'LikeInSummaryFailure',
  LikeInSummarySuccess: 'LikeInSummarySuccess',
  LikePrModalRequest: 'LikePrModalRequest',
  LikePrModalFailure: 'LikePrModalFailure',
  LikePrModalSuccess: 'LikePrModalSuccess',
  SuperLikePrModalRequest: 'SuperLikePrModalRequest',
  SuperLikePrModalFailure: 'SuperLikePrModalFailure',
  SuperLikePrModalSuccess: 'SuperLikePrModalSuccess',
  ResetLike: 'ResetLike',
  ChangeLikeWithMessageFormVisible: 'ChangeLikeWithMessageFormVisible',
} as const;

/** `genreId`: through which genre the member was found; `onMatch` hears of the room if the like makes a match. */
export const likeRequested = (
  targetUserId: number,
  message?: string,
  genreId?: number,
  onMatch?: (roomId: string) => void,
) => ({ type: ActionType.LikeRequest, targetUserId, message, genreId, onMatch });
/** With a room, the like made a match. Without a member, the latest like is meant. */
export const likeSucceeded = (roomId?: string, targetUserId?: number) => ({
  type: ActionType.LikeSuccess,
  roomId,
  targetUserId,
});
export const likeFailed = (error?: Failure, targetUserId?: number) => ({
  type: ActionType.LikeFailure,
  error,
  targetUserId,
});
/** What was liked before is no news any more. */
export const resetLike = () => ({ type: ActionType.ResetLike });

/** Likes several members at once. */
export const likeInSummaryRequested = (
  targetUserIds: readonly number[],
  fromWhere: LikeInSummaryFromWhere,
) => ({ type: ActionType.LikeInSummaryRequest, targetUserIds, fromWhere });
export const likeInSummarySucceeded = (payload: LikeInSummarySuccess) => ({
  type: ActionType.LikeInSummarySuccess,
  payload,
});
export const likeInSummaryFailed = (error?: Failure) => ({ type: ActionType.LikeInSummaryFailure, error });

/** Asks whom the service proposes to like. */
export const likePrModalRequested = () => ({ type: ActionType.LikePrModalRequest });
export const likePrModalSucceeded = (payload: LikePrModalSuccess) => ({
  type: ActionType.LikePrModalSuccess,
  payload,
});
export const likePrModalFailed = (error?: Failure) => ({ type: ActionType.LikePrModalFailure, error });

/** Asks whom the service proposes for a super like. */
export const superLikePrModalRequested = () => ({ type: ActionType.SuperLikePrModalRequest });
export const superLikePrModalSucceeded = (payload: SuperLikePrModalSuccess) => ({
  type: ActionType.SuperLikePrModalSuccess,
  payload,
});
export const superLikePrModalFailed = (error?: Failure) => ({
  type: ActionType.SuperLikePrModalFailure,
  error,
});

/** Opens the form for a like with a message; without a member, closes it. */
export const changeLikeWithMessageFormVisible = (
  userId?: number,
  profileImage?: ImageSourcePropType,
  gender?: Gender,
  genreId?: number,
) => ({ type: ActionType.ChangeLikeWithMessageFormVisible, userId, profileImage, gender, genreId });

export type LikeAction = ActionsOf<typeof import('./actions')>;
