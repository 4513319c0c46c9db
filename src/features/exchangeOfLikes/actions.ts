import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  ExchangeWithPointsRequest: 'ExchangeWithPointsRequest',
  ExchangeWithPointsFailure: 'ExchangeWithPointsFailure',
  ExchangeWithPointsSuccess: 'ExchangeWithPointsSuccess',
} as const;

/** One point buys one like. */
export const exchangeWithPointsRequested = (exchangePointNum: number, successCallback?: () => void) => ({
  type: ActionType.ExchangeWithPointsRequest,
  exchangePointNum,
  successCallback,
});
export const exchangeWithPointsFailed = (error?: Failure) => ({
  type: ActionType.ExchangeWithPointsFailure,
  error,
});
export const exchangeWithPointsSucceeded = () => ({ type: ActionType.ExchangeWithPointsSuccess });

export type ExchangeOfLikesAction = ActionsOf<typeof import('./actions')>;
