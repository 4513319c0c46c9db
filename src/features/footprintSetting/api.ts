import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const FootprintSettingSchema = record('FootprintSetting', () =>
  z.object({ result: z.literal(true), visitorLog: z.boolean() }),
);

/** The screen itself says when it doesn't know the setting. */
export const getFootprintSetting = () => memberRequest({ path: '/v1/users/visitor_log', quiet: true });

export const parseFetchSucceededResponse = (reply: Reply): boolean =>
  parseReply(reply, FootprintSettingSchema).visitorLog;

export const postFootprintSetting = (isEnabled: boolean) =>
  memberRequest({
    path: '/v1/users/update_visitor_log',
    json: { visitor_log: isEnabled ? 1 : 0 },
    tokenIn: 'body',
    quiet: true,
  });
