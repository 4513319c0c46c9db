import type { Failure } from '@/api/envelope';
import type { Prefecture } from '@/features/register/records';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { InstantDateBaseInfo, InstantDateMe, InstantDatePaymentInfo } from './records';

export const ActionType = {
  FetchInstantDateBaseInfoRequested: 'FetchInstantDateBaseInfoRequested',
  FetchInstantDateBaseInfoSucceeded: 'FetchInstantDateBaseInfoSucceeded',
  FetchInstantDateBaseInfoFailed: 'FetchInstantDateBaseInfoFailed',
  FetchInstantDatePrefectures: 'FetchInstantDatePrefectures',
  SetInstantDatePrefectures: 'SetInstantDatePrefectures',
  FetchInstantDatePrefecturesFailed: 'FetchInstantDatePrefecturesFailed',
  SetInstantDatePrefectureId: 'SetInstantDatePrefectureId',
  FetchInstantDateMeRequested: 'FetchInstantDateMeRequested',
  FetchInstantDateMeSucceeded: 'FetchInstantDateMeSucceeded',
  FetchInstantDateMeFailed: 'FetchInstantDateMeFailed',
  FetchInstantDatePaymentInfoRequested: 'FetchInstantDatePaymentInfoRequested',
  FetchInstantDatePaymentInfoSucceeded: 'FetchInstantDatePaymentInfoSucceeded',
  FetchInstantDatePaymentInfoFailed: 'FetchInstantDatePaymentInfoFailed',
  PostInstantDateRequested: 'PostInstantDateRequested',
  PostInstantDateSucceeded: 'PostInstantDateSucceeded',
  PostInstantDateFailed: 'PostInstantDateFailed',
  ResetPostInstantDateMeSucceeded: 'ResetPostInstantDateMeSucceeded',
  EndInstantDateRequested: 'EndInstantDateRequested',
  EndInstantDateSucceeded: 'EndInstantDateSucceeded',
  EndInstantDateFailed: 'EndInstantDateFailed',
  ResetEndInstantDateSucceeded: 'ResetEndInstantDateSucceeded',
} as const;

/** Without a prefecture it is about the one that the member has picked on the board. */
export const fetchInstantDateBaseInfoRequested = (prefectureId?: number) => ({
  type: ActionType.FetchInstantDateBaseInfoRequested,
  prefectureId,
});
export const fetchInstantDateBaseInfoSucceeded = (instantDateBaseInfo: InstantDateBaseInfo) => ({
  type: ActionType.FetchInstantDateBaseInfoSucceeded,
  instantDateBaseInfo,
});
export const fetchInstantDateBaseInfoFailed = () => ({ type: ActionType.FetchInstantDateBaseInfoFailed });

export const fetchInstantDatePrefectures = () => ({ type: ActionType.FetchInstantDatePrefectures });
export const setInstantDatePrefectures = (prefectures: Prefecture[]) => ({
  type: ActionType.SetInstantDatePrefectures,
  prefectures,
});
export const fetchInstantDatePrefecturesFailed = () => ({
  type: ActionType.FetchInstantDatePrefecturesFailed,
});
/** Picked by a man on the board: how many women could come there is asked for at once. */
export const setInstantDatePrefectureId = (prefectureId: number) => ({
  type: ActionType.SetInstantDatePrefectureId,
  prefectureId,
});

export const fetchInstantDateMeRequested = () => ({ type: ActionType.FetchInstantDateMeRequested });
export const fetchInstantDateMeSucceeded = (instantDateMe: InstantDateMe) => ({
  type: ActionType.FetchInstantDateMeSucceeded,
  instantDateMe,
});
export const fetchInstantDateMeFailed = () => ({ type: ActionType.FetchInstantDateMeFailed });

export const fetchInstantDatePaymentInfoRequested = () => ({
  type: ActionType.FetchInstantDatePaymentInfoRequested,
});
export const fetchInstantDatePaymentInfoSucceeded = (paymentInfo: InstantDatePaymentInfo) => ({
  type: ActionType.FetchInstantDatePaymentInfoSucceeded,
  paymentInfo,
});
export const fetchInstantDatePaymentInfoFailed = () => ({
  type: ActionType.FetchInstantDatePaymentInfoFailed,
});

export interface InstantDateDraft {
  dateAreaId: number;
  datePlanId: number;
  dateBudgetId: number;
  manCount: number;
  womanCount: number;
  hideMatched: boolean;
  isIndonesia: boolean;
}

export const postInstantDateRequested = (draft: InstantDateDraft) => ({
  type: ActionType.PostInstantDateRequested,
  ...draft,
});
export const postInstantDateSucceeded = () => ({ type: ActionType.PostInstantDateSucceeded });
export const postInstantDateFailed = (error?: Failure) => ({
  type: ActionType.PostInstantDateFailed,
  error,
});
/** The member has been told. */
export const resetPostInstantDateMeSucceeded = () => ({ type: ActionType.ResetPostInstantDateMeSucceeded });

export const endInstantDateRequested = (instantDateId: number) => ({
  type: ActionType.EndInstantDateRequested,
  instantDateId,
});
export const endInstantDateSucceeded = () => ({ type: ActionType.EndInstantDateSucceeded });
export const endInstantDateFailed = (error?: Failure) => ({ type: ActionType.EndInstantDateFailed, error });
/** The member has been told. */
export const resetEndInstantDateSucceeded = () => ({ type: ActionType.ResetEndInstantDateSucceeded });

export type InstantDatesAction = ActionsOf<typeof import('./actions')>;
