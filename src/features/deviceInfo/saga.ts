import { call, fork, put } from 'typed-redux-saga';

import { guarded, onLatest } from '@/workflow/watch';

import {
  ActionType,
  saveVersionInfoFailed,
  saveVersionInfoRequested,
  saveVersionInfoSucceeded,
} from './actions';
import { parseDeviceInfoSuccessResponse, postVersionInfo } from './api';

export function* SaveVersionInfoRequestSaga() {
  parseDeviceInfoSuccessResponse(yield* call(postVersionInfo));
  yield* put(saveVersionInfoSucceeded());
}

const options = { failed: saveVersionInfoFailed };

export function* DeviceInfoSaga() {
  yield* fork(guarded, SaveVersionInfoRequestSaga, saveVersionInfoRequested(), options);
  yield* onLatest(ActionType.SaveVersionInfoRequest, SaveVersionInfoRequestSaga, options);
}
