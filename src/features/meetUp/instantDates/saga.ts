/*
 * Fetches what instant dates need, and posts and ends a man's offer. Watchers start a worker for
 * an action; the worker calls the service, parses the reply and puts the success action for the
 * reducer, while an error is left to the watcher's `failed`. Posting and ending share `change`,
 * which looks at the running offer when the outcome is in doubt and has the state fetched again
 * afterwards.
 */
import type { UnknownAction } from 'redux';
import { call, put, select } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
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
import type { InstantDate } from './records';
import { instantDateMeSelector, instantDatePrefectureIdSelector } from './selectors';

export function* FetchInstantDateBaseInfoRequestedSaga({
  prefectureId,
}: ReturnType<typeof fetchInstantDateBaseInfoRequested | typeof setInstantDatePrefectureId>) {
  // The action's prefecture goes first, then the one picked earlier; with neither, the request
  // goes out without one.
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
  isProof: (running: InstantDate | null) => boolean,
  succeeded: UnknownAction,
  { costs = false } = {},
) {
  try {
    // The first function tries the change, where a reply with `result: false` counts as an error.
    // The second looks at the running offer for proof that it worked all the same.
    yield* makeSure<true>(
      function* () {
        requireSuccess(yield* call(make));
        return true;
      },
      function* () {
        // False becomes undefined, which means nothing proven, so the failure stands.
        return isProof(yield* runningOffer()) || undefined;
      },
      // A second try is refused since the first one has worked, or the offer has run out.
      { costs, isOnce: true, where: t('unsure.where.Board') },
    );
  } catch (error) {
    // The offer may have changed in spite of the error, so it is fetched anew. The error then goes
    // on to the watcher, which tells the member and puts the failure.
    yield* put(fetchInstantDateMeRequested());
    throw error;
  }
  // The success comes first: its reducer case clears the offer that was known, and the fetches
  // then fill in what holds now.
  yield* put(succeeded);
  yield* put(fetchInstantDateBaseInfoRequested());
  yield* put(fetchInstantDateMeRequested());
}

export function* PostInstantDateRequestedSaga({
  type: _,
  ...draft
}: ReturnType<typeof postInstantDateRequested>) {
  // Read before the post, since success clears it. Undefined if no offer is known, and then a
  // matching one counts whatever its id.
  const former = (yield* select(instantDateMeSelector))?.instantDate?.id;
  // He may have offered another one elsewhere.
  const isAsSent = ({ dateArea, datePlan, dateBudget }: InstantDate) =>
    dateArea.id === draft.dateAreaId &&
    datePlan.id === draft.datePlanId &&
    dateBudget.id === draft.dateBudgetId;
  // With former 4 and a draft of area 1301, plan 1 and budget 2, a running offer 5 with these
  // three ids is proof; offer 4, or a 5 in another area, isn't.
  yield* change(
    () => postInstantDate(draft),
    (running) => running !== null && running.id !== former && isAsSent(running),
    postInstantDateSucceeded(),
    { costs: draft.isIndonesia },
  );
}

export function* EndInstantDateRequestedSaga({ instantDateId }: ReturnType<typeof endInstantDateRequested>) {
  // For offer 4, both null and a running offer 5 prove the end; a running 4 doesn't.
  yield* change(
    () => endInstantDate(instantDateId),
    (running) => running?.id !== instantDateId,
    endInstantDateSucceeded(),
  );
}

export function* InstantDatesSaga() {
  // Both actions share a watcher, so a newly picked prefecture takes over from a fetch under way,
  // and a late count of the former one doesn't land.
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
  // Changes go by the first request: a second one is dropped while it runs, so a double tap posts
  // once. `told` adds the alert to the failure.
  yield* onFirst(ActionType.PostInstantDateRequested, PostInstantDateRequestedSaga, {
    failed: told(postInstantDateFailed),
  });
  yield* onFirst(ActionType.EndInstantDateRequested, EndInstantDateRequestedSaga, {
    failed: told(endInstantDateFailed),
  });
}
