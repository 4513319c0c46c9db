import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { ForegroundValidateSuccess } from './records';

export const ActionType = {
  ForegroundValidateRequest: 'ForegroundValidateRequest',
  ForegroundValidateFailure: 'ForegroundValidateFailure',
  ForegroundValidateSuccess: 'ForegroundValidateSuccess',
  NewsFlashRequest: 'NewsFlashRequest',
  FinishDailyPickup: 'FinishDailyPickup',
  FinishDailyLikeRecommend: 'FinishDailyLikeRecommend',
} as const;

export const foregroundValidateRequested = () => ({ type: ActionType.ForegroundValidateRequest });
export const foregroundValidateFailed = (error?: Failure) => ({
  type: ActionType.ForegroundValidateFailure,
  error,
});
export const foregroundValidateSucceeded = (payload: ForegroundValidateSuccess) => ({
  type: ActionType.ForegroundValidateSuccess,
  payload,
});
export const newsFlashRequested = () => ({ type: ActionType.NewsFlashRequest });
export const finishDailyPickup = () => ({ type: ActionType.FinishDailyPickup });
export const finishDailyLikeRecommend = () => ({ type: ActionType.FinishDailyLikeRecommend });

export type ForegroundValidationAction = ActionsOf<typeof import('./actions')>;
