import { z } from 'zod';

import { record } from '@/api/record';

/** A bank or one of its branches. */
export const BankSchema = record('Bank', () =>
  z.object({ code: z.string(), name: z.string(), hira: z.string() }),
);
export type Bank = z.infer<ReturnType<typeof BankSchema.schema>>;
export type BankBranch = Bank;

export const AccountType = { Normal: 1, Checking: 2 } as const;

export const BankAccountSchema = record('BankAccount', () =>
  z.object({
    bankCode: z.string(),
    bankName: z.string(),
    branchCode: z.string(),
    branchName: z.string(),
    accountType: z.number(),
    /** What the account's type is called. */
    accountName: z.string(),
    accountNumber: z.string(),
    firstName: z.string(),
    lastName: z.string(),
  }),
);
export type BankAccount = z.infer<ReturnType<typeof BankAccountSchema.schema>>;

/** What a search goes by: one of these, or nothing for the whole list. */
export interface BankSearch {
  code?: string;
  name?: string;
  hira?: string;
}
