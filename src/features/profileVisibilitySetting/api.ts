import { z } from 'zod';

import { Refused } from '@/api/envelope';
import { record, wire } from '@/api/record';
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

const path = '/v1/users/blacklist_ages';

const HiddenAge = record('HiddenAge', () => z.object({ age: z.number() }));

export const getBlacklistAges = () => memberRequest({ path, quiet: true });

export const parseFetchBlacklistAgesResponse = (reply: Reply): number[] =>
  parseRows(reply, 'blacklist_ages', HiddenAge).rows.map(({ age }) => age);

export const postBlacklistAges = (ages: readonly number[]) =>
  memberRequest({ path, json: { ages: ages.join(',') }, tokenIn: 'body', quiet: true });

/** The service may answer nothing at all, but not "no". */
export function parseSetBlacklistAgesResponse({ data }: Reply): void {
  const body = wire(data);
  if (body.result === false) throw new Refused(body);
}
