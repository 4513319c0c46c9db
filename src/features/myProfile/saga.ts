import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { credentialsSelector } from '@/features/login/selectors';
import { parseSuccessResponse } from '@/features/profileRegistration/api';
import { tellRefusal, tellSilence } from '@/features/profileRegistration/failures';
import { advance } from '@/features/profileRegistration/saga';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  updateMyProfileFailed,
  updateMyProfileSucceeded,
  type updateMyProfileRequested,
} from './actions';
import { postMyProfile } from './api';

type Save = ReturnType<typeof updateMyProfileRequested>;

export function* UpdateMyProfileRequestedSaga({ updateMyProfileParams }: Save) {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const response = yield* call(postMyProfile, member.token, member.country, updateMyProfileParams);
  if (!parseSuccessResponse(response)) {
    yield* put(updateMyProfileFailed());
    tellRefusal(response.data);
    return;
  }
  yield* put(updateMyProfileSucceeded());
  yield* advance();
}

export function* MyProfileFlowSaga(action: Save) {
  yield* UpdateMyProfileRequestedSaga(action);
}

export function* MyProfileSage() {
  yield* onLatest(ActionType.UpdateMyProfileRequest, MyProfileFlowSaga, {
    failed: (error) => {
      tellSilence(error);
      return updateMyProfileFailed(refusalOf(error));
    },
  });
}
