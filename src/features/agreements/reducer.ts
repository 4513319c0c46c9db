/*
 * Keeps how far the member's two agreements have come, and whether they are shown. Each agreement
 * has three flags of its own, moved by its request, failure and success. The reply of the
 * foreground validation has a say too: it can take back a success, but never grants one.
 */
import type { UnknownAction } from 'redux';

import {
  ActionType as ValidationActionType,
  type foregroundValidateSucceeded,
} from '@/features/foregroundValidation/actions';

import { ActionType, type AgreementsAction } from './actions';

export interface AgreementsState {
  privacyPolicyRequesting: boolean;
  privacyPolicyFailed: boolean;
  /**
   * Holds until a later request fails or a validation demands the policy again.
   */
  privacyPolicySucceeded: boolean;
  termsOfServiceRequesting: boolean;
  termsOfServiceFailed: boolean;
  termsOfServiceSucceeded: boolean;
  /**
   * Changed by its own action only: neither a success nor a validation hides the agreements.
   */
  agreementsVisible: boolean;
}

const initialState: AgreementsState = {
  privacyPolicyRequesting: false,
  privacyPolicyFailed: false,
  privacyPolicySucceeded: false,
  termsOfServiceRequesting: false,
  termsOfServiceFailed: false,
  termsOfServiceSucceeded: false,
  agreementsVisible: false,
};

export function agreementsReducer(state = initialState, unknown: UnknownAction): AgreementsState {
  // The cast only names the actions handled here; others reach `default`, which gives back the
  // same object.
  const action = unknown as AgreementsAction | ReturnType<typeof foregroundValidateSucceeded>;
  switch (action.type) {
    // What became of an earlier request stays in the flags until this one is answered.
    case ActionType.AgreePrivacyPolicyRequest:
      return { ...state, privacyPolicyRequesting: true };
    case ActionType.AgreePrivacyPolicyFailure:
      return {
        ...state,
        privacyPolicyRequesting: false,
        privacyPolicyFailed: true,
        privacyPolicySucceeded: false,
      };
    case ActionType.AgreePrivacyPolicySuccess:
      return {
        ...state,
        privacyPolicyRequesting: false,
        privacyPolicyFailed: false,
        privacyPolicySucceeded: true,
      };
    case ActionType.AgreeTermsOfServiceRequest:
      return { ...state, termsOfServiceRequesting: true };
    case ActionType.AgreeTermsOfServiceFailure:
      return {
        ...state,
        termsOfServiceRequesting: false,
        termsOfServiceFailed: true,
        termsOfServiceSucceeded: false,
      };
    case ActionType.AgreeTermsOfServiceSuccess:
      return {
        ...state,
        termsOfServiceRequesting: false,
        termsOfServiceFailed: false,
        termsOfServiceSucceeded: true,
      };
    case ActionType.ChangeAgreementsModalVisible:
      return { ...state, agreementsVisible: action.visible };
    // A success of true stays true while the reply demands nothing (true && !false), and turns
    // false when it does (true && !true). Each agreement is weighed by its own demand, and a false
    // one stays false.
    case ValidationActionType.ForegroundValidateSuccess:
      // What is demanded after this reply is a new demand: an earlier success no longer answers it.
      return {
        ...state,
        privacyPolicySucceeded: state.privacyPolicySucceeded && !action.payload.isForcePrivacyPolicy,
        termsOfServiceSucceeded: state.termsOfServiceSucceeded && !action.payload.isForceTermsOfService,
      };
    default:
      return state;
  }
}
