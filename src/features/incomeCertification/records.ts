import { z } from 'zod';

import { record } from '@/api/record';

export const IncomeCertificationSchema = record('IncomeCertification', () =>
  z.object({ result: z.literal(true), incomeCertifiedStatus: z.string() }),
);
