import type { ActionsOf } from '@/workflow/actionsOf';

import type { MeetUpRecord } from '../records';

export const ActionType = {
  MeetUpListRequested: 'MeetUpListRequested',
  MeetUpListReceived: 'MeetUpListReceived',
  MeetUpListRequestFailed: 'MeetUpListRequestFailed',
  RefreshMeetUpList: 'RefreshMeetUpList',
  ResetMeetUpList: 'ResetMeetUpList',
  ChangeIsFocused: 'ChangeIsFocused',
} as const;

/** Asks for the next page; with `reset` for the first one, which then takes the place of all that are there. */
export const meetUpListRequested = ({ reset = false } = {}) => ({
  type: ActionType.MeetUpListRequested,
  reset,
});
/** `sent`: how many came, with those that were left out as unreadable. */
export const meetUpListReceived = (meetUpList: MeetUpRecord[], displayCount: number, sent?: number) => ({
  type: ActionType.MeetUpListReceived,
  meetUpList,
  displayCount,
  sent,
});
export const meetUpListRequestFailed = () => ({ type: ActionType.MeetUpListRequestFailed });
/** Pulled down by the member. */
export const refreshMeetUpList = () => ({ type: ActionType.RefreshMeetUpList });
/** Other posts are wanted from now on: those that are there go. */
export const resetMeetUpList = () => ({ type: ActionType.ResetMeetUpList });

/** Whether the board is the screen in front. */
export const changeIsFocused = (isFocused: boolean) => ({ type: ActionType.ChangeIsFocused, isFocused });

export type MeetUpListAction = ActionsOf<typeof import('./actions')>;
