import { z } from 'zod';

import { record } from '@/api/record';
import { counters } from '@/features/login/records';

const nullableText = () => z.string().nullable();

/** The answer to each of the calls that create an account. */
export const CreateUserValidationSchema = record('CreateUserValidation', () =>
  z.object({
    result: z.literal(true),
    message: nullableText(),
    userId: z.number().nullish(),
    email: nullableText(),
    name: nullableText(),
    sex: z.string().nullish(),
    birthday: z.string().nullish(),
    addressId: z.number().nullish(),
    ituCode: nullableText(),
    unconfirmedMobile: z.string().nullish(),
    userCreateToken: z.string().nullish(),
    step: z.number().optional(),
    authToken: z.string().nullish(),
  }),
);

export const PrefectureSchema = record('Prefecture', () =>
  z.object({
    id: z.number(),
    name: z.string(),
    enabled: z.boolean(),
    sortOrder: z.number(),
    nonSelected: z.boolean(),
  }),
);
/** A place to live in; the list marks the one that the member chose. */
export type Prefecture = z.infer<ReturnType<typeof PrefectureSchema.schema>> & { isSelected?: boolean };

export const PrefectureValidationSchema = record('PrefectureValidation', () =>
  z.object({
    result: z.literal(true),
    message: z.string(),
    contents: z.array(PrefectureSchema.schema()),
  }),
);

export const VerifyValidationSchema = record('VerifyValidation', () =>
  z.object({ result: z.literal(true), message: z.string() }),
);

/** What the service knows about the registration, "incomming" and "outcomming" in its own spelling. */
export const GetRegistrationValidationSchema = record('GetRegistrationValidation', () =>
  z.object({
    result: z.literal(true),
    message: nullableText(),
    userId: z.number().nullish(),
    email: nullableText(),
    confirmed: z.boolean(),
    unconfirmedEmail: z.string().nullish(),
    name: nullableText(),
    ituCode: nullableText(),
    mobilePhone: nullableText(),
    smsConfirmed: z.boolean(),
    unconfirmedMobilePhone: z.string().nullish(),
    authToken: nullableText(),
    ...counters(),
    uniqueKey: z.string().nullish(),
  }),
);
export type Registration = z.infer<ReturnType<typeof GetRegistrationValidationSchema.schema>>;

/** What the service keeps about the phone of somebody who looks at example members before signing up. */
export const BeforeCreateInfo = record('BeforeCreateInfo', () =>
  z.object({
    result: z.literal(true),
    message: nullableText(),
    deviceId: z.string(),
    platformType: z.string(),
    deviceToken: nullableText(),
    later: z.boolean(),
  }),
);
export type BeforeCreateInfo = z.infer<ReturnType<typeof BeforeCreateInfo.schema>>;
