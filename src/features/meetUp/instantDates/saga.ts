import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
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
  const reply = yield* call(getInstantDateBaseInfo, prefectureId);
  yield* put(fetchInstantDateBaseInfoSucceeded(parseInstantDateBaseInfoResponse(reply)));
}

export function* FetchInstantDateSettingRequestedSaga() {
  const reply = yield* call(getInstantDateSetting);
  yield* put(fetchInstantDateSettingSucceeded(parseInstantDateSettingResponse(reply)));
}

export function* UpdateInstantDateSettingRequestedSaga({
  type: _,
  ...setting
}: ReturnType<typeof updateInstantDateSettingRequested>) {
  requireSuccess(yield* call(patchInstantDateSetting, setting));
  yield* put(updateInstantDateSettingSucceeded(setting));
}

export function* FetchInstantDatePrefecturesSaga() {
  const reply = parsePrefecturesResponse(yield* call(getAllPrefectures));
  yield* put(setInstantDatePrefectures(reply.contents));
}

export function* InstantDatesSaga() {
  yield* onLatest(ActionType.FetchInstantDateBaseInfoRequested, FetchInstantDateBaseInfoRequestedSaga, {
    failed: fetchInstantDateBaseInfoFailed,
  });
  yield* onLatest(ActionType.FetchInstantDateSettingRequested, FetchInstantDateSettingRequestedSaga, {
    failed: fetchInstantDateSettingFailed,
  });
  yield* onLatest(ActionType.UpdateInstantDateSettingRequested, UpdateInstantDateSettingRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return updateInstantDateSettingFailed(error);
    },
  });
  yield* onLatest(ActionType.FetchInstantDatePrefectures, FetchInstantDatePrefecturesSaga);
}
