/*
 * Answers a member's search with one page of rows. Choosing and paging are left to search; this
 * call shapes the accounts it returns.
 */
import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { searchRow } from '../../records/listedMember.ts';
import type { SearchRow } from '../../records/listedMember.ts';
import { search } from '../../world/search.ts';

const pageSize = 30;

interface SearchReply {
  result: true;
  message: string;
  profiles: { profile: SearchRow }[];
  disp_count: number;
  sort: number;
  loaded_page_index: number;
  next_target: string;
}

const searchMembers = memberCall('GET', '/v4/users/opp/profiles', 'query', ({ me, world, query, origin }) => {
  const page = search(me, world, query, pageSize);
  // sort and page are repeated from the query, with 0 and 1 when absent. disp_count is the page
  // size of 30 even when fewer rows come back.
  return ok<SearchReply>({
    result: true,
    message: '',
    profiles: page.accounts.map((account) => ({ profile: searchRow(account, origin) })),
    disp_count: pageSize,
    sort: query.number('sort') ?? 0,
    loaded_page_index: query.number('page') ?? 1,
    next_target: page.next,
  });
});

export const searchCalls = [searchMembers];
