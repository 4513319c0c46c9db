/*
 * Lists the conversation partners whom the member could call right now, by narrowing
 * conversationsOf and turning one page of the rest into match rows.
 */
import { memberCall } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { ok } from '../../core/reply.ts';
import { matchRow } from '../../records/matches.ts';
import { conversationsOf } from '../../world/conversations.ts';

/**
 * Also sent as loaded_page_count and disp_count, which therefore stay at 20 when a page holds
 * fewer rows.
 */
const pageSize = 20;

/** Matches who are online and take calls. */
export const callableMembers = memberCall('GET', '/v1/calls/callable_users', 'query', (request) => {
  const { me, world, query } = request;
  // One of the two kinds of call is enough, while a block counts from either side. Filtering comes
  // before paging, so those left out take up no places on a page.
  const others = conversationsOf(me, world)
    .map(({ other }) => other)
    .filter(
      (other) =>
        !other.isOfficial &&
        other.online &&
        other.deletedAt === null &&
        (other.voiceCallAllow || other.videoCallAllow) &&
        !world.marks.has('hidden', me.id, other.id) &&
        !world.bonds.blocks(me.id, other.id) &&
        !world.bonds.blocks(other.id, me.id),
    );
  return ok({
    result: true,
    message: '',
    matchs: pageOf(others, query, pageSize).map((other) => matchRow(request, other)),
    loaded_page_index: pageNumber(query),
    loaded_page_count: pageSize,
    disp_count: pageSize,
  });
});
