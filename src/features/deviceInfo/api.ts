import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import { device } from '@/platform/device/device';

const DeviceInfoSuccessRecord = record('DeviceInfoSuccess', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

const osNames = { ios: 'iOS ', android: 'Android ', web: '' };

export const postVersionInfo = () =>
  memberRequest({
    path: '/v1/users/post_version_info',
    multipart: {
      os_info: `${osNames[device.os]}${device.systemVersion}`,
      device_info: device.model,
      app_version: device.appVersion,
    },
  });

export const parseDeviceInfoSuccessResponse = (reply: Reply) => parseReply(reply, DeviceInfoSuccessRecord);
