import { call, delay, put, race, select, take } from 'typed-redux-saga';

import { ActionType as ValidationType } from '@/features/foregroundValidation/actions';
import { isValidatingSelector } from '@/features/foregroundValidation/selectors';
import { resetSchedulePost } from '@/features/schedulePost/actions';
import { isSavingOrSavedSelector } from '@/features/schedulePost/selectors';
import { writeTypes } from '@/features/schedulePost/writes';
import { guarded, onEvery, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchAppointmentsRemindRequested,
  fetchAppointmentsRemindSucceeded,
  fetchScheduleFailed,
  fetchScheduleSucceeded,
  type Question,
} from './actions';
import { getAppointmentsRemind, parseFetchAppointmentsRemindResponse } from './api';
import { findSchedule } from './findSchedule';
import { questionSelector } from './selectors';

const validated = [ValidationType.ForegroundValidateSuccess, ValidationType.ForegroundValidateFailure];
const validationMs = 10_000;

function* ask(question: Question) {
  yield* put(fetchScheduleSucceeded(yield* findSchedule(question), question));
}

export function* FetchScheduleRequestSaga(question: Question) {
  // What was done before is no news to whoever asks now.
  yield* put(resetSchedulePost());
  yield* ask(question);
}

function* RefreshScheduleSaga() {
  const question = yield* select(questionSelector);
  // A change of the member’s own tells by itself what became of it, and an answer from before it is old.
  if (!question || (yield* select(isSavingOrSavedSelector))) return;
  yield* race([call(ask, question), take(writeTypes)]);
}

export function* FetchAppointmentRemindRequestSaga() {
  const reminds = parseFetchAppointmentsRemindResponse(yield* call(getAppointmentsRemind));
  // The members of the day go first. Whether there are some is known only then, but nobody waits for it for ever.
  if (yield* select(isValidatingSelector)) yield* race([take(validated), delay(validationMs)]);
  yield* put(fetchAppointmentsRemindSucceeded(reminds));
}

export function* ScheduleSaga() {
  const questions = [ActionType.FetchScheduleRequest, ActionType.FetchActiveScheduleRequest];
  yield* onLatest<Question>(questions, FetchScheduleRequestSaga, {
    failed: (_, question) => fetchScheduleFailed(question),
  });
  yield* onLatest(ActionType.RefreshSchedule, RefreshScheduleSaga);
  // Apart from the others, so that a return to the client leaves no screen waiting for its date.
  // None of them replaces another: the service tells some news only once.
  yield* onEvery(ActionType.FetchAppointmentsRemindRequested, FetchAppointmentRemindRequestSaga);
  yield* guarded(FetchAppointmentRemindRequestSaga, fetchAppointmentsRemindRequested());
}
