import { call, put } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { dispatch } from '@/store/instance';
import { onFirst } from '@/workflow/watch';

import {
  acceptFriendInvitationFailed,
  acceptFriendInvitationSucceeded,
  ActionType,
  hideFriendInvitation,
  type acceptFriendInvitationRequested,
} from './actions';
import { parseSuccessResponse, postInvitationCode } from './api';

export const dispatchHideFriendInvitation = () => void dispatch(hideFriendInvitation());

export function* AcceptFriendInvitationRequestedSaga({
  invitationCode,
}: ReturnType<typeof acceptFriendInvitationRequested>) {
  // Nothing tells afterwards whether a code was taken.
  const accepted = yield* makeSure(
    function* () {
      return parseSuccessResponse(yield* call(postInvitationCode, invitationCode));
    },
    undefined,
    {},
  );
  yield* put(acceptFriendInvitationSucceeded());
  // The friend's present may change what the member has.
  yield* put(foregroundValidateRequested());
  showAlert(accepted.message, undefined, [{ text: t('common.OK'), onPress: dispatchHideFriendInvitation }], {
    cancelable: false,
  });
}

export function* FriendInvitationFlowSaga(action: ReturnType<typeof acceptFriendInvitationRequested>) {
  yield* AcceptFriendInvitationRequestedSaga(action);
}

export function* FriendInvitationSaga() {
  // The first request uses up the code, so a second one could only be refused.
  yield* onFirst(ActionType.AcceptFriendInvitationRequest, FriendInvitationFlowSaga, {
    failed: told(acceptFriendInvitationFailed),
  });
}
