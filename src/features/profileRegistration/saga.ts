import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { busyText, tellFailure } from '@/features/errorInterceptor/tellFailure';
import { ActionType as StoreActionType } from '@/workflow/resetStore';
import { upToDate } from '@/workflow/upToDate';
import { onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchBodyShapeMasterFailed,
  fetchBodyShapeMasterSuccess,
  fetchInitializeProfileStepFailed,
  fetchInitializeProfileStepSuccess,
  goToNextStep,
  updateInitializeProfileStepFailed,
  updateInitializeProfileStepSuccess,
  uploadProfilePictureFailed,
  type uploadProfilePictureRequested,
} from './actions';
import {
  fetchBodyShapeMasterSagaApi,
  fetchInitializeProfileStepApi,
  parseBodyShapes,
  parseInitializeProfileStep,
  updateInitializeProfileStepApi,
} from './api';
import { advance } from './advance';
import { completeRegistration } from './completion';
import { forgetUpload, uploadPicture } from './pictureUpload';
import {
  hasMissedBeginningSelector,
  inProgressSelector,
  pendingStepSelector,
  stepSelector,
} from './selectors';
import { Step } from './steps';

export function* UploadProfilePictureRequestedSaga(action: ReturnType<typeof uploadProfilePictureRequested>) {
  yield* uploadPicture(action);
  yield* advance();
}

export function* ProfileRegistrationFlowSaga(action: ReturnType<typeof uploadProfilePictureRequested>) {
  yield* UploadProfilePictureRequestedSaga(action);
}

export function* FetchInitializeProfileStepSaga() {
  const pending = yield* select(pendingStepSelector);
  const reply = parseInitializeProfileStep(
    yield* upToDate(ActionType.UpdateInitializeProfileStepSuccess, fetchInitializeProfileStepApi),
  );
  yield* put(fetchInitializeProfileStepSuccess(reply.payload));
  // The service never heard of a step that the member had reached when the connection broke.
  const isBehind = pending !== undefined && pending > ((yield* select(stepSelector)) ?? 0);
  if (isBehind && pending === (yield* select(pendingStepSelector)) && (yield* select(inProgressSelector))) {
    yield* put(goToNextStep(pending));
  } else if (yield* select(hasMissedBeginningSelector)) {
    yield* put(goToNextStep(Step.PointPresent, true));
  }
}

export function* UpdateInitializeProfileStepSaga({ step }: ReturnType<typeof goToNextStep>) {
  const reply = parseInitializeProfileStep(yield* call(updateInitializeProfileStepApi, step));
  forgetUpload();
  const wasInProgress = yield* select(inProgressSelector);
  yield* put(updateInitializeProfileStepSuccess(reply.payload));
  if (wasInProgress && reply.payload.profileInitialized) yield* completeRegistration();
}

export function* FetchBodyShapeMasterSaga() {
  const reply = yield* call(fetchBodyShapeMasterSagaApi);
  yield* put(fetchBodyShapeMasterSuccess(parseBodyShapes(reply)));
}

/** A picture that wasn't sent to the end is no business of the phone's next member. */
function* forgetMember() {
  yield* call(forgetUpload);
}

export function* ProfileRegistrationSaga() {
  yield* onEvery(StoreActionType.ResetStore, forgetMember, { outlivesLogin: true });
  yield* onFirst(ActionType.UploadProfilePictureRequest, ProfileRegistrationFlowSaga, {
    failed: (error) => {
      tellFailure(error, busyText);
      return uploadProfilePictureFailed(refusalOf(error));
    },
  });
  yield* onLatest(ActionType.InitializeProfileStepRequest, FetchInitializeProfileStepSaga, {
    failed: fetchInitializeProfileStepFailed,
  });
  yield* onLatest(ActionType.UpdateInitializeProfileStepRequest, UpdateInitializeProfileStepSaga, {
    failed: (error) => {
      tellFailure(error, busyText);
      return updateInitializeProfileStepFailed();
    },
  });
  yield* onLatest(ActionType.FetchBodyShapeMasterRequest, FetchBodyShapeMasterSaga, {
    failed: fetchBodyShapeMasterFailed,
  });
}
