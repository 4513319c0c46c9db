import type { AxiosResponse } from 'axios';
import type { UnknownAction } from 'redux';
import { call, put, select } from 'typed-redux-saga';

import type { Country } from '@/api/servers';
import { foregroundValidateRequested } from '@/features/foregroundValidation/actions';
import { credentialsSelector } from '@/features/login/selectors';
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

type Patch = (token: string, country: Country) => Promise<AxiosResponse<unknown>>;

function* agree(
  patch: Patch,
  isAgreed: (response: AxiosResponse<unknown>) => boolean,
  succeeded: () => UnknownAction,
  failed: () => UnknownAction,
) {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const response = yield* call(patch, member.token, member.country);
  if (isAgreed(response)) {
    yield* put(succeeded());
    yield* put(foregroundValidateRequested());
  } else {
    yield* put(failed());
  }
}

export function* AgreePrivacyPolicyRequestSaga() {
  yield* agree(
    patchPrivacyPolicy,
    parseAgreePrivacyPolicyResponse,
    agreePrivacyPolicySucceeded,
    agreePrivacyPolicyFailed,
  );
}

export function* AgreeTermsOfServiceRequestSaga() {
  yield* agree(
    patchTermsOfService,
    parseAgreeTermsOfServiceResponse,
    agreeTermsOfServiceSucceeded,
    agreeTermsOfServiceFailed,
  );
}

export function* PrivacyPolicyAgreementSaga() {
  yield* onLatest(ActionType.AgreePrivacyPolicyRequest, AgreePrivacyPolicyRequestSaga, {
    failed: agreePrivacyPolicyFailed,
  });
  yield* onLatest(ActionType.AgreeTermsOfServiceRequest, AgreeTermsOfServiceRequestSaga, {
    failed: agreeTermsOfServiceFailed,
  });
}
