import type { AxiosResponse } from 'axios';

import { requireRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';
import { device } from '@/platform/device/device';

import { UpdateDeviceToken } from './records';

/** The field that carries a push token; the two push services have one each. */
export const deviceTokenField = (): 'device_token' | 'device_token_android' =>
  device.platformType === 'ios' ? 'device_token' : 'device_token_android';

export const postDeviceToken = (deviceToken: string, token: string, country: Country) =>
  request({
    method: 'post',
    path: '/v1/users/update_device_token',
    country,
    query: { auth_token: token },
    multipart: { [deviceTokenField()]: deviceToken },
  });

export const parseUpdateDeviceTokenResponse = ({ data }: Pick<AxiosResponse<unknown>, 'data'>) =>
  requireRecord(UpdateDeviceToken, data);
