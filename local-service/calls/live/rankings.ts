import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import type { Sex } from '../../members/types.ts';
import { listedMember } from '../../records/listedMember.ts';
import type { Account } from '../../world/account.ts';

const rows = 30;

/** Casters by what they earned, and those who watch them by the coins that they have to give; last month by likes. */
const rankings = memberCall('GET', '/v1/livecasts/rankings', 'query', ({ me, world, origin }) => {
  const best = (sex: Sex, worth: (account: Account) => number) =>
    [...world.accounts.values()]
      .filter(
        (account) =>
          account.sex === sex &&
          account.country === me.country &&
          !account.isOfficial &&
          !account.banned &&
          account.deletedAt === null,
      )
      .sort((one, other) => worth(other) - worth(one) || one.id - other.id)
      .slice(0, rows)
      .map((account, index) => {
        const { user_id, name, age, prof_address, profile_image, is_private, blacklist_ages } = listedMember(
          account,
          origin,
        );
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
  const likes = (account: Account) => account.likesThisMonth;
  return ok({
    result: true,
    message: '',
    rankings: {
      publisher: { prev_month: best('female', likes), current_month: best('female', ({ cash }) => cash) },
      subscriber: { prev_month: best('male', likes), current_month: best('male', ({ coins }) => coins) },
    },
  });
});

export const rankingCalls = [rankings];
