import { z } from 'zod';

import { record } from '@/api/record';

const area = { id: z.number(), name: z.string(), sortOrder: z.number() };

/** A group of places where a date can happen, with the places in it. */
export const DateAreaListItem = record('DateAreaListItem', () =>
  z.object({ ...area, children: z.array(z.object(area)) }),
);
export type DateAreaListItem = z.infer<ReturnType<typeof DateAreaListItem.schema>>;
