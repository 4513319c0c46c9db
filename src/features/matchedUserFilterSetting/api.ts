import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const CanDateToday = record('CanDateToday', () => z.object({ status: z.boolean() }));

const path = '/v1/users/can_date_today';

export const getCanDateToday = () => memberRequest({ path, quiet: true });
export const parseCanDateTodayResponse = (reply: Reply): boolean => parseReply(reply, CanDateToday).status;

export const postCanDateToday = (status: boolean) =>
  memberRequest({ path, json: { status }, tokenIn: 'body', quiet: true });
