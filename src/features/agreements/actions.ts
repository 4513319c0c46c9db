/*
 * Names the steps of agreeing to the privacy policy and to the terms of service, and the switch
 * for showing the agreements. Each of the two has its own request, failure and success, so that
 * one can fail while the other goes through.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  AgreePrivacyPolicyRequest: 'AgreePrivacyPolicyRequest',
  AgreePrivacyPolicyFailure: 'AgreePrivacyPolicyFailure',
  AgreePrivacyPolicySuccess: 'AgreePrivacyPolicySuccess',
  AgreeTermsOfServiceRequest: 'AgreeTermsOfServiceRequest',
  AgreeTermsOfServiceFailure: 'AgreeTermsOfServiceFailure',
  AgreeTermsOfServiceSuccess: 'AgreeTermsOfServiceSuccess',
  ChangeAgreementsModalVisible: 'ChangeAgreementsModalVisible',
} as const;

export const agreePrivacyPolicyRequested = () => ({ type: ActionType.AgreePrivacyPolicyRequest });
export const agreePrivacyPolicyFailed = () => ({ type: ActionType.AgreePrivacyPolicyFailure });
export const agreePrivacyPolicySucceeded = () => ({ type: ActionType.AgreePrivacyPolicySuccess });
export const agreeTermsOfServiceRequested = () => ({ type: ActionType.AgreeTermsOfServiceRequest });
export const agreeTermsOfServiceFailed = () => ({ type: ActionType.AgreeTermsOfServiceFailure });
export const agreeTermsOfServiceSucceeded = () => ({ type: ActionType.AgreeTermsOfServiceSuccess });
/**
 * Sets nothing but the visibility; what was agreed to stays as it was.
 */
export const changeAgreementsModalVisible = (visible: boolean) => ({
  type: ActionType.ChangeAgreementsModalVisible,
  visible,
});

/**
 * Taken from this module's own exports, not from a list kept by hand.
 */
export type AgreementsAction = ActionsOf<typeof import('./actions')>;
