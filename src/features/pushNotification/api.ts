import { requireRecord } from '@/api/record';
import type { Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';
import { device } from '@/platform/device/device';

import { UpdateDeviceToken } from './records';

/** The field that carries a push token; the two push services have one each. */
const deviceTokenField = (): 'device_token' | 'device_token_android' =>
  device.platformType === 'ios' ? 'device_token' : 'device_token_android';

export const postDeviceToken = (deviceToken: string) =>
  memberRequest({
    path: '/v1/users/update_device_token',
    multipart: { [deviceTokenField()]: deviceToken },
  });

/** A refusal is kept like a success, so it is a proper reply here. */
export const parseUpdateDeviceTokenResponse = ({ data }: Reply) => requireRecord(UpdateDeviceToken, data);
