import { z } from 'zod';

import { record } from '@/api/record';

export const DirectMessageSuccessSchema = record('DirectMessageSuccess', () =>
  z.object({ result: z.literal(true), message: z.string(), roomId: z.string() }),
);
