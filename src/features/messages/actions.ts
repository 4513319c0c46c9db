import type { SocketMessageType } from '@/realtime/records';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { FetchMessagesSucceeded } from './api';
import type { MessageFilterType } from './lists';
import type { Match, SearchCountKeywords, UnreadMessageCount } from './records';

export const ActionType = {
  UpdateMessageFilterType: 'UpdateMessageFilterType',
  FetchMessagesRequested: 'FetchMessagesRequested',
  FetchMessagesSucceeded: 'FetchMessagesSucceeded',
  FetchMessagesFailed: 'FetchMessagesFailed',
  RefreshMessageList: 'RefreshMessageList',
  UpdateNeedRefresh: 'UpdateNeedRefresh',

  UpdateMatch: 'UpdateMatch',
  UpdateLatestMessage: 'UpdateLatestMessage',
  RefreshWithoutLoading: 'RefreshWithoutLoading',
  MarkMessageAsReadRequested: 'MarkMessageAsReadRequested',
  ReadMessageRequested: 'ReadMessageRequested',
  ReadMessageSucceeded: 'ReadMessageSucceeded',
  ReadMessageFailed: 'ReadMessageFailed',
  UpdatePinnedRequested: 'UpdatePinnedRequested',
  UpdatePinnedSucceeded: 'UpdatePinnedSucceeded',
  UpdatePinnedFailed: 'UpdatePinnedFailed',
  HideUserRequested: 'HideUserRequested',
  HideUserSucceeded: 'HideUserSucceeded',
  HideUserFailed: 'HideUserFailed',

  UnreadMessageCountRequested: 'UnreadMessageCountRequested',
  UnreadMessageCountSucceeded: 'UnreadMessageCountSucceeded',
  UnreadMessageCountFailed: 'UnreadMessageCountFailed',
  SetUnreadMessageCount: 'SetUnreadMessageCount',
  UpdateReadMatch: 'UpdateReadMatch',

  InputMessageSearchKeywords: 'InputMessageSearchKeywords',
  CountKeywordRequested: 'CountKeywordRequested',
  CountKeywordSucceeded: 'FetchSearchCountKeywordsSucceeded',
  CountKeywordFailed: 'FetchSearchMessagesFailed',
  InitEachUserMessages: 'InitEachUserMessages',
  FetchEachUserMessagesRequested: 'FetchEachUserMessagesRequested',
  FetchEachUserMessagesSucceeded: 'FetchEachUserMessagesSucceeded',
  FetchEachUserMessagesFailed: 'FetchEachUserMessagesFailed',
} as const;

interface ListRequest {
  filterType: MessageFilterType;
  /** For the list "freeWord". */
  keywords?: readonly string[];
}

/**
 * Why a list is fetched anew. Its rows stay until the new ones are there, and then give way to them; but
 * - "entry" keeps only the first page of them, so that nobody who scrolls on meanwhile is thrown back,
 * - "news" lays the newest page on top of what is there, so that whoever has scrolled down stays where they are,
 * - "pull" shows that it runs, as the member asked for it,
 * - "filters" empties all lists first, since nobody in them may fit any more.
 */
export type RefreshReason = 'entry' | 'news' | 'pull' | 'filters';

/** The list that has come to the front. */
export const updateMessageFilterType = (messageFilterType: MessageFilterType) => ({
  type: ActionType.UpdateMessageFilterType,
  payload: { messageFilterType },
});
/** Asks for the next page. */
export const fetchMessagesRequested = (payload: ListRequest) => ({
  type: ActionType.FetchMessagesRequested,
  payload,
});
/** Asks for the first page anew. */
export const refreshMessageList = (payload: ListRequest & { reason?: RefreshReason }) => ({
  type: ActionType.RefreshMessageList,
  payload,
});
export const fetchMessagesSucceeded = (payload: {
  fetchMessagesSucceeded: FetchMessagesSucceeded;
  filterType: MessageFilterType;
  pinned: boolean;
  reason?: RefreshReason;
}) => ({ type: ActionType.FetchMessagesSucceeded, payload });
export const fetchMessagesFailed = (payload: { filterType: MessageFilterType; error: unknown }) => ({
  type: ActionType.FetchMessagesFailed,
  payload,
});
/** Something happened that may have brought the lists a new row. */
export const updateNeedRefreshMatchingList = () => ({ type: ActionType.UpdateNeedRefresh });

/** For workflows that changed something between the two members. */
export const updateMatch = (targetUserId: number, updateMatchParams: Partial<Match>) => ({
  type: ActionType.UpdateMatch,
  targetUserId,
  updateMatchParams,
});
/** The latest message of a room that the member writes in. */
export const updateLatestMessageRequest = (
  targetRoomId: string,
  latestMessage: string,
  messageType: string,
) => ({ type: ActionType.UpdateLatestMessage, targetRoomId, latestMessage, messageType });
/** A message that the service told of, whatever screen is open. */
export const refreshWithoutLoadingMessageList = (
  socketMessage: SocketMessageType,
  userId: number | undefined,
) => ({ type: ActionType.RefreshWithoutLoading, socketMessage, userId });

/** Here only, for whoever opens the room next. */
export const markMessageAsReadRequested = (roomId: string) => ({
  type: ActionType.MarkMessageAsReadRequested,
  roomId,
});
export const readMessageRequested = (payload: { roomId: string }) => ({
  type: ActionType.ReadMessageRequested,
  payload,
});
export const readMessageSucceeded = (payload: { roomId: string }) => ({
  type: ActionType.ReadMessageSucceeded,
  payload,
});
export const readMessageFailed = (payload: { roomId: string; error: unknown }) => ({
  type: ActionType.ReadMessageFailed,
  payload,
});

export interface Pinning {
  roomId: string;
  /** Pins the room, or else releases it. */
  enabled: boolean;
}
/** The row moves at once. */
export const updatePinnedRequested = (payload: Pinning) => ({
  type: ActionType.UpdatePinnedRequested,
  payload,
});
export const updatePinnedSucceeded = (payload: Pinning) => ({
  type: ActionType.UpdatePinnedSucceeded,
  payload,
});
/** The row moves back. */
export const updatePinnedFailed = (payload: Pinning & { error: unknown }) => ({
  type: ActionType.UpdatePinnedFailed,
  payload,
});

interface Hiding {
  targetUserIds: readonly number[];
}
export const hideUserRequested = (payload: Hiding) => ({ type: ActionType.HideUserRequested, payload });
export const hideUserSucceeded = (payload: Hiding) => ({ type: ActionType.HideUserSucceeded, payload });
export const hideUserFailed = (payload: Hiding & { error: unknown }) => ({
  type: ActionType.HideUserFailed,
  payload,
});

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
/** The member has seen the new matches. */
export const updateReadMatch = () => ({ type: ActionType.UpdateReadMatch });

/** What stands in the Talk tab's search field. */
export const inputMessageSearchKeywords = (keywords: readonly string[]) => ({
  type: ActionType.InputMessageSearchKeywords,
  keywords,
});
export const countKeywordRequested = (keywords: readonly string[]) => ({
  type: ActionType.CountKeywordRequested,
  keywords,
});
export const countKeywordSucceeded = (
  joinedKeyword: string,
  countKeywordResponse: readonly SearchCountKeywords[],
) => ({ type: ActionType.CountKeywordSucceeded, joinedKeyword, countKeywordResponse });
export const countKeywordFailed = (error?: unknown) => ({ type: ActionType.CountKeywordFailed, error });

interface EachUserRequest {
  keywords: readonly string[];
  matchId: string;
  /** Asks for the first page anew. */
  refresh?: boolean;
  /** The member asked for it and sees that it comes. */
  isPulled?: boolean;
}
/** The messages of one match that hold the keywords. */
export const fetchEachUserMessagesRequested = (payload: EachUserRequest) => ({
  type: ActionType.FetchEachUserMessagesRequested,
  payload,
});
export const fetchEachUserMessagesSucceeded = (payload: {
  fetchMessagesSucceeded: FetchMessagesSucceeded;
}) => ({ type: ActionType.FetchEachUserMessagesSucceeded, payload });
export const fetchEachUserMessagesFailed = (payload: { error: unknown }) => ({
  type: ActionType.FetchEachUserMessagesFailed,
  payload,
});
export const initEachUserMessages = () => ({ type: ActionType.InitEachUserMessages });

export type MessagesAction = ActionsOf<typeof import('./actions')>;
