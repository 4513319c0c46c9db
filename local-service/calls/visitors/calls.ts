/*
 * Shows a member who visited them, grouped by day, and holds their choice whether to leave
 * footprints themselves. Reading the first page marks visits as read, which is a change made by a
 * GET.
 */
import { memberCall } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { done, ok } from '../../core/reply.ts';
import { inJapan } from '../../core/times.ts';
import { likeRate } from '../../world/prices.ts';
import type { RelatedRow } from '../likes/rows.ts';
import { rowsOf } from '../likes/rows.ts';

const pageSize = 20;

interface VisitDay {
  /** "2026-04-01" */
  visit_date: string;
  profiles: (RelatedRow & { relation_point: number })[];
}

/** Who looked at the first page knows of all visits. */
const readVisitors = memberCall('GET', '/v3/users/visitors', 'query', (request) => {
  const { me, world, query } = request;
  const visits = world.bonds.visitsTo(me.id).filter(({ from }) => !world.bonds.blocks(me.id, from));
  // Visits from members whom this one has blocked were filtered out above, so they are not marked
  // here.
  if (pageNumber(query) === 1) for (const visit of visits) visit.isRead = true;
  const days: VisitDay[] = [];
  for (const { from, at } of pageOf(visits, query, pageSize)) {
    // The day is the one in Japan: a visit at 16:00 UTC falls on the next date.
    const visit_date = inJapan(at).slice(0, 10);
    // Only the last day is compared, so visits of one day must stand next to each other. A day
    // that runs past the end of a page is opened again on the next.
    if (days.at(-1)?.visit_date !== visit_date) days.push({ visit_date, profiles: [] });
    // Asked for one visitor at a time, so each row lands in the day of its visit.
    for (const row of rowsOf(request, [from])) {
      days.at(-1)!.profiles.push({ ...row, relation_point: likeRate(world.account(from)!) });
    }
  }
  return ok({ result: true, message: '', visitors: days });
});

const unreadVisits = memberCall('GET', '/v1/users/visitors/unread_count', 'query', ({ world, me }) =>
  ok({ result: true, message: '', unread_count: world.bonds.unreadVisits(me.id) }),
);

const readFootprints = memberCall('GET', '/v1/users/visitor_log', 'query', ({ me }) =>
  ok({ result: true, message: '', visitor_log: me.leavesFootprints }),
);

const changeFootprints = memberCall('POST', '/v1/users/update_visitor_log', 'body', ({ me, body }) => {
  me.leavesFootprints = body.flag('visitor_log');
  return done();
});

export const visitCalls = [readVisitors, unreadVisits, readFootprints, changeFootprints];
