import { z } from 'zod';

import { record } from '@/api/record';

/** Something to give, paid with coins. */
export const GeneralGift = record('GeneralGift', () =>
  z.object({
    id: z.number(),
    name: z.string(),
    /** The address of its picture. */
    image: z.string(),
    coin: z.number(),
  }),
);
export type GeneralGift = z.infer<ReturnType<typeof GeneralGift.schema>>;
