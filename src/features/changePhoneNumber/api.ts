import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

export const postPhoneNumber = (token: string, phoneNumber: string, country: Country) =>
  request({
    method: 'post',
    path: '/v2/users/update_registration',
    country,
    query: { auth_token: token, unconfirmed_mobile_phone: phoneNumber },
    json: {},
  });

export const parseUpdatePhoneNumberResponse = (reply: Pick<AxiosResponse<unknown>, 'data'>): boolean =>
  wire(reply.data).result === true;
