import type { ActionsOf } from '@/workflow/actionsOf';

import type { CallAllow } from './records';

export const ActionType = {
  UpdateCallAllowRequest: 'UpdateCallAllowRequest',
  UpdateCallAllowSucceeded: 'UpdateCallAllowSucceeded',
  UpdateCallAllowFailed: 'UpdateCallAllowFailed',
} as const;

export const updateCallAllowRequest = (payload: Partial<CallAllow>) => ({
  type: ActionType.UpdateCallAllowRequest,
  payload,
});
export const updateCallAllowSucceeded = (payload: CallAllow) => ({
  type: ActionType.UpdateCallAllowSucceeded,
  payload,
});
export const updateCallAllowFailed = (error?: unknown) => ({ type: ActionType.UpdateCallAllowFailed, error });

export type CallsAction = ActionsOf<typeof import('./actions')>;
