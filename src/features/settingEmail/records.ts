import { z } from 'zod';

import { record } from '@/api/record';

export const UpdateEmailSucceeded = record('UpdateEmailSucceeded', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);
