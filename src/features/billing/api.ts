import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { AutoCharge, AutoChargeSetting } from './records';

const root = '/v1/users/auto_charge_settings';

export const getAutoChargeSetting = () => memberRequest({ path: `${root}/show`, quiet: true });
export const postAutoChargeSetting = (enabled: boolean) =>
  memberRequest({ path: `${root}/change`, json: { enabled }, tokenIn: 'body', quiet: true });
export const postAutoCharge = () =>
  memberRequest({ path: `${root}/30points`, json: {}, tokenIn: 'body', quiet: true });

export const parseAutoChargeSettingResponse = (reply: Reply) => parseReply(reply, AutoChargeSetting);
export const parseAutoChargeResponse = (reply: Reply) => parseReply(reply, AutoCharge);
