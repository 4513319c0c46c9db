import { call, put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { told } from '@/features/errorInterceptor/tellFailure';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { showAlert } from '@/platform/alert/alert';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  changePrivateModeSettingFailed,
  changePrivateModeSettingSucceeded,
  type changePrivateModeSettingRequested,
} from './actions';
import { parseSuccessResponse, postPrivateMode } from './api';

export function* ChangePrivateModeSettingRequestedSaga({
  isEnabled,
}: ReturnType<typeof changePrivateModeSettingRequested>) {
  try {
    const { message } = parseSuccessResponse(yield* call(postPrivateMode, isEnabled));
    yield* put(changePrivateModeSettingSucceeded());
    yield* put(fetchMyProfileRequested(true));
    showAlert(message);
  } catch (error) {
    // The change may have been made all the same: the profile tells.
    if (isUnclear(error)) yield* put(fetchMyProfileRequested(true));
    throw error;
  }
}

export function* ChangePrivateModeSettingSaga() {
  yield* onLatest(ActionType.ChangePrivateModeSettingRequest, ChangePrivateModeSettingRequestedSaga, {
    failed: told(changePrivateModeSettingFailed),
  });
}
