import type { AxiosResponse } from 'axios';

import { requireRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { UpdateEmailFailed, UpdateEmailSucceeded } from './records';

export const postEmail = (token: string, email: string, country: Country) =>
  request({
    method: 'post',
    path: '/v2/users/update_registration',
    country,
    json: { auth_token: token, email },
  });

/** Throws when the reply is neither a yes nor a no. */
export function parseUpdateEmailResponse({ data }: Pick<AxiosResponse<unknown>, 'data'>) {
  const success = UpdateEmailSucceeded.schema().safeParse(data);
  return success.success ? success.data : requireRecord(UpdateEmailFailed, data);
}
