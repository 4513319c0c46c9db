import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

export const postPassword = (token: string, currentPassword: string, password: string, country: Country) =>
  request({
    method: 'post',
    path: '/v2/users/update_registration',
    country,
    json: { auth_token: token, current_password: currentPassword, password },
  });

export const parseUpdatePasswordResponse = (reply: Pick<AxiosResponse<unknown>, 'data'>): boolean =>
  wire(reply.data).result === true;
