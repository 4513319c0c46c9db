/*
 * Recommends members in two ways: a paged list of those visible to the member, and a short set of
 * daily suggestions. The paged list is empty while the recommendations switch is off.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { ok } from '../../core/reply.ts';
import { masterName } from '../../masters/index.ts';
import { listedMember } from '../../records/listedMember.ts';
import { visibleTo } from '../../world/search.ts';
import { suggestions } from '../likes/lists.ts';
import { rowsOf } from '../likes/rows.ts';

const pageSize = 10;
const recommended = 60;

/** The same members at each look, liked or not: the list of a new member pages through them. */
const forNewcomers = ({ me, world }: MemberRequest) =>
  world.switches.recommendations ? visibleTo(me, world).slice(0, recommended) : [];

/**
 * The list is cut to 60 before it is paged, so 85 visible members give a total_count of 60, or six
 * pages of 10. disp_count tells the page size, even when a page holds fewer rows.
 */
const forceRecommend = memberCall('GET', '/v1/users/force_recommend', 'query', (request) => {
  const ids = forNewcomers(request).map((account) => account.id);
  return ok({
    result: true,
    message: '',
    profiles: rowsOf(request, pageOf(ids, request.query, pageSize)),
    disp_count: pageSize,
    total_count: ids.length,
    loaded_page_index: pageNumber(request.query),
  });
});

/**
 * The income is named by the suggested member's country, not the viewer's. It follows the spread,
 * so it wins over a field of the same name.
 */
const dailyLikes = memberCall('GET', '/v1/users/daily_like_recommend', 'query', (request) =>
  ok({
    result: true,
    message: '',
    profiles: suggestions(request, 8).map((account) => ({
      profile: {
        ...listedMember(account, request.origin),
        prof_annual_income: masterName(account.country, 'annual_income', account.choices.annualIncomeId),
      },
    })),
  }),
);

export const recommendationCalls = [forceRecommend, dailyLikes];
