import { z } from 'zod';

import { record } from '@/api/record';

/** Money that the member has asked for. */
export const CashTransferRequestSchema = record('CashTransferRequest', () =>
  z.object({
    transferStatus: z.string(),
    fixedAt: z.string().nullable(),
    amount: z.number(),
    transactionFee: z.number(),
    transferParams: z.string().nullable(),
  }),
);
export type CashTransferRequest = z.infer<ReturnType<typeof CashTransferRequestSchema.schema>>;

export const LiveInfoAgoraSchema = record('LiveInfoAgora', () => z.looseObject({ appid: z.string() }));
export type LiveInfoAgora = z.infer<ReturnType<typeof LiveInfoAgoraSchema.schema>>;

/** The terms on which earnings are paid out. */
export const LiveInfoTransferRequestSchema = record('LiveInfoTransferRequest', () =>
  z.object({
    /** The least that may be asked for. */
    amountLowerLimit: z.number(),
    /** Taken off each amount. */
    transactionFee: z.number(),
    /** When money arrives, as a text for the member. */
    transferSchedule: z.string(),
  }),
);
export type LiveInfoTransferRequest = z.infer<ReturnType<typeof LiveInfoTransferRequestSchema.schema>>;
