/*
 * Sends each agreement to the service when asked, notes the success and then has the foreground
 * validation run again.
 */
import { call, put } from 'typed-redux-saga';

import { told } from '@/features/errorInterceptor/tellFailure';
import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  agreePrivacyPolicyFailed,
  agreePrivacyPolicySucceeded,
  agreeTermsOfServiceFailed,
  agreeTermsOfServiceSucceeded,
} from './actions';
import {
  parseAgreePrivacyPolicyResponse,
  parseAgreeTermsOfServiceResponse,
  patchPrivacyPolicy,
  patchTermsOfService,
} from './api';

export function* AgreePrivacyPolicyRequestSaga() {
  parseAgreePrivacyPolicyResponse(yield* call(patchPrivacyPolicy));
  // Comes before the new validation is asked for: the reducer can then take the success back if
  // the reply still demands the policy. It comes after the parsing, so a reply that throws there
  // counts as no success.
  yield* put(agreePrivacyPolicySucceeded());
  yield* put(foregroundValidateRequested());
}

export function* AgreeTermsOfServiceRequestSaga() {
  parseAgreeTermsOfServiceResponse(yield* call(patchTermsOfService));
  yield* put(agreeTermsOfServiceSucceeded());
  yield* put(foregroundValidateRequested());
}

/**
 * Watches the requests of both agreements, in spite of its name, each with its own failure action.
 */
export function* PrivacyPolicyAgreementSaga() {
  yield* onLatest(ActionType.AgreePrivacyPolicyRequest, AgreePrivacyPolicyRequestSaga, {
    failed: told(agreePrivacyPolicyFailed),
  });
  yield* onLatest(ActionType.AgreeTermsOfServiceRequest, AgreeTermsOfServiceRequestSaga, {
    failed: told(agreeTermsOfServiceFailed),
  });
}
