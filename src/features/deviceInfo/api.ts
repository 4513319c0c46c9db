import type { AxiosResponse } from 'axios';
import { z } from 'zod';

import { parseRecord, record } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';
import { device } from '@/platform/device/device';

const DeviceInfoSuccessRecord = record('DeviceInfoSuccess', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

const osNames = { ios: 'iOS ', android: 'Android ', web: '' };

export const postVersionInfo = (token: string, country: Country) =>
  request({
    method: 'post',
    path: '/v1/users/post_version_info',
    country,
    query: { auth_token: token },
    multipart: {
      os_info: `${osNames[device.os]}${device.systemVersion}`,
      device_info: device.model,
      app_version: device.appVersion,
    },
  });

export const parseDeviceInfoSuccessResponse = ({ data }: Pick<AxiosResponse<unknown>, 'data'>) =>
  parseRecord(DeviceInfoSuccessRecord, data);
