import { z } from 'zod';

import { record } from '@/api/record';

export const UpdateEmailSucceeded = record('UpdateEmailSucceeded', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);
export const UpdateEmailFailed = record('UpdateEmailFailed', () =>
  z.object({ result: z.literal(false), message: z.string(), error_code: z.number() }),
);
