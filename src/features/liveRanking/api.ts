import { camel, requireRows, wire, type Wire } from '@/api/record';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { RankedUserSchema, type Publisher, type Rankings } from './records';

// Asked for in passing by whoever shows medals; the ranking's own screen says when it fails.
export const fetchLiveCastsRankings = () => memberRequest({ path: '/v1/livecasts/rankings', quiet: true });

function parseRankedUser(row: Wire) {
  const user = camel(row);
  return { ...user, blacklistAges: user.blacklistAges ?? [], isFollowing: user.isFollowing ?? false };
}

function monthsOf(lists: unknown): Publisher {
  const { prev_month, current_month } = wire(lists);
  const rows = (list: unknown) => requireRows(RankedUserSchema, list, parseRankedUser).rows;
  return { prevMonth: rows(prev_month), currentMonth: rows(current_month) };
}

export function parseLiveCastsRankingsResponse(reply: Reply): Rankings {
  const { publisher, subscriber } = wire(bodyOf(reply).rankings);
  return { publisher: monthsOf(publisher), subscriber: monthsOf(subscriber) };
}
