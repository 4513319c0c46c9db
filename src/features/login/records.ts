import { z } from 'zod';

import { record } from '@/api/record';

/** Of likes, matches and favorites; spelt as the service spells them. */
export const counters = () => ({
  incommingRelationsCount: z.number(),
  withinMonthIncommingRelationCount: z.number(),
  withinWeekIncommingRelationCount: z.number(),
  incommingMatchesCount: z.number(),
  incommingFavoritesCount: z.number(),
  outcommingRelationsCount: z.number(),
  outcommingMatchesCount: z.number(),
  outcommingFavoritesCount: z.number(),
});

/** The signed-in member as the service knows them; the counters are those of the moment of signing in. */
export const PersonalInfoSchema = record('PersonalInfo', () =>
  z.object({
    id: z.number(),
    email: z.string().nullish(),
    confirmed: z.boolean(),
    name: z.string(),
    ituCode: z.string(),
    mobilePhone: z.string().nullish(),
    smsConfirmed: z.boolean(),
    ...counters(),
    pear: z.boolean(),
    uniqueKey: z.string().optional(),
  }),
);

export type PersonalInfo = z.infer<ReturnType<typeof PersonalInfoSchema.schema>>;

export const LoginSchema = record('Login', () =>
  z.object({ token: z.string(), personalInfo: PersonalInfoSchema.schema() }),
);

export type Login = z.infer<ReturnType<typeof LoginSchema.schema>>;
