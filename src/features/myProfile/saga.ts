import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { busyText, tellFailure } from '@/features/errorInterceptor/tellFailure';
import { advance } from '@/features/profileRegistration/advance';
import { parseSuccessResponse } from '@/features/profileRegistration/api';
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
  parseSuccessResponse(yield* call(postMyProfile, updateMyProfileParams));
  yield* put(updateMyProfileSucceeded());
  yield* advance();
}

export function* MyProfileFlowSaga(action: Save) {
  yield* UpdateMyProfileRequestedSaga(action);
}

export function* MyProfileSage() {
  yield* onLatest(ActionType.UpdateMyProfileRequest, MyProfileFlowSaga, {
    failed: (error) => {
      tellFailure(error, busyText);
      return updateMyProfileFailed(refusalOf(error));
    },
  });
}
