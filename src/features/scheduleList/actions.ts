import type { ActionsOf } from '@/workflow/actionsOf';

import type { SchedulePage } from './api';

export const ActionType = {
  FetchScheduleListRequest: 'FetchScheduleListRequest',
  FetchScheduleListFailure: 'FetchScheduleListFailure',
  FetchScheduleListSuccess: 'FetchScheduleListSuccess',
  RefreshScheduleList: 'RefreshScheduleList',
  ResetScheduleList: 'ResetScheduleList',
} as const;

/** What is ahead, and what lies behind. */
export type ScheduleTab = 'future' | 'past';

/** Asks for the next page of one tab; without it, for the first page, which has rows for both. */
export const fetchScheduleListRequested = (tab?: ScheduleTab) => ({
  type: ActionType.FetchScheduleListRequest,
  tab,
});
export const fetchScheduleListSucceeded = (page: SchedulePage, tab?: ScheduleTab) => ({
  type: ActionType.FetchScheduleListSuccess,
  page,
  tab,
});
export const fetchScheduleListFailed = (tab?: ScheduleTab) => ({
  type: ActionType.FetchScheduleListFailure,
  tab,
});
export const refreshScheduleList = () => ({ type: ActionType.RefreshScheduleList });
export const resetScheduleList = () => ({ type: ActionType.ResetScheduleList });

export type ScheduleListAction = ActionsOf<typeof import('./actions')>;
