import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchBlacklistAgesFailed,
  fetchBlacklistAgesRequest,
  fetchBlacklistAgesSucceeded,
  setBlacklistAgesFailed,
  setBlacklistAgesSucceeded,
  type setBlacklistAgesRequest,
} from './actions';
import {
  getBlacklistAges,
  parseFetchBlacklistAgesResponse,
  parseSetBlacklistAgesResponse,
  postBlacklistAges,
} from './api';
import { blacklistAgesSelector } from './selectors';

export function* FetchBlacklistAgesRequestAaga() {
  yield* put(fetchBlacklistAgesSucceeded(parseFetchBlacklistAgesResponse(yield* call(getBlacklistAges))));
}

/** What the service holds is also what the next change begins with. */
function* areHidden(ages: readonly number[]) {
  try {
    yield* FetchBlacklistAgesRequestAaga();
  } catch (error) {
    yield* put(fetchBlacklistAgesFailed());
    throw error;
  }
  const held = yield* select(blacklistAgesSelector);
  return (held.length === ages.length && ages.every((age) => held.includes(age))) || undefined;
}

export function* SetBlacklistAgesRequestAaga({ ages }: ReturnType<typeof setBlacklistAgesRequest>) {
  yield* makeSure<true>(
    function* () {
      parseSetBlacklistAgesResponse(yield* call(postBlacklistAges, ages));
      return true;
    },
    () => areHidden(ages),
    { where: t('unsure.where.Setting') },
  );
  yield* put(setBlacklistAgesSucceeded());
  // The next change begins with what the service made of this one.
  yield* put(fetchBlacklistAgesRequest());
}

const telling = (failed: typeof fetchBlacklistAgesFailed | typeof setBlacklistAgesFailed) => ({
  failed: (error: unknown) => {
    tellFailure(error);
    return failed();
  },
});

export function* ProfileVisibilitySettingSaga() {
  yield* onLatest(
    ActionType.FetchBlacklistAgesRequest,
    FetchBlacklistAgesRequestAaga,
    telling(fetchBlacklistAgesFailed),
  );
  yield* onLatest(
    ActionType.SetBlacklistAgesRequest,
    SetBlacklistAgesRequestAaga,
    telling(setBlacklistAgesFailed),
  );
}
