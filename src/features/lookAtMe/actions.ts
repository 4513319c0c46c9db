import type { ImageSourcePropType } from 'react-native';

import type { Failure } from '@/api/envelope';
import type { Gender } from '@/api/gender';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  LookAtMeRequest: 'LookAtMeRequest',
  LookAtMeFailure: 'LookAtMeFailure',
  LookAtMeSuccess: 'LookAtMeSuccess',
  LookAtMeSummaryRequest: 'LookAtMeSummaryRequest',
  LookAtMeSummaryFailure: 'LookAtMeSummaryFailure',
  LookAtMeSummarySuccess: 'LookAtMeSummarySuccess',
  ChangeLookAtMeFormVisible: 'ChangeLookAtMeFormVisible',
  ChangeLookAtMeSummaryFormVisible: 'ChangeLookAtMeSummaryFormVisible',
  ResetLookAtMe: 'ResetLookAtMe',
} as const;

/** `genreId`: through which genre the member was found; `from`: the place that proposed the super like. */
export const lookAtMeRequested = (
  targetUserId: number,
  message: string,
  genreId?: number,
  from?: string,
) => ({ type: ActionType.LookAtMeRequest, targetUserId, message, genreId, from });
/** Without a member, the latest super like is meant. */
export const lookAtMeSucceeded = (targetUserId?: number) => ({
  type: ActionType.LookAtMeSuccess,
  targetUserId,
});
export const lookAtMeFailed = (error?: Failure, targetUserId?: number) => ({
  type: ActionType.LookAtMeFailure,
  error,
  targetUserId,
});

/** One super like to each of several members, all with the same message. */
export const lookAtMeSummaryRequested = (targetUserIds: readonly number[], message: string) => ({
  type: ActionType.LookAtMeSummaryRequest,
  targetUserIds,
  message,
});
export const lookAtMeSummarySucceeded = () => ({ type: ActionType.LookAtMeSummarySuccess });
export const lookAtMeSummaryFailed = (error?: Failure) => ({
  type: ActionType.LookAtMeSummaryFailure,
  error,
});

/** Opens the form for a super like; without a member, closes it. */
export const changeLookAtMeFormVisible = (
  userId?: number,
  profileImage?: ImageSourcePropType,
  gender?: Gender,
  genreId?: number,
  from?: string,
) => ({ type: ActionType.ChangeLookAtMeFormVisible, userId, profileImage, gender, genreId, from });
export const changeLookAtMeSummaryFormVisible = (
  userIds: readonly number[],
  profileImage?: ImageSourcePropType,
  gender?: Gender,
) => ({ type: ActionType.ChangeLookAtMeSummaryFormVisible, userIds, profileImage, gender });
export const resetLookAtMe = () => ({ type: ActionType.ResetLookAtMe });

export type LookAtMeAction = ActionsOf<typeof import('./actions')>;
