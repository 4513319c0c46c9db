import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import { newTemporaryId, type HeldMessage, type NumberedPost, type Post } from './messages';
import type { PostChatMessageSucceeded, UserSendingMessageCondition } from './records';

export const ActionType = {
  SetIsChatActiveAction: 'SetIsChatActiveAction',
  ClearChatMessages: 'ClearChatMessages',
  FetchChatMessagesRequested: 'FetchChatMessagesRequested',
  FetchChatMessagesSucceeded: 'FetchChatMessagesSucceeded',
  FetchChatMessagesFailed: 'FetchChatMessagesFailed',
  AddMessageRequest: 'AddMessageRequest',

  ChangeChatText: 'ChangeChatText',
  TakeBackChatText: 'TakeBackChatText',
  PostChatMessageRequested: 'PostChatMessageRequested',
  PostChatMessageStarted: 'PostChatMessageStarted',
  PostChatMessageSucceeded: 'PostChatMessageSucceeded',
  PostChatMessageFailed: 'PostChatMessageFailed',
  DeleteChatImageRequested: 'DeleteChatImageRequested',
  DeleteChatImageSucceeded: 'DeleteChatImageSucceeded',
  DeleteChatImageFailed: 'DeleteChatImageFailed',

  FetchReadCheckersStatusRequested: 'FetchReadCheckersStatusRequested',
  FetchReadCheckersStatusSucceeded: 'FetchReadCheckersStatusSucceeded',
  ReadYellowCardsRequested: 'ReadYellowCardsRequested',
  ReadYellowCardsSucceeded: 'ReadYellowCardsSucceeded',
  GetUserSendingMessageConditionRequested: 'GetUserSendingMessageConditionRequested',
  GetUserSendingMessageConditionSucceeded: 'GetUserSendingMessageConditionSucceeded',
  UpdateUserSendingMessageConditionRequested: 'UpdateUserSendingMessageConditionRequested',
  SendingTermsRequested: 'SendingTermsRequested',
  HeldPhotoDropped: 'HeldPhotoDropped',

  SetVisibleChatAttachButtons: 'SetVisibleChatAttachButtons',
  SetIsVisibleCallButtonsView: 'SetIsVisibleCallButtonsView',
} as const;

/** The room that the member is in; nothing when it is closed. */
export const setIsChatActive = (roomId: string | undefined) => ({
  type: ActionType.SetIsChatActiveAction,
  roomId,
});
/** The room was closed: only what shows it at once the next time is kept. */
export const clearChatMessages = (roomId: string) => ({ type: ActionType.ClearChatMessages, roomId });

export interface PageRequest {
  roomId: string;
  /** The next page of older messages; otherwise the newest page, whose messages join what is there. */
  isOlder?: boolean;
  /** The member didn't ask for it, so a failure is no news. */
  isQuiet?: boolean;
}
export const fetchChatMessagesRequested = (payload: PageRequest) => ({
  type: ActionType.FetchChatMessagesRequested,
  payload,
});
export interface ChatPage {
  rows: readonly HeldMessage[];
  /** How many messages the service sent, with those that could not be read. */
  sent: number;
  /** 1 is the newest. */
  pageNumber: number;
}
export const fetchChatMessagesSucceeded = (payload: {
  roomId: string;
  page: ChatPage;
  /** The temporary numbers of posts that had got no answer before the page was asked for. */
  unanswered?: readonly number[];
}) => ({
  type: ActionType.FetchChatMessagesSucceeded,
  payload,
});
export const fetchChatMessagesFailed = (payload: { request: PageRequest; error: unknown }) => ({
  type: ActionType.FetchChatMessagesFailed,
  payload,
});
/** A message that the room's socket brought. */
export const addMessageRequest = (roomId: string, message: HeldMessage) => ({
  type: ActionType.AddMessageRequest,
  roomId,
  message,
});

/** What stands in the room's input. */
export const changeChatText = (roomId: string, text: string) => ({
  type: ActionType.ChangeChatText,
  roomId,
  text,
});
/** A text that the member doesn't want to send as it is. */
export const takeBackChatText = (roomId: string, message: string) => ({
  type: ActionType.TakeBackChatText,
  roomId,
  message,
});
/** A post that goes out once more keeps its number. */
export const postChatMessageRequested = (post: Post | NumberedPost) => ({
  type: ActionType.PostChatMessageRequested,
  payload: { temporaryId: newTemporaryId(), ...post } as NumberedPost,
});
/** It was its turn, and it goes out now. */
export const postChatMessageStarted = (post: NumberedPost) => ({
  type: ActionType.PostChatMessageStarted,
  payload: post,
});
export const postChatMessageSucceeded = (payload: {
  request: NumberedPost;
  postChatMessageSucceeded: PostChatMessageSucceeded;
}) => ({ type: ActionType.PostChatMessageSucceeded, payload });
export const postChatMessageFailed = (payload: {
  request: NumberedPost;
  /** What the service said, if it did. */
  postChatMessageFailed?: Failure;
  error: unknown;
  /** No readable answer came, or the room couldn't be looked at. */
  mayHaveArrived: boolean;
}) => ({ type: ActionType.PostChatMessageFailed, payload });

interface ChatImage {
  roomId: string;
  messageId: number;
}
export const deleteChatImageRequested = (payload: ChatImage) => ({
  type: ActionType.DeleteChatImageRequested,
  payload,
});
/** The notice takes the photo's place. */
export const deleteChatImageSucceeded = (payload: ChatImage & { successMessage: string }) => ({
  type: ActionType.DeleteChatImageSucceeded,
  payload,
});
export const deleteChatImageFailed = (payload: ChatImage) => ({
  type: ActionType.DeleteChatImageFailed,
  payload,
});

export const fetchReadCheckersStatusRequested = () => ({ type: ActionType.FetchReadCheckersStatusRequested });
export const fetchReadCheckersStatusSucceeded = (isCanCheckReadStatus: boolean) => ({
  type: ActionType.FetchReadCheckersStatusSucceeded,
  isCanCheckReadStatus,
});
/** The member has seen why the partner was warned. */
export const readYellowCardsRequested = (targetUserId: number) => ({
  type: ActionType.ReadYellowCardsRequested,
  targetUserId,
});
export const readYellowCardsSucceeded = (targetUserId: number) => ({
  type: ActionType.ReadYellowCardsSucceeded,
  targetUserId,
});
export const getUserSendingMessageConditionRequested = () => ({
  type: ActionType.GetUserSendingMessageConditionRequested,
});
export const getUserSendingMessageConditionSucceeded = (
  userSendingMessageCondition: UserSendingMessageCondition | null,
) => ({ type: ActionType.GetUserSendingMessageConditionSucceeded, userSendingMessageCondition });
export const updateUserSendingMessageConditionRequested = (payload: { askEveryTime: boolean }) => ({
  type: ActionType.UpdateUserSendingMessageConditionRequested,
  payload,
});

/**
 * A member wants to send something before it is known what of it has arrived already; a man also before it is known what
 * he has written to the partner, and how he pays. Asks for what is missing, and tells them if it can't be had.
 */
export const sendingTermsRequested = (payload: { roomId: string; onEnd: (areKnown: boolean) => void }) => ({
  type: ActionType.SendingTermsRequested,
  payload,
});

/** A photo that was still held back, as for its price, goes nowhere: the member left, or picked another one. */
export const heldPhotoDropped = () => ({ type: ActionType.HeldPhotoDropped });

export const setVisibleChatAttachButtons = (isVisibleChatAttachButtons: boolean) => ({
  type: ActionType.SetVisibleChatAttachButtons,
  isVisibleChatAttachButtons,
});

/** The ways to call the partner, below the room's header. */
export const setIsVisibleCallButtonsView = (isVisible: boolean) => ({
  type: ActionType.SetIsVisibleCallButtonsView,
  isVisible,
});

export type ChatAction = ActionsOf<typeof import('./actions')>;
