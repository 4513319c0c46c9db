import { z } from 'zod';

import { record } from '@/api/record';

const text = () => z.string().nullable();
const number = () => z.number().nullable();

/** A report on how a member uses the service. Texts come ready to be shown. */
export const PickedUpDataRecord = record('PickedUpDataRecord', () =>
  z.object({
    /** `type` and `color` are the service's own words, in Japanese for every member. */
    userType: z.object({ type: z.string(), color: z.string(), registrationDate: z.string() }).nullable(),
    /** One point for each slot of the day, in order. */
    loginCountPerHour: z.array(z.object({ time: z.number(), per: z.number() })),
    periodFromRegistrationDate: text(),
    periodFromAgeConfirmedDate: text(),
    currentSignInAt: text(),
    /** Of a hundred. */
    likeReplyRate: number(),
    messageReplyRate: number(),
    activeMsgDayOfTheWeek: text(),
    firstMsgResAvgSec: number(),
    meetUpPostCount: z.number(),
    screenshotCount: z.number(),
    violationInfoList: z.array(
      z.object({
        name: z.string(),
        violationInfoDetail: z.array(z.object({ name: z.string(), count: z.number() })),
      }),
    ),
    /** Until when the viewer may look at the report. */
    userScouter: text(),
  }),
);
export type PickedUpDataRecord = z.infer<ReturnType<typeof PickedUpDataRecord.schema>>;
export type LoginCount = PickedUpDataRecord['loginCountPerHour'][number];
export type UserType = NonNullable<PickedUpDataRecord['userType']>;
