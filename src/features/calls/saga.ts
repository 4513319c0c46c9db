import { call, delay, put, select } from 'typed-redux-saga';

import { isRefusal, refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { ErrorCode } from '@/api/servers';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure, told } from '@/features/errorInterceptor/tellFailure';
import { fetchMyProfileRequested, updateCallAllow } from '@/features/mainUserProfile/actions';
import { lookAtMyProfile } from '@/features/mainUserProfile/askForMyProfile';
import { parseFetchMessagesResponse } from '@/features/messages/api';
import { fetchProfileSucceeded } from '@/features/profileDetail/actions';
import { getProfile, parseProfileResponse } from '@/features/profileDetail/api';
import { profileSelector } from '@/features/profileDetail/selectors';
import { t } from '@/localization/translate';
import { currentRouteName } from '@/routes/navigationRef';
import { getState } from '@/store/instance';
import { onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  answerFailed,
  answerSucceeded,
  baseInfoFailed,
  baseInfoSucceeded,
  callableUserFailed,
  callConfirmForList,
  callFailed,
  callSucceeded,
  fetchCallableUsersFailed,
  fetchCallableUsersSucceeded,
  incomingCallSet,
  payFailed,
  paySucceeded,
  updateCallAllowFailed,
  updateCallAllowSucceeded,
  type answerRequest,
  type callableUserChosen,
  type callRequest,
  type endOfCallRequest,
  type payRequest,
  type updateCallAllowRequest,
} from './actions';
import {
  getBaseInfo,
  getCallableUsers,
  parseBaseInfoResponse,
  parseCallAllowResponse,
  parseCallsResponse,
  parsePayResponse,
  postAnswer,
  postCall,
  postCallAllow,
  postEnd,
  postPay,
} from './api';
import type { CallAllow, EndOfCallReason } from './records';
import { callableUsersSelector, isWaitingForPricesSelector } from './selectors';
import { EndOfCallSaga } from './endOfCall';
import { CallSession } from './session';

/** Longer than the service lets anybody ring: who gave up may have done so while this member's socket was away. */
const ringMs = 60_000;

/** Only a lack of coins is told as one: a payment that meets the end of its call is refused, too. */
function whyUnpaid(error: unknown): EndOfCallReason {
  if (refusalOf(error)?.errorCode === ErrorCode.LackPoint) return 'unpaid';
  return isRefusal(error) ? 'refused' : 'lost';
}

export function* BaseInfoRequestSaga() {
  yield* put(baseInfoSucceeded(parseBaseInfoResponse(yield* call(getBaseInfo))));
}

/** What the question before a call tells: the prices, and the coins, which the member may have bought just now. */
function* CallConfirmSaga() {
  yield* put(fetchMyProfileRequested(true));
  yield* BaseInfoRequestSaga();
}

function* CallableUserChosenSaga({ payload: { match } }: ReturnType<typeof callableUserChosen>) {
  const place = currentRouteName();
  const userId = match.profile.user_id;
  // Of who was only changed, such as blocked, there is no more than that.
  if (!(yield* select(profileSelector(userId)))?.userId) {
    const reply = yield* call(getProfile, { userId, isBulletinBoards: false });
    yield* put(fetchProfileSucceeded(parseProfileResponse(reply)));
  }
  // Nobody is asked about a call over another screen.
  yield* put(currentRouteName() === place ? callConfirmForList(match) : callableUserFailed());
}

export function* CallRequestSaga({ payload }: ReturnType<typeof callRequest>) {
  const reply = yield* call(postCall, payload.callType, payload.targetUserId);
  yield* put(callSucceeded(parseCallsResponse(reply)));
}

export function* AnswerRequestSaga({ payload: { uniqueKey } }: ReturnType<typeof answerRequest>) {
  yield* put(answerSucceeded(parseCallsResponse(yield* call(postAnswer, uniqueKey))));
}

export function* IncomingCallSaga({ payload: { incomingCall } }: ReturnType<typeof incomingCallSet>) {
  if (!incomingCall.enabled) return;
  yield* delay(ringMs);
  yield* put(incomingCallSet({ ...incomingCall, enabled: false }));
}

export function* EndOfCallRequestSaga({ payload: { uniqueKey } }: ReturnType<typeof endOfCallRequest>) {
  requireSuccess(yield* call(postEnd, uniqueKey));
}

export function* PayRequestSaga({ payload: { uniqueKey } }: ReturnType<typeof payRequest>) {
  yield* put(paySucceeded(uniqueKey, parsePayResponse(yield* call(postPay, uniqueKey))));
}

export function* UpdateCallAllowRequestSaga({ payload }: ReturnType<typeof updateCallAllowRequest>) {
  const allowed = yield* makeSure<CallAllow>(
    function* () {
      return parseCallAllowResponse(yield* call(postCallAllow, payload));
    },
    function* () {
      const { voiceCallAllow = false, videoCallAllow = false } = (yield* lookAtMyProfile()) ?? {};
      const held = { voiceCallAllow, videoCallAllow };
      const wanted = { ...held, ...payload };
      const isHeld = wanted.voiceCallAllow === voiceCallAllow && wanted.videoCallAllow === videoCallAllow;
      return isHeld ? held : undefined;
    },
    { where: t('unsure.where.Setting') },
  );
  yield* put(updateCallAllow(allowed));
  yield* put(updateCallAllowSucceeded(allowed));
}

export function* CallableUsersRequestSaga() {
  const { pageNumber } = yield* select(callableUsersSelector);
  const reply = yield* call(getCallableUsers, pageNumber);
  yield* put(fetchCallableUsersSucceeded(parseFetchMessagesResponse(reply)));
}

export function* CallsSaga() {
  // While a call rings they are asked for again and again: on a slow line, none would ever arrive if each took the place of
  // the one before.
  yield* onEvery(ActionType.BaseInfoRequest, BaseInfoRequestSaga);
  yield* onLatest([ActionType.CallConfirm, ActionType.CallConfirmForList], CallConfirmSaga, {
    failed: (error) => {
      if (isWaitingForPricesSelector(getState())) tellFailure(error);
      return baseInfoFailed();
    },
  });
  yield* onLatest(ActionType.CallableUserChosen, CallableUserChosenSaga, {
    failed: told(callableUserFailed),
  });
  // A call is never placed twice, and none of these ends another.
  yield* onFirst(ActionType.CallRequest, CallRequestSaga, {
    failed: told(callFailed),
  });
  yield* onFirst(ActionType.AnswerRequest, AnswerRequestSaga, {
    failed: (error, { payload }) => {
      tellFailure(error);
      return answerFailed(payload.uniqueKey, isRefusal(error));
    },
  });
  yield* onLatest(ActionType.IncomingCall, IncomingCallSaga, {
    key: ({ payload }) => payload.incomingCall.uniqueKey,
  });
  yield* onFirst(ActionType.EndOfCallRequest, EndOfCallRequestSaga, {
    key: ({ payload }) => payload.uniqueKey,
  });
  yield* onLatest([ActionType.CallSucceeded, ActionType.AnswerSucceeded], CallSession);
  yield* onEvery(ActionType.PayRequest, PayRequestSaga, {
    failed: (error, { payload }) => payFailed(payload.uniqueKey, whyUnpaid(error)),
  });
  yield* onEvery(ActionType.EndOfCallSet, EndOfCallSaga);
  yield* onLatest(
    [ActionType.FetchCallableUsersRequest, ActionType.RefreshCallableUsersRequest],
    CallableUsersRequestSaga,
    { failed: fetchCallableUsersFailed },
  );
  yield* onLatest(ActionType.UpdateCallAllowRequest, UpdateCallAllowRequestSaga, {
    failed: told(updateCallAllowFailed),
  });
}
