import { put, select } from 'typed-redux-saga';

import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { updatePhoneNumber } from '@/features/login/actions';
import { credentialsSelector } from '@/features/login/selectors';
import { verifySMSCode } from '@/features/register/api';
import { answerTo } from '@/workflow/answerTo';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  authenticationCodeFailureAction,
  authenticationCodeSuccessAction,
  updatePhoneNumberFailureAction,
  updatePhoneNumberSuccessAction,
  type authenticationCodeRequestAction,
  type updatePhoneNumberRequestAction,
} from './actions';
import { parseUpdatePhoneNumberResponse, postPhoneNumber } from './api';
import {
  authenticateMobilePhoneSelector,
  authenticationRequestingSelector,
  requestingSelector,
} from './selectors';

export function* UpdatePhoneNumberRequestSaga({
  phoneNumber,
}: ReturnType<typeof updatePhoneNumberRequestAction>) {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const reply = yield* answerTo(() => postPhoneNumber(member.token, phoneNumber, member.country));
  // A member who has gone back meanwhile begins afresh: a late success would open the code's screen there.
  if (!(yield* select(requestingSelector))) return;
  if (parseUpdatePhoneNumberResponse(reply)) {
    yield* put(updatePhoneNumberSuccessAction());
  } else {
    tellFailure(reply);
    yield* put(updatePhoneNumberFailureAction());
  }
}

export function* AuthenticationRequestSaga({
  authenticationCode,
}: ReturnType<typeof authenticationCodeRequestAction>) {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  // The number that the code was sent to, whatever the member does until the answer.
  const phoneNumber = yield* select(authenticateMobilePhoneSelector);
  const reply = yield* answerTo(() => verifySMSCode(member.token, authenticationCode, member.country));
  if (!parseUpdatePhoneNumberResponse(reply)) {
    tellFailure(reply);
    yield* put(authenticationCodeFailureAction());
    return;
  }
  if (phoneNumber) yield* put(updatePhoneNumber(phoneNumber));
  if (yield* select(authenticationRequestingSelector)) yield* put(authenticationCodeSuccessAction());
}

export function* ChangePhoneNumberSaga() {
  yield* onLatest(ActionType.UpdatePhoneNumberRequest, UpdatePhoneNumberRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return updatePhoneNumberFailureAction();
    },
  });
  yield* onLatest(ActionType.AuthenticationRequest, AuthenticationRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return authenticationCodeFailureAction();
    },
  });
}
