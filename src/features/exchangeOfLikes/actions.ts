import type { Failure } from '@/api/envelope';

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

export type ExchangeOfLikesAction = ReturnType<
  typeof exchangeWithPointsRequested | typeof exchangeWithPointsFailed | typeof exchangeWithPointsSucceeded
>;
