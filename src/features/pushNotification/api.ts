import { requireRecord } from '@/api/record';
import type { Reply } from '@/api/reply';
import { memberRequest, request } from '@/api/request';
import { device } from '@/platform/device/device';

import type { EndedLogin } from './endedLogins';
import { UpdateDeviceToken } from './records';

/** The field that carries a push token; the two push services have one each. */
const deviceTokenField = (): 'device_token' | 'device_token_android' =>
  device.platformType === 'ios' ? 'device_token' : 'device_token_android';

const tokenCall = (deviceToken: string) => ({
  path: '/v1/users/update_device_token',
  multipart: { [deviceTokenField()]: deviceToken },
});

export const postDeviceToken = (deviceToken: string, quiet = false) =>
  memberRequest({ ...tokenCall(deviceToken), quiet });

/** Ends the pushes of a login that has ended itself. */
export const postEmptyToken = ({ token, country }: EndedLogin) =>
  request({ ...tokenCall(''), query: { auth_token: token }, endedIn: country, quiet: true });

/** A refusal is kept like a success, so it is a proper reply here. */
export const parseUpdateDeviceTokenResponse = ({ data }: Reply) => requireRecord(UpdateDeviceToken, data);
