/*
 * Builds the live rankings of the reader's country: publishers and subscribers, each for the
 * previous and the current month. The order comes from ranked, and each row adds how the reader
 * stands to that member.
 */
import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { listedMember } from '../../records/listedMember.ts';
import { ranked } from '../../world/liveRanking.ts';
import type { RankedRole } from '../../world/liveRanking.ts';

const rankings = memberCall('GET', '/v1/livecasts/rankings', 'query', ({ me, world, origin }) => {
  const months = (role: RankedRole) => {
    const rowsOf = (month: 'prev_month' | 'current_month') =>
      ranked(world, me.country, role, month).map((account, index) => {
        const { user_id, name, age, prof_address, profile_image, is_private, blacklist_ages } = listedMember(
          account,
          origin,
        );
        // The rank follows from the position alone: index 0 becomes 1, and equal scores would
        // still get different ranks.
        return {
          livecast_ranking_id: account.id,
          ranking: index + 1,
          user_id,
          name,
          age,
          prof_address,
          profile_image,
          is_private,
          blacklist_ages,
          matched: world.bonds.matched(me.id, account.id),
          blocked: world.bonds.blocks(me.id, account.id) || world.bonds.blocks(account.id, me.id),
          is_following: world.marks.has('follows lives', me.id, account.id),
        };
      });
    return { prev_month: rowsOf('prev_month'), current_month: rowsOf('current_month') };
  };
  return ok({
    result: true,
    message: '',
    rankings: { publisher: months('publisher'), subscriber: months('subscriber') },
  });
});

export const rankingCalls = [rankings];
