import { requireRows } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ImpressionBoostStatusRecord } from './records';

export const getBoostStatus = () => memberRequest({ path: '/v2/users/boosts/status' });

export const parseImpressionBoostStatusListResponse = (reply: Reply): ImpressionBoostStatusRecord[] =>
  requireRows(
    ImpressionBoostStatusRecord,
    bodyOf(reply).user_impression_boosts ?? [],
    ({ start_at, end_at, relation_count }) => ({
      startAt: new Date(String(start_at)),
      endAt: new Date(String(end_at)),
      likeCount: relation_count,
    }),
  ).rows;
