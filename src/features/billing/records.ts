import { z } from 'zod';

import { record } from '@/api/record';

/** Whether points are bought by themselves when few are left: the "point pass mode". */
export const AutoChargeSetting = record('AutoChargeSetting', () =>
  z.object({
    enabled: z.boolean(),
    /** There is a card to charge. */
    creditCardRegistration: z.boolean().optional(),
    /** The service's page on which a card is registered. */
    registerCreditCardUrl: z.string().optional(),
  }),
);
export type AutoChargeSetting = z.infer<ReturnType<typeof AutoChargeSetting.schema>>;

export const AutoCharge = record('AutoCharge', () =>
  z.object({
    message: z.string().optional(),
    /** A page on which the member has to confirm the payment. */
    stripeUrl: z.string().optional(),
  }),
);
