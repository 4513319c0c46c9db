import type { UnknownAction } from 'redux';

import { ActionType as ChatActionType, type ChatAction } from '@/features/chat/actions';
import type { SocketMessageType } from '@/realtime/records';

import { ActionType, type MessagesAction, type Pinning, type refreshMessageList } from './actions';
import {
  arrived,
  askedAnew,
  countedUnread,
  foundArrived,
  hits,
  hitsArrived,
  initialMatchingMessages,
  isBusy,
  list,
  needingRefresh,
  pinnedArrived,
  type MatchingMessages,
} from './dataSet';
import {
  hasPreview,
  pushMessageAndSortByDate,
  unshiftMatches,
  updateLatestMessage,
  type KeywordCount,
  type MessageFilterType,
} from './lists';
import type { Match, Matches, SearchCountKeywords } from './records';

/** The Talk tab's lists, each with the rows that have arrived, and the member's unread messages. */
export interface MessagesState {
  /** The list in front, or the last one that was. */
  messageFilterType: MessageFilterType;
  dataSet: Readonly<Record<MessageFilterType, MatchingMessages>>;
  /** They stand above the list "messaging". */
  pinned: MatchingMessages;
  /** Rooms whose pinning is being changed: how the service has them, and how many answers are to come. */
  pinning: Readonly<Record<string, { isPinned: boolean; waiting: number }>>;
  /** Until the member has looked at them. Not every list knows of new ones. */
  hasNewMatch: boolean;
  unreadMessageCount?: number;
  /** The room that was opened last, with its unread messages, for as long as nobody can have seen them. */
  opened?: { roomId: string; unreadCount: number };

  inputSearchKeywords: readonly string[];
  keywordCount?: KeywordCount;
  /** The messages of one match that hold the keywords. */
  eachUser: MatchingMessages;
}

export const initialState: MessagesState = {
  messageFilterType: 'messaging',
  dataSet: {
    matching: initialMatchingMessages,
    messaging: initialMatchingMessages,
    unread: initialMatchingMessages,
    unanswered: initialMatchingMessages,
    freeWord: initialMatchingMessages,
  },
  pinned: initialMatchingMessages,
  pinning: {},
  hasNewMatch: false,
  inputSearchKeywords: [],
  eachUser: initialMatchingMessages,
};

type Rows = readonly Matches[];

const withSet = (
  state: MessagesState,
  type: MessageFilterType,
  change: (set: MatchingMessages) => MatchingMessages,
): MessagesState => {
  const set = change(state.dataSet[type]);
  return set === state.dataSet[type] ? state : { ...state, dataSet: { ...state.dataSet, [type]: set } };
};

/** A member stands in several lists. A page that is on its way doesn't know of the change: its list is fetched again. */
function inAllLists(
  state: MessagesState,
  change: (set: MatchingMessages) => MatchingMessages,
): MessagesState {
  const changed = (set: MatchingMessages) => (isBusy(set) ? needingRefresh(change(set)) : change(set));
  const pinned = changed(state.pinned);
  return Object.keys(state.dataSet).reduce<MessagesState>(
    (now, type) => withSet(now, type as MessageFilterType, changed),
    pinned === state.pinned ? state : { ...state, pinned },
  );
}

/** For a new message. What a search has found goes on showing where it found the keywords. */
function rowsInAllLists(state: MessagesState, change: (rows: Rows) => Rows): MessagesState {
  const next = inAllLists(state, (set) => {
    const messages = change(set.messages);
    return messages === set.messages ? set : { ...set, messages };
  });
  return withSet(next, 'freeWord', () => state.dataSet.freeWord);
}

const patched = (state: MessagesState, isMeant: (row: Matches) => boolean, fields: Partial<Match>) =>
  inAllLists(state, (set) =>
    list.changed(set, (row) => (isMeant(row) ? { ...row, match: { ...row.match, ...fields } } : row)),
  );

const withReadYellowCard = (state: MessagesState, userId: number) =>
  inAllLists(state, (set) =>
    list.changed(set, (row) =>
      row.profile.user_id === userId ? { ...row, profile: { ...row.profile, read_yellowcard: true } } : row,
    ),
  );

const inRoom =
  (roomId: string) =>
  ({ match }: Matches): boolean =>
    match.room_id === roomId;

/** The service's lists have lost the conversation. Here its row stays where the member has seen it. */
const gone = (
  state: MessagesState,
  types: readonly MessageFilterType[],
  isMeant: (row: Matches) => boolean,
): MessagesState =>
  types.reduce(
    (now, type) =>
      withSet(now, type, (set) => {
        const row = set.messages.find(isMeant);
        return row ? list.left(set, row.match.id) : set;
      }),
    state,
  );

/** They hold whom nobody has written to yet, and whom the member hasn't answered: any message ends that. */
const endedByMessage = ['matching', 'unanswered'] as const;

/** Moves a room between the pinned ones and the others; nothing changes when it is there already. */
function moved(state: MessagesState, roomId: string, enabled: boolean): MessagesState {
  const { messaging } = state.dataSet;
  const [from, to] = enabled ? [messaging, state.pinned] : [state.pinned, messaging];
  const row = from.messages.find(inRoom(roomId));
  if (!row) return state;
  const left = list.removed(from, row.match.id);
  const others = to.messages.filter((other) => other.match.id !== row.match.id);
  const joined = { ...to, messages: pushMessageAndSortByDate(others, { ...row, pinned: enabled }) };
  const [pinned, rest] = enabled ? [joined, left] : [left, joined];
  return { ...state, pinned, dataSet: { ...state.dataSet, messaging: rest } };
}

function pin(state: MessagesState, roomId: string, enabled: boolean): MessagesState {
  const next = moved(state, roomId, enabled);
  // What is on its way may not know of it.
  const isLate = isBusy(next.pinned) || isBusy(next.dataSet.messaging);
  return isLate ? withSet(next, 'messaging', needingRefresh) : next;
}

/** The row moves at once. */
function pinRequested(state: MessagesState, { roomId, enabled }: Pinning): MessagesState {
  const { isPinned = !enabled, waiting = 0 } = state.pinning[roomId] ?? {};
  const pinning = { ...state.pinning, [roomId]: { isPinned, waiting: waiting + 1 } };
  return pin({ ...state, pinning }, roomId, enabled);
}

/** After the last of several changes, the row goes where the service has it: a list may have come meanwhile. */
function pinAnswered(state: MessagesState, { roomId, enabled }: Pinning, isDone: boolean): MessagesState {
  const { [roomId]: course, ...others } = state.pinning;
  if (!course) return state;
  const isPinned = isDone ? enabled : course.isPinned;
  const waiting = course.waiting - 1;
  if (waiting > 0) return { ...state, pinning: { ...others, [roomId]: { isPinned, waiting } } };
  return pin({ ...state, pinning: others }, roomId, isPinned);
}

/** The list in front lacks a conversation that belongs into it. */
const isMissing = (
  { messageFilterType, dataSet, pinned }: MessagesState,
  isMeant: (row: Matches) => boolean,
) =>
  (messageFilterType === 'messaging' || messageFilterType === 'unread') &&
  !dataSet[messageFilterType].messages.some(isMeant) &&
  !(messageFilterType === 'messaging' && pinned.messages.some(isMeant));

const inFrontNeedingRefresh = (state: MessagesState) =>
  withSet(state, state.messageFilterType, needingRefresh);

function heard(state: MessagesState, message: SocketMessageType, userId?: number): MessagesState {
  const isMeant = ({ match }: Matches) => match.id === message.match_id;
  const known = rowsInAllLists(state, (rows) => unshiftMatches(rows, message, userId));
  const next = gone(known, endedByMessage, isMeant);
  const isUnread = userId !== undefined && message.fromID !== userId;
  const counted = isUnread ? withSet(next, 'freeWord', (set) => countedUnread(set, isMeant)) : next;
  const isUnknown = isMissing(state, isMeant);
  return isUnknown || !hasPreview(message) ? inFrontNeedingRefresh(counted) : counted;
}

function refreshed(
  state: MessagesState,
  { filterType, reason }: ReturnType<typeof refreshMessageList>['payload'],
): MessagesState {
  const { freeWord } = state.dataSet;
  const lists =
    reason === 'filters'
      ? { ...state, dataSet: { ...initialState.dataSet, freeWord }, pinned: initialMatchingMessages }
      : state;
  const next = withSet(lists, filterType, (set) => askedAnew(set, reason));
  return filterType === 'messaging' ? { ...next, pinned: askedAnew(next.pinned) } : next;
}

const counted = (counts: readonly SearchCountKeywords[]) =>
  Object.fromEntries(counts.map(({ user_match_id, count }) => [user_match_id, count]));

export function messagesReducer(state = initialState, unknown: UnknownAction): MessagesState {
  const action = unknown as MessagesAction | ChatAction;
  switch (action.type) {
    case ActionType.UpdateMessageFilterType:
      return { ...state, messageFilterType: action.payload.messageFilterType };
    case ActionType.FetchMessagesRequested: {
      const { filterType } = action.payload;
      const next = withSet(state, filterType, list.asked);
      if (filterType !== 'messaging' || state.pinned.isFinishedPaging) return next;
      return { ...next, pinned: list.asked(state.pinned) };
    }
    case ActionType.RefreshMessageList:
      return refreshed(state, action.payload);
    case ActionType.FetchMessagesSucceeded: {
      const { fetchMessagesSucceeded: page, filterType, pinned, reason } = action.payload;
      const { hasNewMatch = state.hasNewMatch } = page;
      // Only a visit begins with what holds now: later pages tell of more.
      const next = { ...state, hasNewMatch: hasNewMatch || (reason !== 'entry' && state.hasNewMatch) };
      if (pinned) return { ...next, pinned: pinnedArrived(state.pinned, page) };
      return withSet(next, filterType, (set) =>
        filterType === 'freeWord' ? foundArrived(set, page) : arrived(set, page, reason),
      );
    }
    case ActionType.FetchMessagesFailed: {
      const { filterType } = action.payload;
      const next = withSet(state, filterType, list.failed);
      return filterType === 'messaging' ? { ...next, pinned: list.failed(state.pinned) } : next;
    }
    case ActionType.UpdateNeedRefresh:
      return inFrontNeedingRefresh(state);

    case ActionType.UpdateMatch: {
      const { targetUserId, updateMatchParams } = action;
      return patched(state, ({ profile }) => profile.user_id === targetUserId, updateMatchParams);
    }
    case ActionType.UpdateLatestMessage: {
      const { targetRoomId, latestMessage, messageType } = action;
      const changed = rowsInAllLists(state, (rows) =>
        updateLatestMessage(targetRoomId, latestMessage, messageType, rows),
      );
      const next = gone(changed, endedByMessage, inRoom(targetRoomId));
      return isMissing(state, inRoom(targetRoomId)) ? inFrontNeedingRefresh(next) : next;
    }
    case ActionType.RefreshWithoutLoading:
      return heard(state, action.socketMessage, action.userId);
    case ActionType.MarkMessageAsReadRequested: {
      const { roomId } = action;
      const rows = [state.pinned, ...Object.values(state.dataSet)].flatMap(({ messages }) => messages);
      const unreadCount = rows.find(inRoom(roomId))?.match.unread_count ?? 0;
      return { ...patched(state, inRoom(roomId), { unread_count: 0 }), opened: { roomId, unreadCount } };
    }
    case ChatActionType.FetchChatMessagesSucceeded:
      return state.opened?.roomId === action.payload.roomId ? { ...state, opened: undefined } : state;
    case ChatActionType.FetchChatMessagesFailed: {
      const { roomId } = action.payload.request;
      if (state.opened?.roomId !== roomId) return state;
      return patched(state, inRoom(roomId), { unread_count: state.opened.unreadCount });
    }
    case ChatActionType.ReadYellowCardsSucceeded:
      return withReadYellowCard(state, action.targetUserId);
    case ActionType.ReadMessageSucceeded: {
      const isMeant = inRoom(action.payload.roomId);
      return gone(patched(state, isMeant, { unread_count: 0 }), ['unread'], isMeant);
    }
    case ActionType.UpdatePinnedRequested:
      return pinRequested(state, action.payload);
    case ActionType.UpdatePinnedSucceeded:
    case ActionType.UpdatePinnedFailed:
      return pinAnswered(state, action.payload, action.type === ActionType.UpdatePinnedSucceeded);
    case ActionType.HideUserSucceeded: {
      const { targetUserIds } = action.payload;
      return inAllLists(state, (set) =>
        set.messages
          .filter(({ profile }) => targetUserIds.includes(profile.user_id))
          .reduce((now, { match }) => list.removed(now, match.id), set),
      );
    }

    case ActionType.UnreadMessageCountSucceeded:
      return {
        ...state,
        unreadMessageCount: action.payload.unreadMessageCountSucceeded.unread_message_count,
      };
    case ActionType.SetUnreadMessageCount:
      return { ...state, unreadMessageCount: action.payload.unreadMessageCount };

    case ActionType.UpdateReadMatch:
      return { ...state, hasNewMatch: false };

    case ActionType.InputMessageSearchKeywords: {
      const next = { ...state, inputSearchKeywords: action.keywords };
      if (action.keywords.length > 0) return next;
      return { ...withSet(next, 'freeWord', () => initialMatchingMessages), keywordCount: undefined };
    }
    case ActionType.CountKeywordSucceeded: {
      const { joinedKeyword, countKeywordResponse } = action;
      const counts = { ...state.keywordCount?.[joinedKeyword], ...counted(countKeywordResponse) };
      return { ...state, keywordCount: { [joinedKeyword]: counts } };
    }
    case ActionType.InitEachUserMessages:
      return { ...state, eachUser: initialMatchingMessages };
    case ActionType.FetchEachUserMessagesRequested: {
      const { refresh, isPulled = false } = action.payload;
      const eachUser = refresh ? hits.askedAnew(state.eachUser) : hits.asked(state.eachUser);
      return { ...state, eachUser: { ...eachUser, isPulled } };
    }
    case ActionType.FetchEachUserMessagesSucceeded:
      return { ...state, eachUser: hitsArrived(state.eachUser, action.payload.fetchMessagesSucceeded) };
    case ActionType.FetchEachUserMessagesFailed:
      return { ...state, eachUser: hits.failed(state.eachUser) };

    default:
      return state;
  }
}
