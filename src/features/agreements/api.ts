/*
 * Sends the member's two confirmations, which differ only in their path.
 */
import { requireSuccess } from '@/api/reply';
import { memberRequest } from '@/api/request';

/**
 * Gives back a function, so that nothing is sent until a saga calls it.
 */
const confirm = (path: string) => () => memberRequest({ method: 'patch', path, json: {} });

export const patchPrivacyPolicy = confirm('/v1/users/update_privacy_policy_confirmed_at');
export const patchTermsOfService = confirm('/v1/users/update_terms_of_service_confirmed_at');

export const parseAgreePrivacyPolicyResponse = requireSuccess;
export const parseAgreeTermsOfServiceResponse = requireSuccess;
