import { z } from 'zod';

import { record } from '@/api/record';
import type { DateAreaListItem } from '@/features/dateArea/records';

/** One choice in a form, such as "Dinner" or "I'll treat". One that isn't enabled can't be chosen any more. */
export const DateMasterContent = record('DateMasterContent', () =>
  z.object({
    id: z.number(),
    name: z.string(),
    enabled: z.boolean(),
    sortOrder: z.number(),
    nonSelected: z.boolean(),
  }),
);
export type DateMasterContent = z.infer<ReturnType<typeof DateMasterContent.schema>>;

/** What can be done on a date, and who pays how much, in the service's order. */
export type DatePlan = DateMasterContent[];
export type DateBudget = DateMasterContent[];
/** Where it can be: the regions with their places. Pickers read the slice `dateArea`. */
export type InstantDateArea = DateAreaListItem[];
