/*
 * Writes, edits and deletes the member's own post on the board. Each write goes through `makeSure`
 * with two generators: one sends, the other reads the own post back to find out whether a write
 * with a lost answer has arrived. Success is put first and the board is asked for anew after it; a
 * failure has the own post read again. `MeetUpPostSaga` ties all this to the actions.
 */
import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { boardRequests } from '@/features/meetUp/boardRequests';
import { fetchMeetUpYourOwnPostRequested } from '@/features/meetUp/ownPost/actions';
import { getYourOwnPost, parseMeetUpYourOwnPostResponse } from '@/features/meetUp/ownPost/api';
import { meetUpYourOwnPostSelector } from '@/features/meetUp/ownPost/selectors';
import type { MeetUpRecord } from '@/features/meetUp/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { onEvery, onFirst } from '@/workflow/watch';

import {
  ActionType,
  deleteMeetUpFailed,
  deleteMeetUpSucceeded,
  postMeetUpFailed,
  postMeetUpSucceeded,
  type deleteMeetUpSucceeded as Deleted,
  type MeetUpPostParams,
  type postMeetUpRequested,
} from './actions';
import { deleteMeetUp, parseSuccessResponse, postMeetUp } from './api';

/**
 * Makes lists of places comparable whatever their order: [14, 13] and [13, 14] both give "13,14".
 * `toSorted` works on a copy, so neither the record nor the params are changed, and the comparator
 * is needed because the default order is that of text.
 */
const inOrder = (ids: readonly (number | undefined)[]) => ids.toSorted((a = 0, b = 0) => a - b).join();

/** Whether the post reads as it was sent. A photo is named anew by the service: it only has to be another one. */
function isAsSent(
  post: MeetUpRecord,
  sent: MeetUpPostParams,
  before: MeetUpRecord | null | undefined,
): boolean {
  // Null and undefined both mean no photo. If an image was sent, there must be a photo and not the
  // earlier one; if removal was asked for, there must be none; otherwise the photo has no say.
  const photo = post.postedPhoto ?? undefined;
  const isPhotoRight = sent.base64Image
    ? photo !== undefined && photo !== (before?.postedPhoto ?? undefined)
    : !sent.removeImage || !photo;
  // Null, undefined and '' are the same for the place text, as a place left out may come back in
  // another form than it was sent.
  return (
    isPhotoRight &&
    post.description === sent.body &&
    (post.placeText ?? '') === (sent.areaYouHope ?? '') &&
    inOrder(post.areas.map(({ id }) => id)) === inOrder(sent.prefectureIds) &&
    post.datePlan?.id === sent.datePlanId &&
    post.dateBudget?.id === sent.dateBudgetId &&
    post.manCount === sent.manCount &&
    post.womanCount === sent.womanCount &&
    Boolean(post.hideMatched) === sent.hideMatched
  );
}

function* lookForOwnPost() {
  // Asks the service and not the store, which still holds the post from before the write. Null
  // means that there is no post.
  return parseMeetUpYourOwnPostResponse(yield* call(getYourOwnPost));
}

/** Others read the post there, and so does its author. */
function* askForBoard() {
  for (const request of boardRequests()) yield* put(request);
}

export function* PostMeetUpRequestedSaga({ params }: ReturnType<typeof postMeetUpRequested>) {
  // Taken before anything is sent: `isAsSent` needs the earlier photo to tell a new one from it.
  const before = yield* select(meetUpYourOwnPostSelector);
  const { message } = yield* makeSure<{ message?: string }>(
    function* () {
      return { message: parseSuccessResponse(yield* call(postMeetUp, params)) };
    },
    function* () {
      const post = yield* lookForOwnPost();
      // An empty object means that the post has arrived, only without a message from the service.
      // Undefined means that this read proves nothing.
      return post && isAsSent(post, params, before) ? {} : undefined;
    },
    // A connection that broke may have sent it twice: the second time there is a post already.
    { isOnce: params.targetId === undefined, where: t('unsure.where.Board') },
  );
  yield* put(postMeetUpSucceeded(message));
  yield* askForBoard();
}

export function* DeleteMeetUpRequestedSaga() {
  const { message } = yield* makeSure<{ message?: string }>(
    function* () {
      return { message: parseSuccessResponse(yield* call(deleteMeetUp)) };
    },
    function* () {
      // Only null proves the deletion. A post that is still there gives undefined.
      return (yield* lookForOwnPost()) === null ? {} : undefined;
    },
    { isOnce: true, where: t('unsure.where.Board') },
  );
  yield* put(deleteMeetUpSucceeded(message));
  yield* askForBoard();
}

export function* AlertSaga({ message }: ReturnType<typeof Deleted>) {
  // There may be no message, as when the deletion was proven by reading; then nothing is shown.
  if (message) yield* call(showAlert, message);
}

function* AskForOwnPost() {
  yield* put(fetchMeetUpYourOwnPostRequested());
}

export function* MeetUpPostSaga() {
  // A second request is dropped while the first is under way, so a double tap doesn't write twice.
  // `told` shows the member the reason and then has the failure action put.
  yield* onFirst(ActionType.PostMeetUpRequest, PostMeetUpRequestedSaga, {
    failed: told(postMeetUpFailed),
  });
  yield* onFirst(ActionType.DeleteMeetUpRequest, DeleteMeetUpRequestedSaga, {
    failed: told(deleteMeetUpFailed),
  });
  // The message is shown from the success action, so `DeleteMeetUpRequestedSaga` goes on to
  // refresh the board without waiting for the alert.
  yield* onEvery(ActionType.DeleteMeetUpSuccess, AlertSaga);
  // What is refused may have changed on another phone.
  yield* onEvery([ActionType.PostMeetUpFailure, ActionType.DeleteMeetUpFailure], AskForOwnPost);
}
