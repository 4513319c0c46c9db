import dayjs from 'dayjs';
import { call, put } from 'typed-redux-saga';

import { isUnclear, refusalOf } from '@/api/envelope';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { fetchMyProfileRequested as fetchShownProfile } from '@/features/mainUserProfile/actions';
import { onEvery, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchMyProfileRequested,
  fetchMyProfileSuccess,
  requestFailed,
  updateProfileSuccess,
  type updateBirthday,
  type uploadProfileImage,
} from './actions';
import { getProfile, parseMyProfileResponse, parseSuccessResponse, postBirthday, postPicture } from './api';

export function* FetchMyProfileRequestedSaga() {
  yield* put(fetchMyProfileSuccess(parseMyProfileResponse(yield* call(getProfile))));
  yield* put(fetchShownProfile());
}

export function* UpdateBirthdaySaga({ date }: ReturnType<typeof updateBirthday>) {
  parseSuccessResponse(yield* call(postBirthday, dayjs(date).format('YYYY-MM-DD')));
  yield* put(updateProfileSuccess());
  yield* put(fetchMyProfileRequested());
}

export function* UploadProfileImageSaga({
  base64,
  targetSortOrder,
  isRaw,
  successCallback,
}: ReturnType<typeof uploadProfileImage>) {
  parseSuccessResponse(yield* call(postPicture, base64, targetSortOrder, isRaw));
  yield* put(fetchMyProfileRequested());
  successCallback?.();
}

const failed = (error: unknown) => {
  tellFailure(error);
  // The change may have been made all the same: then the profile shows it.
  return isUnclear(error) ? fetchMyProfileRequested() : requestFailed(refusalOf(error));
};

export function* EditProfileSaga() {
  yield* onLatest(ActionType.FetchMyProfileRequested, FetchMyProfileRequestedSaga, {
    failed: (error) => requestFailed(refusalOf(error)),
  });
  yield* onEvery(ActionType.UpdateBirthday, UpdateBirthdaySaga, { failed });
  yield* onEvery(ActionType.UploadProfileImage, UploadProfileImageSaga, { failed });
}
