import { z } from 'zod';

import { record } from '@/api/record';

/** Which offers to meet right now a woman wants to get. */
export const InstantDateSetting = record('InstantDateSetting', () =>
  z.object({
    id: z.number(),
    enabled: z.boolean(),
    hideMatched: z.boolean(),
    prefectureId: z.number().nullish(),
  }),
);
export type InstantDateSetting = z.infer<ReturnType<typeof InstantDateSetting.schema>>;

/** Whose offers she may not want to see. */
export const AssociationUserIds = record('AssociationUserIds', () =>
  z.object({ blockUserIds: z.array(z.number()), matchUserIds: z.array(z.number()) }),
);
export type AssociationUserIds = z.infer<ReturnType<typeof AssociationUserIds.schema>>;
