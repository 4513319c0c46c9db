import { call, put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { told } from '@/features/errorInterceptor/tellFailure';
import { upToDate } from '@/workflow/upToDate';
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchCanDateToday,
  setCanDateToday,
  updateCanDateTodayFailed,
  type updateCanDateToday,
} from './actions';
import { getCanDateToday, parseCanDateTodayResponse, postCanDateToday } from './api';

export function* UpdateCanDateTodaySaga({ canDateToday }: ReturnType<typeof updateCanDateToday>) {
  try {
    requireSuccess(yield* call(postCanDateToday, canDateToday));
  } catch (error) {
    // Others may see the change all the same.
    if (isUnclear(error)) yield* put(fetchCanDateToday());
    throw error;
  }
  yield* put(setCanDateToday(canDateToday));
}

export function* FetchCanDateTodaySaga() {
  const ends = [ActionType.SetCanDateToday, ActionType.UpdateCanDateTodayFailed];
  yield* put(setCanDateToday(parseCanDateTodayResponse(yield* upToDate(ends, getCanDateToday))));
}

export function* SearchFilterSaga() {
  // The service has to end with what the member wanted last.
  yield* inTurn(ActionType.UpdateCanDateToday, UpdateCanDateTodaySaga, {
    failed: told((_, { canDateToday }) => updateCanDateTodayFailed(canDateToday)),
  });
  yield* onLatest(ActionType.FetchCanDateToday, FetchCanDateTodaySaga);
}
