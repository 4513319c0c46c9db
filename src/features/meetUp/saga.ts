import { call, put, select } from 'typed-redux-saga';

import { wire } from '@/api/profileRecords';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { credentialsSelector } from '@/features/login/selectors';
import { getAllPrefectures, parsePrefecturesResponse } from '@/features/register/api';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchInstantDateBaseInfoFailed,
  fetchInstantDateBaseInfoSucceeded,
  fetchInstantDateSettingFailed,
  fetchInstantDateSettingSucceeded,
  setInstantDatePrefectures,
  updateInstantDateSettingFailed,
  updateInstantDateSettingSucceeded,
  type fetchInstantDateBaseInfoRequested,
  type updateInstantDateSettingRequested,
} from './actions';
import {
  getInstantDateBaseInfo,
  getInstantDateSetting,
  parseInstantDateBaseInfoResponse,
  parseInstantDateSettingResponse,
  patchInstantDateSetting,
} from './api';

export function* FetchInstantDateBaseInfoRequestedSaga({
  prefectureId,
}: ReturnType<typeof fetchInstantDateBaseInfoRequested>) {
  const login = yield* select(credentialsSelector);
  if (!login) return;
  const reply = yield* call(getInstantDateBaseInfo, login.token, login.country, prefectureId);
  yield* put(fetchInstantDateBaseInfoSucceeded(parseInstantDateBaseInfoResponse(reply)));
}

export function* FetchInstantDateSettingRequestedSaga() {
  const login = yield* select(credentialsSelector);
  if (!login) return;
  const reply = yield* call(getInstantDateSetting, login.token, login.country);
  yield* put(fetchInstantDateSettingSucceeded(parseInstantDateSettingResponse(reply)));
}

export function* UpdateInstantDateSettingRequestedSaga({
  type: _,
  ...setting
}: ReturnType<typeof updateInstantDateSettingRequested>) {
  const login = yield* select(credentialsSelector);
  if (!login) return;
  try {
    const reply = yield* call(patchInstantDateSetting, login.token, login.country, setting);
    if (wire(reply.data).result === true) {
      yield* put(updateInstantDateSettingSucceeded(setting));
      return;
    }
    yield* put(updateInstantDateSettingFailed(true));
    tellFailure(reply);
  } catch (error) {
    yield* put(updateInstantDateSettingFailed(error));
    tellFailure(error);
  }
}

export function* FetchInstantDatePrefecturesSaga() {
  const login = yield* select(credentialsSelector);
  const reply = parsePrefecturesResponse(yield* call(getAllPrefectures, login?.country));
  if (reply) yield* put(setInstantDatePrefectures(reply.contents));
}

export function* MeetUpSaga() {
  yield* onLatest(ActionType.FetchInstantDateBaseInfoRequested, FetchInstantDateBaseInfoRequestedSaga, {
    failed: fetchInstantDateBaseInfoFailed,
  });
  yield* onLatest(ActionType.FetchInstantDateSettingRequested, FetchInstantDateSettingRequestedSaga, {
    failed: fetchInstantDateSettingFailed,
  });
  yield* onLatest(ActionType.UpdateInstantDateSettingRequested, UpdateInstantDateSettingRequestedSaga);
  yield* onLatest(ActionType.FetchInstantDatePrefectures, FetchInstantDatePrefecturesSaga);
}
