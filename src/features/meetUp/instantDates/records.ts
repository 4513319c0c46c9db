import dayjs from 'dayjs';
import { z } from 'zod';

import { record } from '@/api/record';

/** Whether men can offer a date for right now, and how many women could come where it was asked for. */
export const InstantDateBaseInfo = record('InstantDateBaseInfo', () =>
  z.object({ enabled: z.boolean(), count: z.number() }),
);
export type InstantDateBaseInfo = z.infer<ReturnType<typeof InstantDateBaseInfo.schema>>;

const choice = () => z.object({ id: z.number(), name: z.string() });

/** A man's offer to meet right now. */
export const InstantDate = record('InstantDate', () =>
  z.object({
    id: z.number(),
    endAt: z.string().refine((moment) => dayjs(moment).isValid()),
    dateArea: choice(),
    datePlan: choice(),
    dateBudget: choice(),
    hideMatched: z.boolean(),
    prefectureId: z.number().optional(),
    manCount: z.number(),
    womanCount: z.number(),
    profile: z.object({
      userId: z.number(),
      name: z.string(),
      sexEnum: z.string(),
      online: z.boolean(),
      age: z.number().nullable(),
      profAddress: z.string().nullable(),
      height: z.number().nullable(),
      profJob: z.string().nullable(),
      profileImage: z.string().nullable(),
      /** Ages of women who don't get it. */
      blacklistAges: z.array(z.number()),
    }),
  }),
);
export type InstantDate = z.infer<ReturnType<typeof InstantDate.schema>>;

/** How a man stands with such offers. */
export const InstantDateMe = record('InstantDateMe', () =>
  z.object({
    /** The one that runs. */
    instantDate: InstantDate.schema().nullable(),
    neverUsed: z.boolean(),
    /** When his ticket ends. */
    paymentLimitAt: z.string().nullable(),
  }),
);
export type InstantDateMe = z.infer<ReturnType<typeof InstantDateMe.schema>>;

export const InstantDatePaymentInfo = record('InstantDatePaymentInfo', () =>
  z.object({ wasPurchased: z.boolean(), isActive: z.boolean() }),
);
export type InstantDatePaymentInfo = z.infer<ReturnType<typeof InstantDatePaymentInfo.schema>>;
