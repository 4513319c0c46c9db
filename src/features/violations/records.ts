import { z } from 'zod';

import { record } from '@/api/record';

const node = {
  id: z.number(),
  name: z.string(),
  sortOrder: z.number(),
  optionalImageAttachment: z.boolean(),
};

/** A kind of violation; the deepest ones are what a report is filed under. */
export interface Violation extends z.infer<z.ZodObject<typeof node>> {
  children: readonly Violation[];
}

export const ViolationListItemSchema = record('ViolationListItem', () => {
  const third = z.object({ ...node, children: z.array(z.unknown()).transform((): Violation[] => []) });
  return z.object({ ...node, children: z.array(z.object({ ...node, children: z.array(third) })) });
});
