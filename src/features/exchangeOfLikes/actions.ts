import type { Failure } from '@/api/envelope';
import type { MyProfile } from '@/features/mainUserProfile/records';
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
/** With the balances that it leaves, where the own profile doesn't tell them yet. */
export const exchangeWithPointsSucceeded = (
  balances: Partial<Pick<MyProfile, 'point' | 'remainRelationCount'>> = {},
) => ({ type: ActionType.ExchangeWithPointsSuccess, balances });

export type ExchangeOfLikesAction = ActionsOf<typeof import('./actions')>;
