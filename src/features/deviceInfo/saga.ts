import { call, fork, put, select } from 'typed-redux-saga';

import { credentialsSelector } from '@/features/login/selectors';
import { guarded, onLatest } from '@/workflow/watch';

import {
  ActionType,
  saveVersionInfoFailed,
  saveVersionInfoRequested,
  saveVersionInfoSucceeded,
} from './actions';
import { parseDeviceInfoSuccessResponse, postVersionInfo } from './api';

export function* SaveVersionInfoRequestSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const response = yield* call(postVersionInfo, member.token, member.country);
  yield* put(parseDeviceInfoSuccessResponse(response) ? saveVersionInfoSucceeded() : saveVersionInfoFailed());
}

const options = { failed: saveVersionInfoFailed };

export function* DeviceInfoSaga() {
  yield* fork(guarded, SaveVersionInfoRequestSaga, saveVersionInfoRequested(), options);
  yield* onLatest(ActionType.SaveVersionInfoRequest, SaveVersionInfoRequestSaga, options);
}
