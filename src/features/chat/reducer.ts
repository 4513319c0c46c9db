import type { UnknownAction } from 'redux';

import { ErrorCode } from '@/api/servers';

import {
  ActionType,
  type ChatAction,
  type ChatPage,
  type fetchChatMessagesSucceeded,
  type postChatMessageFailed,
} from './actions';
import { takenBack, withoutArrived, type Draft } from './drafts';
import {
  createTemporaryMessage,
  isAlike,
  isSame,
  mergeMessages,
  newestStored,
  removeTemporaryMessage,
  successSendingTemporaryMessage,
  type HeldMessage,
  type Messages,
  type NumberedPost,
} from './messages';
import type { UserSendingMessageCondition } from './records';

export interface ChatRoom {
  messages: Messages;
  /** Got no answer, so they may have arrived all the same. Nobody sees them unless the service shows them. */
  lost: Messages;
  /** The next page of older messages. */
  pageNumber: number;
  isFinishedPaging: boolean;
  /** The newest page is being fetched. */
  requesting: boolean;
  /** It didn't come the last time. */
  failed: boolean;
  requestingOlder: boolean;
  /** The newest message of the newest page: up to here there are no gaps. Nothing before that page has arrived. */
  knownTo?: number;
}

/** The rooms that were opened, by their id, and what the member may do in them. */
export interface ChatState {
  rooms: Readonly<Record<string, ChatRoom>>;
  /** What stands unsent in each room's input. */
  drafts: Readonly<Record<string, Draft | undefined>>;
  /** The one that the member is in. */
  openRoomId?: string;
  /** Photos that are being deleted. */
  deletingImages: readonly number[];
  /** The member may see what partners have read. */
  isCanCheckReadStatus: boolean;
  isVisibleChatAttachButtons: boolean;
  isVisibleCallButtonsView: boolean;
  /** Null when the member has none. The last one holds until another has arrived. */
  userSendingMessageCondition?: UserSendingMessageCondition | null;
}

const initialState: ChatState = {
  rooms: {},
  drafts: {},
  deletingImages: [],
  isCanCheckReadStatus: false,
  isVisibleChatAttachButtons: false,
  isVisibleCallButtonsView: false,
};

export const emptyRoom: ChatRoom = {
  messages: [],
  lost: [],
  pageNumber: 1,
  isFinishedPaging: false,
  requesting: false,
  failed: false,
  requestingOlder: false,
};

/** How many messages a full page holds. */
export const numberOfChatMessageFetchingCount = 100;

const withRoom = (state: ChatState, id: string, change: (room: ChatRoom) => Partial<ChatRoom>): ChatState => {
  const room = state.rooms[id] ?? emptyRoom;
  return { ...state, rooms: { ...state.rooms, [id]: { ...room, ...change(room) } } };
};

const withDraft = (state: ChatState, roomId: string, draft: Draft | undefined): ChatState => ({
  ...state,
  drafts: { ...state.drafts, [roomId]: draft },
});

/** Messages from the service. A text that was taken for lost leaves the input again. */
function withArrivals(state: ChatState, roomId: string, arrivals: Messages): ChatState {
  const { messages, lost } = state.rooms[roomId] ?? emptyRoom;
  const wasLost = new Set(lost);
  const merged = mergeMessages([...messages, ...lost], arrivals);
  const stillLost = merged.filter((message) => wasLost.has(message));
  const next = withRoom(state, roomId, () => ({
    messages: lost.length > 0 ? merged.filter((message) => !wasLost.has(message)) : merged,
    lost: stillLost,
  }));
  return lost
    .filter((message) => message.type === 'text' && !stillLost.includes(message))
    .reduce(
      (now, { content }) => withDraft(now, roomId, withoutArrived(now.drafts[roomId], content ?? '')),
      next,
    );
}

function withOlderPage(state: ChatState, roomId: string, { rows, sent, pageNumber }: ChatPage): ChatState {
  // The room was closed meanwhile, and holds its newest messages only.
  if (!state.rooms[roomId]?.requestingOlder) return state;
  return withRoom(withArrivals(state, roomId, rows), roomId, () => ({
    requestingOlder: false,
    pageNumber: pageNumber + 1,
    isFinishedPaging: sent < numberOfChatMessageFetchingCount,
  }));
}

type Fetched = ReturnType<typeof fetchChatMessagesSucceeded>['payload'];

function withNewestPage(
  state: ChatState,
  { roomId, page: { rows, sent }, unanswered = [] }: Fetched,
): ChatState {
  const { knownTo, messages, pageNumber, isFinishedPaging } = state.rooms[roomId] ?? emptyRoom;
  const isAll = sent < numberOfChatMessageFetchingCount;
  // More has been written since than a page holds: between it and the older messages there is a gap.
  const isApart = !isAll && !rows.some(({ id }) => id <= (knownTo ?? 0));
  const newest = Math.max(0, ...rows.map(({ id }) => id));
  const next = withRoom(state, roomId, () => ({
    requesting: false,
    failed: false,
    knownTo: newest,
    pageNumber: isApart ? 2 : Math.max(pageNumber, 2),
    isFinishedPaging: isAll || (!isApart && isFinishedPaging),
    messages: isApart ? messages.filter(({ id, sending }) => sending || id > (knownTo ?? 0)) : messages,
  }));
  const looked = (message: HeldMessage): HeldMessage =>
    message.sending && unanswered.includes(message.id)
      ? { ...message, sending: { ...message.sending, isMissing: true } }
      : message;
  return withRoom(withArrivals(next, roomId, rows), roomId, (room) => ({
    messages: room.messages.map(looked),
    lost: room.lost.map(looked),
  }));
}

/** The next visit begins with the newest messages, and with the default text where nothing was typed. */
function closed(state: ChatState, roomId: string): ChatState {
  const next = withRoom(state, roomId, ({ messages, isFinishedPaging }) => ({
    messages: messages.slice(0, numberOfChatMessageFetchingCount),
    pageNumber: 2,
    isFinishedPaging: isFinishedPaging && messages.length <= numberOfChatMessageFetchingCount,
    requestingOlder: false,
  }));
  return next.drafts[roomId]?.text ? next : withDraft(next, roomId, undefined);
}

/**
 * What was sent stands in the room at once. Its text leaves the input, unless it goes out for the second time. What was
 * lost and is sent again, under whatever number, is still the one that may have arrived.
 */
function withPost(state: ChatState, post: NumberedPost): ChatState {
  const { roomId } = post;
  const next = withRoom(state, roomId, ({ messages, lost }) => {
    const copy = createTemporaryMessage(post);
    const earlier = lost.find(({ id }) => id === copy.id) ?? lost.find((other) => isSame(other, copy));
    return {
      messages: [earlier ? { ...copy, sending: earlier.sending } : copy, ...messages],
      lost: lost.filter((other) => other !== earlier),
    };
  });
  return post.messageType === 'text' && !post.forceSend ? withDraft(next, roomId, { text: '' }) : next;
}

/**
 * The room has just been looked at: what could be taken for this one, and isn't there, has never arrived. An earlier photo
 * still may, since it is sent anew only after another look.
 */
const withStart = (state: ChatState, post: NumberedPost): ChatState =>
  withRoom(state, post.roomId, ({ messages, lost }) => {
    const copy = createTemporaryMessage(post, newestStored(messages) ?? 0);
    return {
      messages: messages.map((message) => {
        if (message.id === copy.id) return copy;
        if (!message.sending || !isAlike(message, copy)) return message;
        return { ...message, sending: { ...message.sending, after: undefined } };
      }),
      lost: lost.filter((message) => message.type === 'photo' || !isAlike(message, copy)),
    };
  });

/** The photo that the room has shown for this post may turn out to be another one: the first that was taken for lost. */
function withLatePhoto({ messages, lost }: ChatRoom, { temporaryId }: NumberedPost, storedId: number) {
  const other = messages.find(
    (message) =>
      message.type === 'photo' &&
      !message.sending &&
      message.temporaryId === temporaryId &&
      message.id !== storedId,
  );
  if (!other) return { messages, lost };
  const late = lost.findLast(({ type }) => type === 'photo');
  return {
    messages: messages.map((message) =>
      message === other ? { ...other, temporaryId: late?.temporaryId } : message,
    ),
    lost: lost.filter((message) => message !== late),
  };
}

type Failed = ReturnType<typeof postChatMessageFailed>['payload'];

function withoutPost(state: ChatState, { request, postChatMessageFailed: refusal, mayHaveArrived }: Failed) {
  const { roomId, temporaryId, message } = request;
  const next = withRoom(state, roomId, ({ messages, lost }) => ({
    messages: removeTemporaryMessage(messages, temporaryId),
    lost: mayHaveArrived
      ? [...messages.filter(({ id, sending }) => id === temporaryId && sending?.after !== undefined), ...lost]
      : lost,
  }));
  if (message === undefined || isWarning(refusal?.errorCode)) return next;
  return withDraft(next, roomId, takenBack(next.drafts[roomId], message));
}

/** The member decides what becomes of words that the service warned of. */
const wordCodes: readonly unknown[] = [ErrorCode.ContainDirtyWord, ErrorCode.RequestMoneyMessage];
const isWarning = (errorCode?: number): boolean => wordCodes.includes(errorCode);

export function chatReducer(state = initialState, unknown: UnknownAction): ChatState {
  const action = unknown as ChatAction;
  switch (action.type) {
    case ActionType.SetIsChatActiveAction:
      return {
        ...state,
        openRoomId: action.roomId,
        isVisibleChatAttachButtons: false,
        isVisibleCallButtonsView: false,
      };
    case ActionType.ClearChatMessages:
      return closed(state, action.roomId);

    case ActionType.FetchChatMessagesRequested: {
      const { roomId, isOlder } = action.payload;
      return withRoom(state, roomId, () =>
        isOlder ? { requestingOlder: true } : { requesting: true, failed: false },
      );
    }
    case ActionType.FetchChatMessagesSucceeded: {
      const { roomId, page } = action.payload;
      return page.pageNumber > 1 ? withOlderPage(state, roomId, page) : withNewestPage(state, action.payload);
    }
    case ActionType.FetchChatMessagesFailed: {
      const { roomId, isOlder } = action.payload.request;
      return withRoom(state, roomId, () =>
        isOlder ? { requestingOlder: false } : { requesting: false, failed: true },
      );
    }
    case ActionType.AddMessageRequest:
      return withArrivals(state, action.roomId, [action.message]);

    case ActionType.ChangeChatText: {
      const returned = state.drafts[action.roomId]?.returned;
      return withDraft(state, action.roomId, { text: action.text, returned });
    }
    case ActionType.TakeBackChatText:
      return withDraft(state, action.roomId, takenBack(state.drafts[action.roomId], action.message));
    case ActionType.PostChatMessageRequested:
      return withPost(state, action.payload);
    case ActionType.PostChatMessageStarted:
      return withStart(state, action.payload);
    case ActionType.PostChatMessageSucceeded: {
      const { request, postChatMessageSucceeded: reply } = action.payload;
      const next = withRoom(state, request.roomId, (room) => {
        const { messages, lost } = withLatePhoto(room, request, reply.message_id);
        return { messages: successSendingTemporaryMessage(messages, request, reply), lost };
      });
      // A default text that nobody touched was meant for a first message.
      return next.drafts[request.roomId] ? next : withDraft(next, request.roomId, { text: '' });
    }
    case ActionType.PostChatMessageFailed:
      return withoutPost(state, action.payload);

    case ActionType.DeleteChatImageRequested:
      return { ...state, deletingImages: [...state.deletingImages, action.payload.messageId] };
    case ActionType.DeleteChatImageSucceeded:
    case ActionType.DeleteChatImageFailed: {
      const { roomId, messageId } = action.payload;
      const next = { ...state, deletingImages: state.deletingImages.filter((id) => id !== messageId) };
      if (action.type === ActionType.DeleteChatImageFailed) return next;
      const notice = { deleted_at: new Date().toISOString(), content: action.payload.successMessage };
      return withRoom(next, roomId, ({ messages }) => ({
        messages: messages.map((held) => (held.id === messageId ? { ...held, ...notice } : held)),
      }));
    }

    case ActionType.FetchReadCheckersStatusSucceeded:
      return { ...state, isCanCheckReadStatus: action.isCanCheckReadStatus };
    case ActionType.GetUserSendingMessageConditionSucceeded:
      return { ...state, userSendingMessageCondition: action.userSendingMessageCondition };
    case ActionType.SetVisibleChatAttachButtons:
      return { ...state, isVisibleChatAttachButtons: action.isVisibleChatAttachButtons };
    case ActionType.SetIsVisibleCallButtonsView:
      return { ...state, isVisibleCallButtonsView: action.isVisible };
    default:
      return state;
  }
}
