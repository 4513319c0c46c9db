import { accountOf } from './account.ts';
import type { Account } from './account.ts';
import type { Country } from '../masters/index.ts';
import type { Member } from '../members/types.ts';

/** The service's own accounts, which write to members: ids 1 and 2. */
export const officialIds: Record<Country, number> = { JP: 1, ID: 2 };

/** Made from any member of the country, of whom nothing is left to see. */
export function officialAccount(country: Country, model: Member): Account {
  return {
    ...accountOf({
      ...model,
      id: officialIds[country],
      name: country === 'JP' ? 'Quorel事務局' : 'Tim Quorel',
      uniqueKey: `official-${country}`,
      email: '',
      phone: '',
      isPrivate: false,
      pictures: [],
      movies: [],
      interests: [],
      blacklistAges: [],
      yellowcard: false,
    }),
    isOfficial: true,
  };
}
