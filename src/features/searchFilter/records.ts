import { z } from 'zod';

import { record } from '@/api/record';

import type { SearchFilterOptionsId } from './filters';

export * from './filters';

export const ProfileItemContents = record('ProfileItemContents', () =>
  z.object({ id: z.number(), name: z.string() }),
);
export type ProfileItemContents = z.infer<ReturnType<typeof ProfileItemContents.schema>>;

export const ProfileItem = record('ProfileItem', () =>
  z.object({ key: z.string(), contents: z.array(ProfileItemContents.schema()) }),
);
export type ProfileItem = z.infer<ReturnType<typeof ProfileItem.schema>>;

export const FetchProfileMastersSucceeded = record('FetchProfileMastersSucceeded', () =>
  z.object({ result: z.literal(true), message: z.string(), masters: z.array(ProfileItem.schema()) }),
);
export type FetchProfileMastersSucceeded = z.infer<ReturnType<typeof FetchProfileMastersSucceeded.schema>>;

/** The options of one filter by id; an object keeps them in rising order of their ids. */
export type FilterOptions = Readonly<Record<string, ProfileItemContents>>;

/** What the service offers for each filter. One without options isn't there. */
export type ProfileMasters = Readonly<Partial<Record<SearchFilterOptionsId, FilterOptions>>>;
