/*
 * Describes a row of the list, which is just a phone number.
 */
import { z } from 'zod';

import { record } from '@/api/record';

export const BlockPhoneNumberRecord = record('BlockPhoneNumber', () => z.object({ phoneNumber: z.string() }));
export type BlockedPhone = z.infer<ReturnType<typeof BlockPhoneNumberRecord.schema>>;
