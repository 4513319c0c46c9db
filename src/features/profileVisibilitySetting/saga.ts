import { call, put } from 'typed-redux-saga';

import { tellFailure } from '@/features/errorInterceptor/tellFailure';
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

export function* FetchBlacklistAgesRequestAaga() {
  yield* put(fetchBlacklistAgesSucceeded(parseFetchBlacklistAgesResponse(yield* call(getBlacklistAges))));
}

export function* SetBlacklistAgesRequestAaga({ ages }: ReturnType<typeof setBlacklistAgesRequest>) {
  parseSetBlacklistAgesResponse(yield* call(postBlacklistAges, ages));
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
