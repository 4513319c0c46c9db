/*
 * Describes the service's answer about advertisements and derives the types from it, so that check
 * and type can't drift apart. The reply holds its advertisements under keys; placement later turns
 * them into a sorted list.
 */
import { z } from 'zod';

import { record } from '@/api/record';

export * from './places';

/** The service chooses for whom an advertisement is; the client shows all that it gets. */
export const AdvertisementSchema = record('Advertisement', () =>
  z.object({
    image: z.string(),
    text: z.string(),
    link: z.string(),
    sex: z.string(),
    ageCertification: z.string(),
    paymentType: z.string(),
    deviceType: z.string(),
    ageLimit: z.string(),
    useExternalBrowser: z.boolean(),
    pearUsersPermission: z.boolean(),
    disabledAutoRenew: z.boolean(),
    selfCertification: z.string(),
    paymentRemaining: z.number(),
    psStoreId: z.number(),
    paymentStatusSoFar: z.string(),
    registrationInflowSource: z.string(),
    sortOrder: z.number(),
  }),
);

/**
 * A `result` other than true doesn't fit, so a refusal is no empty set.
 */
export const AdvertisementsSchema = record('Advertisements', () =>
  z.object({
    result: z.literal(true),
    message: z.string(),
    ads: z.record(z.string(), AdvertisementSchema.schema()),
  }),
);
export type AdsDictionary = z.infer<ReturnType<typeof AdvertisementsSchema.schema>>['ads'];

/**
 * The key comes from the dictionary, not from the advertisement's own fields, and marks it off
 * from a member in a mixed list.
 */
export type Advertisement = AdsDictionary[string] & { advertiseKey: string };
