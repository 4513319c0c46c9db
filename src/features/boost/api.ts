import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { ImpressionBoostStatusRecord } from './records';

export const getBoostStatus = (token: string, country: Country) =>
  request({ path: '/v2/users/boosts/status', country, query: { auth_token: token } });

export function parseImpressionBoostStatusListResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): ImpressionBoostStatusRecord[] {
  const { user_impression_boosts = [] } = data as { user_impression_boosts?: unknown[] };
  return user_impression_boosts
    .map((item) => {
      const { start_at, end_at, relation_count } = wire(item);
      return parseRecord(ImpressionBoostStatusRecord, {
        startAt: new Date(String(start_at)),
        endAt: new Date(String(end_at)),
        likeCount: relation_count,
      });
    })
    .filter((status) => status !== undefined);
}
