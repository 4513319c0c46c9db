import type { Country } from '../masters/index.ts';
import type { Account } from './account.ts';
import type { World } from './world.ts';

/** Casters, and those who watch them. */
export type RankedRole = 'publisher' | 'subscriber';

const rows = 30;

/** This month casters count by what they earned, and viewers by the coins that they have to give; last month by likes. */
export function ranked(
  { accounts }: World,
  country: Country,
  role: RankedRole,
  month: 'prev_month' | 'current_month' = 'current_month',
): Account[] {
  const sex = role === 'publisher' ? 'female' : 'male';
  const worth = ({ likesThisMonth, cash, coins }: Account) =>
    month === 'prev_month' ? likesThisMonth : role === 'publisher' ? cash : coins;
  return [...accounts.values()]
    .filter(
      (account) =>
        account.sex === sex &&
        account.country === country &&
        !account.isOfficial &&
        !account.banned &&
        account.deletedAt === null,
    )
    .sort((one, other) => worth(other) - worth(one) || one.id - other.id)
    .slice(0, rows);
}
