import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
import { inTurn, onLatest } from '@/workflow/watch';

import { ActionType, setCanDateToday, updateCanDateTodayFailed, type updateCanDateToday } from './actions';
import { getCanDateToday, parseCanDateTodayResponse, postCanDateToday } from './api';

export function* UpdateCanDateTodaySaga({ canDateToday }: ReturnType<typeof updateCanDateToday>) {
  yield* makeSure<true>(
    function* () {
      return requireSuccess(yield* call(postCanDateToday, canDateToday));
    },
    function* () {
      return (yield* FetchCanDateTodaySaga()) === canDateToday || undefined;
    },
    { where: t('unsure.where.Setting') },
  );
  yield* put(setCanDateToday(canDateToday));
}

export function* FetchCanDateTodaySaga() {
  const ends = [ActionType.SetCanDateToday, ActionType.UpdateCanDateTodayFailed];
  const canDateToday = parseCanDateTodayResponse(yield* upToDate(ends, getCanDateToday));
  yield* put(setCanDateToday(canDateToday));
  return canDateToday;
}

export function* SearchFilterSaga() {
  // The service has to end with what the member wanted last.
  yield* inTurn(ActionType.UpdateCanDateToday, UpdateCanDateTodaySaga, {
    failed: told((_, { canDateToday }, isUnclear) => updateCanDateTodayFailed(canDateToday, isUnclear)),
  });
  yield* onLatest(ActionType.FetchCanDateToday, FetchCanDateTodaySaga);
}
