import { call, put } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { lookAtMyProfile } from '@/features/mainUserProfile/askForMyProfile';
import { t } from '@/localization/translate';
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
  const message = yield* makeSure(
    function* () {
      return parseSuccessResponse(yield* call(postPrivateMode, isEnabled)).message;
    },
    function* () {
      return (yield* lookAtMyProfile())?.isPrivate === isEnabled ? '' : undefined;
    },
    { where: t('unsure.where.Setting') },
  );
  yield* put(changePrivateModeSettingSucceeded());
  yield* put(fetchMyProfileRequested(true));
  // The switch says as much as the service's lost words.
  if (message) showAlert(message);
}

export function* ChangePrivateModeSettingSaga() {
  yield* onLatest(ActionType.ChangePrivateModeSettingRequest, ChangePrivateModeSettingRequestedSaga, {
    failed: told(changePrivateModeSettingFailed),
  });
}
