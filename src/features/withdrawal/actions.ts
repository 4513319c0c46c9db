/*
 * Declares the actions that carry a withdrawal list from request to answer. A request ends in
 * either a received list or a failure without details, and a reset goes back to the start.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { WithdrawalRecord } from './records';

/**
 * The const assertion keeps each value a literal type; as plain strings they couldn't narrow the
 * action in the reducer's switch.
 */
export const ActionType = {
  WithdrawalListRequested: 'WithdrawalListRequested',
  WithdrawalListReceived: 'WithdrawalListReceived',
  WithdrawalListRequestFailed: 'WithdrawalListRequestFailed',
  ResetWithdrawalList: 'ResetWithdrawalList',
} as const;

export const withdrawalListRequested = () => ({ type: ActionType.WithdrawalListRequested });
export const withdrawalListReceived = (withdrawalList: readonly WithdrawalRecord[]) => ({
  type: ActionType.WithdrawalListReceived,
  withdrawalList,
});
export const withdrawalListRequestFailed = () => ({ type: ActionType.WithdrawalListRequestFailed });
export const resetWithdrawalList = () => ({ type: ActionType.ResetWithdrawalList });

/**
 * Computed from this module's own exports, so the creators above are the one place where an
 * action's shape is written.
 */
export type WithdrawalAction = ActionsOf<typeof import('./actions')>;
