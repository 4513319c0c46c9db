import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { UnlimitedFreeLikeSuccessSchema } from './records';

export const getUnlimitedFreeLike = (authToken: string, country: Country) =>
  request({ path: '/v1/users/unlimited_free_relation', country, query: { auth_token: authToken } });

export function parseSuccessResponse({ data }: Pick<AxiosResponse<unknown>, 'data'>) {
  const { status, remaining_sec } = wire(data);
  return parseRecord(UnlimitedFreeLikeSuccessSchema, { status, remainingSec: remaining_sec });
}
