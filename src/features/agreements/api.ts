import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

const confirm = (path: string) => (token: string, country: Country) =>
  request({ method: 'patch', path, country, query: { auth_token: token }, json: {} });

export const patchPrivacyPolicy = confirm('/v1/users/update_privacy_policy_confirmed_at');
export const patchTermsOfService = confirm('/v1/users/update_terms_of_service_confirmed_at');

const agreed = ({ data }: Pick<AxiosResponse<unknown>, 'data'>): boolean => wire(data).result === true;

export const parseAgreePrivacyPolicyResponse = agreed;
export const parseAgreeTermsOfServiceResponse = agreed;
