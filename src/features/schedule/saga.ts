import { call, put } from 'typed-redux-saga';

import { resetSchedulePost } from '@/features/schedulePost/actions';
import { guarded, onLatest } from '@/workflow/watch';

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

export function* FetchScheduleRequestSaga(question: Question) {
  // What was done before is no news to whoever asks now.
  yield* put(resetSchedulePost());
  yield* put(fetchScheduleSucceeded(yield* findSchedule(question), question));
}

export function* FetchAppointmentRemindRequestSaga() {
  const reply = yield* call(getAppointmentsRemind);
  yield* put(fetchAppointmentsRemindSucceeded(parseFetchAppointmentsRemindResponse(reply)));
}

export function* ScheduleSaga() {
  const questions = [ActionType.FetchScheduleRequest, ActionType.FetchActiveScheduleRequest];
  yield* onLatest<Question>(questions, FetchScheduleRequestSaga, {
    failed: (_, question) => fetchScheduleFailed(question),
  });
  // Apart from the others, so that a return to the client leaves no screen waiting for its date.
  yield* onLatest(ActionType.FetchAppointmentsRemindRequested, FetchAppointmentRemindRequestSaga);
  yield* guarded(FetchAppointmentRemindRequestSaga, fetchAppointmentsRemindRequested());
}
