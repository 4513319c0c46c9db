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
import { getStatus, parseResponse, postDocument } from './api';

const askForStatus = async () => parseResponse(await getStatus());

export function* StatusRequestedSaga() {
  // An answer from before it would ask for the documents once more.
  yield* put(
    statusRequestSucceeded(yield* upToDate(ActionType.UploadIncomeCertificationSucceeded, askForStatus)),
  );
}

export function* RequestSaga() {
  yield* onLatest(ActionType.IncomeCertificationStatusRequested, StatusRequestedSaga, {
    failed: statusRequestFailed,
  });
}

export function* UploadRequestedSaga(action: ReturnType<typeof uploadRequested>) {
  const { base64, successCallback } = action;
  yield* deliver(() => postDocument(base64), askForStatus);
  yield* put(uploadSucceeded());
  successCallback?.();
}

export function* UploadSaga() {
  // A second tap doesn't send the document again.
  yield* onFirst(ActionType.UploadIncomeCertificationRequested, UploadRequestedSaga, {
    failed: told(uploadFailed),
  });
}
