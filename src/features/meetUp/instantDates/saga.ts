import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { getAllPrefectures, parsePrefecturesResponse } from '@/features/register/api';
import { t } from '@/localization/translate';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  endInstantDateFailed,
  endInstantDateSucceeded,
  fetchInstantDateBaseInfoFailed,
  fetchInstantDateBaseInfoRequested,
  fetchInstantDateBaseInfoSucceeded,
  fetchInstantDateMeFailed,
  fetchInstantDateMeRequested,
  fetchInstantDateMeSucceeded,
  fetchInstantDatePaymentInfoFailed,
  fetchInstantDatePaymentInfoSucceeded,
  fetchInstantDatePrefecturesFailed,
  postInstantDateFailed,
  postInstantDateSucceeded,
  setInstantDatePrefectures,
  type endInstantDateRequested,
  type postInstantDateRequested,
  type setInstantDatePrefectureId,
} from './actions';
import {
  endInstantDate,
  getInstantDateBaseInfo,
  getInstantDateMe,
  getInstantDatePaymentInfo,
  parseFetchInstantDatePaymentInfoResponse,
  parseInstantDateBaseInfoResponse,
  parseInstantDateMe,
  postInstantDate,
} from './api';
import { instantDateMeSelector, instantDatePrefectureIdSelector } from './selectors';

export function* FetchInstantDateBaseInfoRequestedSaga({
  prefectureId,
}: ReturnType<typeof fetchInstantDateBaseInfoRequested | typeof setInstantDatePrefectureId>) {
  const picked = yield* select(instantDatePrefectureIdSelector);
  const reply = yield* call(getInstantDateBaseInfo, prefectureId ?? picked);
  yield* put(fetchInstantDateBaseInfoSucceeded(parseInstantDateBaseInfoResponse(reply)));
}

export function* FetchInstantDatePrefecturesSaga() {
  const reply = parsePrefecturesResponse(yield* call(getAllPrefectures));
  yield* put(setInstantDatePrefectures(reply.contents));
}

export function* FetchInstantDateMeRequestedSaga() {
  yield* put(fetchInstantDateMeSucceeded(parseInstantDateMe(yield* call(getInstantDateMe))));
}

export function* FetchInstantDatePaymentInfoRequestedSaga() {
  const reply = yield* call(getInstantDatePaymentInfo);
  yield* put(fetchInstantDatePaymentInfoSucceeded(parseFetchInstantDatePaymentInfoResponse(reply)));
}

/** The offer that runs by what the service says now. */
function* runningOffer() {
  return parseInstantDateMe(yield* call(getInstantDateMe)).instantDate;
}

/** Changes the own offer. Whatever becomes of it, the board then shows what the service holds. */
function* change(
  make: () => ReturnType<typeof postInstantDate>,
  look: () => Generator<unknown, true | undefined>,
  options: { costs?: boolean; isOnce?: boolean },
) {
  try {
    yield* makeSure<true>(
      function* () {
        requireSuccess(yield* call(make));
        return true;
      },
      look,
      { ...options, where: t('unsure.where.Board') },
    );
  } catch (error) {
    yield* put(fetchInstantDateMeRequested());
    throw error;
  }
}

export function* PostInstantDateRequestedSaga({
  type: _,
  ...draft
}: ReturnType<typeof postInstantDateRequested>) {
  const former = (yield* select(instantDateMeSelector))?.instantDate?.id;
  yield* change(
    () => postInstantDate(draft),
    function* () {
      const running = yield* runningOffer();
      return running && running.id !== former ? true : undefined;
    },
    { costs: draft.isIndonesia },
  );
  yield* put(postInstantDateSucceeded());
  yield* put(fetchInstantDateBaseInfoRequested());
  yield* put(fetchInstantDateMeRequested());
}

export function* EndInstantDateRequestedSaga({ instantDateId }: ReturnType<typeof endInstantDateRequested>) {
  yield* change(
    () => endInstantDate(instantDateId),
    function* () {
      return (yield* runningOffer())?.id === instantDateId ? undefined : true;
    },
    // One that has run out in the meantime has ended as well.
    { isOnce: true },
  );
  yield* put(endInstantDateSucceeded());
  yield* put(fetchInstantDateBaseInfoRequested());
  yield* put(fetchInstantDateMeRequested());
}

export function* InstantDatesSaga() {
  yield* onLatest(
    [ActionType.FetchInstantDateBaseInfoRequested, ActionType.SetInstantDatePrefectureId],
    FetchInstantDateBaseInfoRequestedSaga,
    { failed: fetchInstantDateBaseInfoFailed },
  );
  yield* onLatest(ActionType.FetchInstantDatePrefectures, FetchInstantDatePrefecturesSaga, {
    failed: fetchInstantDatePrefecturesFailed,
  });
  yield* onLatest(ActionType.FetchInstantDateMeRequested, FetchInstantDateMeRequestedSaga, {
    failed: fetchInstantDateMeFailed,
  });
  yield* onLatest(ActionType.FetchInstantDatePaymentInfoRequested, FetchInstantDatePaymentInfoRequestedSaga, {
    failed: fetchInstantDatePaymentInfoFailed,
  });
  yield* onFirst(ActionType.PostInstantDateRequested, PostInstantDateRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return postInstantDateFailed(refusalOf(error));
    },
  });
  yield* onFirst(ActionType.EndInstantDateRequested, EndInstantDateRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return endInstantDateFailed(refusalOf(error));
    },
  });
}
