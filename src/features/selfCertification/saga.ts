import { put } from 'typed-redux-saga';

import { deliver } from '@/features/certification/deliver';
import { told } from '@/features/errorInterceptor/tellFailure';
import { upToDate } from '@/workflow/upToDate';
import { onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  statusRequestFailed,
  statusRequestSucceeded,
  uploadFailed,
  uploadSucceeded,
  type uploadRequested,
} from './actions';
import { getStatus, parseStatusResponse, postInformation } from './api';

const askForStatus = async () => parseStatusResponse(await getStatus());

export function* StatusRequestedSaga() {
  // An answer from before it would ask for the documents once more.
  yield* put(statusRequestSucceeded(yield* upToDate(ActionType.UploadSucceeded, askForStatus)));
}

export function* UploadRequestedSaga({ information, successCallback }: ReturnType<typeof uploadRequested>) {
  yield* deliver(() => postInformation(information), askForStatus);
  yield* put(uploadSucceeded());
  successCallback?.();
}

export function* RequestSaga() {
  yield* onLatest(ActionType.SelfCertificationStatusRequested, StatusRequestedSaga, {
    failed: statusRequestFailed,
  });
  // A second tap doesn't send the documents again.
  yield* onFirst(ActionType.UploadRequested, UploadRequestedSaga, {
    failed: told(uploadFailed),
  });
}
