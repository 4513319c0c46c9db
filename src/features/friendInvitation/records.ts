import { z } from 'zod';

import { FailureSchema, type Failure } from '@/api/envelope';
import { record } from '@/api/record';

export const FriendInvitationSuccessSchema = record('FriendInvitationSuccess', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);
export type FriendInvitationSuccessSchema = z.infer<ReturnType<typeof FriendInvitationSuccessSchema.schema>>;

export const FriendInvitationErrorSchema = FailureSchema;
export type FriendInvitationErrorSchema = Failure;
