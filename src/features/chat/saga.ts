import { call, put, select, take } from 'typed-redux-saga';

import { isRefusal, isUnclear, refusalOf } from '@/api/envelope';
import { Gender } from '@/api/gender';
import { requireSuccess } from '@/api/reply';
import { AdjustTrackEventIdentifier, trackAdjustEvent } from '@/features/adjust/events';
import { told } from '@/features/errorInterceptor/tellFailure';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileGenderSelector, personalInfoSelector } from '@/features/mainUserProfile/selectors';
import { updateLatestMessageRequest } from '@/features/messages/actions';
import { untilUnlocked } from '@/features/numberScreen/whenUnlocked';
import { updateProfile } from '@/features/profileDetail/actions';
import { t } from '@/localization/translate';
import { currentLogin } from '@/store/instance';
import { EverydayFailure } from '@/workflow/everydayFailure';
import { inTurn, onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  deleteChatImageFailed,
  deleteChatImageSucceeded,
  fetchChatMessagesFailed,
  fetchChatMessagesRequested,
  fetchChatMessagesSucceeded,
  fetchReadCheckersStatusSucceeded,
  getUserSendingMessageConditionRequested,
  getUserSendingMessageConditionSucceeded,
  postChatMessageFailed,
  postChatMessageStarted,
  postChatMessageSucceeded,
  readYellowCardsSucceeded,
  type deleteChatImageRequested,
  type postChatMessageRequested,
  type readYellowCardsRequested,
  type sendingTermsRequested,
  type updateUserSendingMessageConditionRequested,
} from './actions';
import { confirmRetrieveMessages, tellDroppedPhoto, tellRefusedPost } from './alerts';
import {
  deleteChatImage,
  fetchChatMessages,
  fetchReadCheckersStatus,
  getUserSendingMessageCondition,
  parseFetchChatMessagesResponse,
  parseFetchReadCheckersStatusResponse,
  parsePostChatMessageResponse,
  parseUserSendingMessageConditionResponse,
  postChatMessage,
  readYellowCards,
  updateUserSendingMessageCondition,
} from './api';
import { isAlike, type NumberedPost } from './messages';
import {
  chatMessagesSelector,
  chatRoomSelector,
  isInputUnsureSelector,
  isShownSelector,
  openRoomIdSelector,
  userSendingMessageConditionSelector,
} from './selectors';

function* fetchPage(roomId: string, pageNumber: number, post?: NumberedPost) {
  const { lost } = yield* select(chatRoomSelector(roomId));
  const unanswered = [...lost.map(({ id }) => id), ...(post ? [post.temporaryId] : [])];
  const page = parseFetchChatMessagesResponse(yield* call(fetchChatMessages, roomId, pageNumber));
  yield* put(fetchChatMessagesSucceeded({ roomId, page, unanswered }));
}

export function* fetchChatMessagesRequestedSaga({
  payload: { roomId, isOlder },
}: ReturnType<typeof fetchChatMessagesRequested>) {
  yield* fetchPage(roomId, isOlder ? (yield* select(chatRoomSelector(roomId))).pageNumber : 1);
}

export function* fetchChatMessagesFailedSaga({
  payload: { request },
}: ReturnType<typeof fetchChatMessagesFailed>) {
  const isInRoom = (yield* select(openRoomIdSelector)) === request.roomId;
  if (isInRoom && !request.isQuiet) yield* call(confirmRetrieveMessages, request);
}

/** The post got no answer, and the room can't be looked at either. */
class Unknown extends EverydayFailure {
  constructor(readonly reason: unknown) {
    super('Nobody knows whether it was sent');
  }
}

function* copyOf({ roomId, temporaryId }: NumberedPost) {
  return (yield* select(chatMessagesSelector(roomId))).find(({ id }) => id === temporaryId);
}

/** Looks whether a post that may have arrived stands in the room. */
function* hasArrived(request: NumberedPost, reason?: unknown) {
  try {
    yield* fetchPage(request.roomId, 1, request);
  } catch (error) {
    // An earlier look at the room may have found it.
    if (yield* copyOf(request)) throw new Unknown(reason ?? error);
  }
  return !(yield* copyOf(request));
}

/** Whether it stands in the room already, or may go out: never while the room could show another one for it. */
function* isThere(request: NumberedPost) {
  const copy = yield* copyOf(request);
  if (!copy) return true;
  const { knownTo, messages, lost } = yield* select(chatRoomSelector(request.roomId));
  const mayBeThere = [...messages, ...lost].some(
    (other) => other.sending?.after !== undefined && isAlike(other, copy),
  );
  return (knownTo === undefined || mayBeThere) && (yield* hasArrived(request));
}

/** Answers whether the service told of it, or the room showed it. */
function* post(request: NumberedPost) {
  yield* put(postChatMessageStarted(request));
  try {
    const reply = parsePostChatMessageResponse(yield* call(postChatMessage, request));
    const isFirst = !(yield* select(chatMessagesSelector(request.roomId))).some(
      ({ sending, sender_user_id }) => !sending && sender_user_id !== request.targetUserId,
    );
    if (isFirst) trackAdjustEvent(AdjustTrackEventIdentifier.SendFirstMessage);
    yield* put(postChatMessageSucceeded({ request, postChatMessageSucceeded: reply }));
    return true;
  } catch (error) {
    // A phone may repeat a call by itself: coins may be lacking for a gift because it has been sent.
    const mayHaveWorked = isUnclear(error) || (request.giftId !== undefined && refusalOf(error));
    if (!mayHaveWorked || !(yield* hasArrived(request, error))) throw error;
    return false;
  }
}

export function* postChatMessageRequestedSaga({
  payload: request,
}: ReturnType<typeof postChatMessageRequested>) {
  const { roomId, message = '', messageType } = request;
  const isTold = !(yield* isThere(request)) && (yield* post(request));
  // Nobody has told what is left of the coins.
  if (!isTold && request.giftId) yield* put(fetchMyProfileRequested(true));
  const newest = (yield* select(chatMessagesSelector(roomId))).find(({ sending }) => !sending);
  // The partner has answered before anybody told that it was sent.
  if (newest?.sender_user_id === request.targetUserId) return;
  yield* put(updateLatestMessageRequest(roomId, message, messageType));
}

const failedPost = (failure: unknown, request: NumberedPost) => {
  const error = failure instanceof Unknown ? failure.reason : failure;
  // It may arrive late, though the room didn't show it yet.
  const mayHaveArrived = failure instanceof Unknown || isUnclear(error);
  return postChatMessageFailed({ request, postChatMessageFailed: refusalOf(error), error, mayHaveArrived });
};

function* postChatMessageFailedSaga({ payload }: ReturnType<typeof postChatMessageFailed>) {
  const { roomId, messageType } = payload.request;
  let isAskedAgain: boolean;
  do {
    // Whoever holds a locked phone could send it again, and pay for it.
    yield* untilUnlocked();
    if (yield* select(isShownSelector(payload.request))) return;
    const isUnknown = (yield* select(chatRoomSelector(roomId))).knownTo === undefined;
    // The open room says itself that it can't be fetched, and the text is back in its input.
    if (isUnknown && messageType === 'text' && (yield* select(openRoomIdSelector)) === roomId) return;
    isAskedAgain = yield* call(tellRefusedPost, payload);
  } while (isAskedAgain);
}

export function* deleteChatImageRequestedSaga({ payload }: ReturnType<typeof deleteChatImageRequested>) {
  requireSuccess(yield* call(deleteChatImage, payload.messageId));
  const name = (yield* select(personalInfoSelector))?.name ?? '';
  yield* put(
    deleteChatImageSucceeded({ ...payload, successMessage: t('chat.DeletedImageMessage', { name }) }),
  );
}

export function* fetchReadCheckersStatusRequestedSaga() {
  const status = parseFetchReadCheckersStatusResponse(yield* call(fetchReadCheckersStatus));
  yield* put(fetchReadCheckersStatusSucceeded(status));
}

export function* readYellowCardsRequestedSaga({ targetUserId }: ReturnType<typeof readYellowCardsRequested>) {
  requireSuccess(yield* call(readYellowCards, targetUserId));
  yield* put(readYellowCardsSucceeded(targetUserId));
  yield* put(updateProfile(targetUserId, { isReadYellowcard: true }));
}

export function* getUserSendingMessageConditionRequestedSaga() {
  const reply = yield* call(getUserSendingMessageCondition);
  yield* put(getUserSendingMessageConditionSucceeded(parseUserSendingMessageConditionResponse(reply)));
}

export function* updateUserSendingMessageConditionRequestedSaga({
  payload,
}: ReturnType<typeof updateUserSendingMessageConditionRequested>) {
  requireSuccess(yield* call(updateUserSendingMessageCondition, payload.askEveryTime));
  yield* put(getUserSendingMessageConditionRequested());
}

/** Waits for the room's first page, which may be on its way already. A room that can't be had says so itself. */
function* isRoomKnown(roomId: string) {
  const room = chatRoomSelector(roomId);
  const { knownTo, requesting } = yield* select(room);
  if (knownTo !== undefined) return true;
  if (!requesting) yield* put(fetchChatMessagesRequested({ roomId }));
  while ((yield* select(room)).requesting) {
    yield* take([ActionType.FetchChatMessagesSucceeded, ActionType.FetchChatMessagesFailed]);
  }
  return (yield* select(room)).knownTo !== undefined;
}

export function* sendingTermsRequestedSaga({
  payload: { roomId, onEnd },
}: ReturnType<typeof sendingTermsRequested>) {
  let areKnown = false;
  try {
    if (!(yield* isRoomKnown(roomId))) return;
    // What has arrived leaves the input.
    if (yield* select(isInputUnsureSelector(roomId))) yield* fetchPage(roomId, 1);
    const isMan = (yield* select(myProfileGenderSelector)) === Gender.Man;
    const condition = yield* select(userSendingMessageConditionSelector);
    if (isMan && condition === undefined) yield* call(getUserSendingMessageConditionRequestedSaga);
    areKnown = true;
  } finally {
    onEnd(areKnown);
  }
}

function* heldPhotoDroppedSaga() {
  // The sign-out takes the room away, too, and leaves nobody to tell.
  if (!currentLogin()) return;
  // The passcode lock takes the room away, too.
  yield* untilUnlocked();
  tellDroppedPhoto();
}

export function* chatSaga() {
  yield* onLatest(ActionType.FetchChatMessagesRequested, fetchChatMessagesRequestedSaga, {
    key: ({ payload }) => `${payload.roomId} ${payload.isOlder ? 'older' : 'newest'}`,
    failed: (error, { payload }) => fetchChatMessagesFailed({ request: payload, error }),
  });
  // Several pages of a room fail together.
  yield* onFirst(ActionType.FetchChatMessagesFailed, fetchChatMessagesFailedSaga);

  // The partner reads texts in the order in which they were written; a photo on its way holds up none of them. Of two
  // photos on their way, nobody could tell which one has arrived.
  yield* inTurn(ActionType.PostChatMessageRequested, postChatMessageRequestedSaga, {
    key: ({ payload }) => (payload.messageType === 'photo' ? `photos ${payload.roomId}` : payload.roomId),
    failed: (error, { payload }) => failedPost(error, payload),
  });
  // Texts are back in the input, where one word about several is enough.
  yield* onFirst(ActionType.PostChatMessageFailed, postChatMessageFailedSaga, {
    key: ({ payload: { request, error } }) =>
      request.messageType === 'text' && !isRefusal(error) ? request.roomId : request.temporaryId,
  });
  yield* onEvery(ActionType.DeleteChatImageRequested, deleteChatImageRequestedSaga, {
    failed: told((_, { payload }) => deleteChatImageFailed(payload)),
  });

  yield* onLatest(ActionType.FetchReadCheckersStatusRequested, fetchReadCheckersStatusRequestedSaga);
  yield* onEvery(ActionType.ReadYellowCardsRequested, readYellowCardsRequestedSaga, { failed: told() });
  yield* onLatest(
    ActionType.GetUserSendingMessageConditionRequested,
    getUserSendingMessageConditionRequestedSaga,
  );
  yield* onLatest(
    ActionType.UpdateUserSendingMessageConditionRequested,
    updateUserSendingMessageConditionRequestedSaga,
  );
  yield* onEvery(ActionType.SendingTermsRequested, sendingTermsRequestedSaga, { failed: told() });
  yield* onEvery(ActionType.HeldPhotoDropped, heldPhotoDroppedSaga);
}
