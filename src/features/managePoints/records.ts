import { z } from 'zod';

import { record } from '@/api/record';

/** One named amount of points; the service sets them. */
export const ManagePointSchema = record('ManagePoint', () =>
  z.object({ key: z.string(), name: z.string().nullable(), point: z.number() }),
);
export type ManagePoint = z.infer<ReturnType<typeof ManagePointSchema.schema>>;
