import { call } from 'typed-redux-saga';

import { ActionType, type Question } from './actions';
import { getActiveSchedule, getSchedule, parseFetchScheduleResponse } from './api';

/** The date as the service holds it now; nothing where it has none. */
export function* findSchedule(question: Question) {
  const reply =
    question.type === ActionType.FetchScheduleRequest
      ? yield* call(getSchedule, question.scheduleId)
      : yield* call(getActiveSchedule, question.userId);
  return parseFetchScheduleResponse(reply);
}
