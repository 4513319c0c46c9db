import type { UnreadMessageCount } from './records';

export const ActionType = {
  UnreadMessageCountRequested: 'UnreadMessageCountRequested',
  UnreadMessageCountSucceeded: 'UnreadMessageCountSucceeded',
  UnreadMessageCountFailed: 'UnreadMessageCountFailed',
  SetUnreadMessageCount: 'SetUnreadMessageCount',
} as const;

export const unreadMessageCountRequested = () => ({ type: ActionType.UnreadMessageCountRequested });
export const unreadMessageCountSucceeded = (payload: {
  unreadMessageCountSucceeded: UnreadMessageCount;
}) => ({
  type: ActionType.UnreadMessageCountSucceeded,
  payload,
});
export const unreadMessageCountFailed = (payload: { error?: unknown }) => ({
  type: ActionType.UnreadMessageCountFailed,
  payload,
});
export const setUnreadMessageCount = (payload: { unreadMessageCount: number }) => ({
  type: ActionType.SetUnreadMessageCount,
  payload,
});

export type MessagesAction = ReturnType<
  | typeof unreadMessageCountRequested
  | typeof unreadMessageCountSucceeded
  | typeof unreadMessageCountFailed
  | typeof setUnreadMessageCount
>;
