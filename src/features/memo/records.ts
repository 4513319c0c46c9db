import { z } from 'zod';

import { record } from '@/api/record';

export const MemoCategoryRecord = record('MemoCategory', () =>
  z.object({ id: z.number(), name: z.string() }),
);
export type MemoCategory = z.infer<ReturnType<typeof MemoCategoryRecord.schema>>;

/** What a member has written down about another one, for nobody else to read. */
export const MemoRecord = record('Memo', () =>
  z.object({
    id: z.number(),
    /** The member whom it is about, as are the next four. */
    userId: z.number(),
    profileImageUrl: z.string().nullable(),
    name: z.string(),
    age: z.number().nullable(),
    city: z.string().nullish(),
    categoryId: z.number().nullable(),
    body: z.string().nullable(),
    /** As it is shown: "3/4 09:05". */
    updatedAt: z.string(),
    isDeletedUser: z.boolean(),
    blacklistAges: z.array(z.number()),
    outgoingBlock: z.boolean(),
    incomingBlock: z.boolean(),
  }),
);
export type Memo = z.infer<ReturnType<typeof MemoRecord.schema>>;
