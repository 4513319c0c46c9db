import { z } from 'zod';

import { record } from '@/api/record';

export const CallAllow = record('CallAllow', () =>
  z.object({ voiceCallAllow: z.boolean(), videoCallAllow: z.boolean() }),
);
/** Which calls the member takes. */
export type CallAllow = z.infer<ReturnType<typeof CallAllow.schema>>;
