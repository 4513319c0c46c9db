import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { HiddenMessageUser } from './records';

export const ActionType = {
  UnhideHiddenUserRequest: 'UnhideHiddenUserRequest',
  UnhideHiddenUserSuccess: 'UnhideHiddenUserSuccess',
  UnhideHiddenUserFailure: 'UnhideHiddenUserFailure',
  FetchMessageHiddenUsersRequest: 'FetchMessageHiddenUsersRequest',
  FetchMessageHiddenUsersFailure: 'FetchMessageHiddenUsersFailure',
  FetchMessageHiddenUsersSuccess: 'FetchMessageHiddenUsersSuccess',
  ResetHiddenUsers: 'ResetHiddenUsers',
} as const;

export const unhideHiddenUserRequest = (targetUserId: number) => ({
  type: ActionType.UnhideHiddenUserRequest,
  targetUserId,
});
export const unhideHiddenUserSuccess = (targetUserId: number) => ({
  type: ActionType.UnhideHiddenUserSuccess,
  targetUserId,
});
export const unhideHiddenUserFailure = (error?: Failure) => ({
  type: ActionType.UnhideHiddenUserFailure,
  error,
});

/** The next page, or the list anew. */
export const fetchMessageHiddenUsersRequest = (refresh = false) => ({
  type: ActionType.FetchMessageHiddenUsersRequest,
  refresh,
});
export const fetchMessageHiddenUsersFailure = (error?: Failure) => ({
  type: ActionType.FetchMessageHiddenUsersFailure,
  error,
});
/** `sent` counts the rows that were left out as unreadable, too. */
export const fetchMessageHiddenUsersSuccess = (users: readonly HiddenMessageUser[], sent = users.length) => ({
  type: ActionType.FetchMessageHiddenUsersSuccess,
  users,
  sent,
});
export const resetHiddenUsers = () => ({ type: ActionType.ResetHiddenUsers });

export type MessageHiddenUsersAction = ActionsOf<typeof import('./actions')>;
