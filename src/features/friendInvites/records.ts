import { z } from 'zod';

import { record } from '@/api/record';

/** The member's own invitation code, and the texts that pass it on. */
export const FriendInviteSchema = record('FriendInvite', () =>
  z.object({
    result: z.literal(true),
    message: z.string(),
    inviteCode: z.string(),
    lineShareLink: z.string(),
    twitterShareLink: z.string(),
    otherShareLink: z.string(),
  }),
);
export type FriendInvite = z.infer<ReturnType<typeof FriendInviteSchema.schema>>;
