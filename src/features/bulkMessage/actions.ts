import type { Matches } from '@/features/messages/records';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  FetchNewMatchingListRequested: 'FetchNewMatchingListRequested',
  FetchNewMatchingListSucceeded: 'FetchNewMatchingListSucceeded',
  FetchNewMatchingListFailed: 'FetchNewMatchingListFailed',
  SendBulkMessagesRequested: 'SendBulkMessagesRequested',
  SendBulkMessagesSucceeded: 'SendBulkMessagesSucceeded',
  SendBulkMessagesFailed: 'SendBulkMessagesFailed',
  ResetSendBulkMessages: 'ResetSendBulkMessages',
} as const;

/** The new matches to whom one message can be sent at once. */
export const fetchNewMatchingListRequested = () => ({ type: ActionType.FetchNewMatchingListRequested });
export const fetchNewMatchingListSucceeded = (matches: readonly Matches[]) => ({
  type: ActionType.FetchNewMatchingListSucceeded,
  matches,
});
export const fetchNewMatchingListFailed = (error: unknown) => ({
  type: ActionType.FetchNewMatchingListFailed,
  error,
});
export const sendBulkMessagesRequested = (message: {
  targetUserIds: readonly number[];
  message: string;
}) => ({ type: ActionType.SendBulkMessagesRequested, ...message });
export const sendBulkMessagesSucceeded = () => ({ type: ActionType.SendBulkMessagesSucceeded });
export const sendBulkMessagesFailed = (error: unknown) => ({
  type: ActionType.SendBulkMessagesFailed,
  error,
});
export const resetSendBulkMessages = () => ({ type: ActionType.ResetSendBulkMessages });

export type BulkMessageAction = ActionsOf<typeof import('./actions')>;
