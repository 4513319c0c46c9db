/*
 * Gives the shape of dates and reminders as schemas, and the functions that bring the service's
 * fields into that shape. The functions run first and only rename: they hand on what they find, of
 * whatever type. The schemas judge the result afterwards, so a field that is missing or of the
 * wrong type is caught there. A new field needs a line in both.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { z } from 'zod';

import { record, wire, type Wire } from '@/api/record';

import { ScheduleStatus } from './status';

/**
 * `isDayjs` asks only for the kind of object, so a time that couldn't be read passes too;
 * `dateText` shows it as a dash.
 */
export const TargetDateRecord = record('TargetDateRecord', () =>
  z.object({
    id: z.number(),
    /** In the phone's time zone. */
    dateTime: z.custom<Dayjs>(dayjs.isDayjs),
    /** The one that was accepted. */
    selected: z.boolean(),
  }),
);
/**
 * Shares its name with the record, so one import brings both the value and the type.
 */
export type TargetDateRecord = z.infer<ReturnType<typeof TargetDateRecord.schema>>;

/**
 * `cancelOfferUserId` may be null but not left out: a reply without the field is refused.
 */
export const ScheduleRecord = record('ScheduleRecord', () =>
  z.object({
    id: z.number(),
    status: z.enum(ScheduleStatus),
    offerUserId: z.number(),
    offeredUserId: z.number(),
    roomId: z.string(),
    targetDates: z.array(TargetDateRecord.schema()),
    /** Who has asked to call it off. */
    cancelOfferUserId: z.number().nullable(),
  }),
);
export type ScheduleRecord = z.infer<ReturnType<typeof ScheduleRecord.schema>>;

/** What the member is reminded of. One without any field has nothing to tell. */
export const AppointmentReminds = record('AppointmentReminds', () =>
  z.object({
    todayAppointmentCount: z.number().optional(),
    tomorrowAppointmentCount: z.number().optional(),
    cancelOffer: z.boolean().optional(),
    withdrawalOffer: z.boolean().optional(),
    hasOffer: z.boolean().optional(),
    offerConfirmed: z.boolean().optional(),
    offerRejected: z.boolean().optional(),
    cancelConfirmed: z.boolean().optional(),
  }),
);
export type AppointmentReminds = z.infer<ReturnType<typeof AppointmentReminds.schema>>;

/**
 * Only a `result` of exactly true passes, so a refusal never yields reminders.
 */
export const FetchAppointmentsRemindSucceeded = record('FetchAppointmentsRemindSucceeded', () =>
  z.object({
    result: z.literal(true),
    message: z.string(),
    appointmentReminds: AppointmentReminds.schema(),
  }),
);

/** Whatever the service tells, all fields are there, though each may be empty; from an empty object comes none. */
export const appointmentRemindsObject = (item: Wire) =>
  Object.keys(item).length > 0
    ? {
        todayAppointmentCount: item.today_appointment_count,
        tomorrowAppointmentCount: item.tomorrow_appointment_count,
        cancelOffer: item.cancel_offer,
        withdrawalOffer: item.withdrawal_offer,
        hasOffer: item.has_offer,
        offerConfirmed: item.offer_confirmed,
        offerRejected: item.offer_rejected,
        cancelConfirmed: item.cancel_confirmed,
      }
    : {};

/**
 * A text without a zone is read as the phone's local time. One that ends in 'Z' is read as UTC and
 * then shown in the phone's zone.
 */
export const targetDateObject = ({ id, target_date, selected }: Wire) => ({
  id,
  dateTime: dayjs(target_date as string),
  selected,
});

/**
 * `user_id` is the one who offers the date and `target_user_id` the one who is offered it.
 * Anything but an array of target dates becomes undefined, which the schema refuses, while an
 * empty array passes.
 */
export const scheduleObject = (item: Wire) => ({
  id: item.id,
  status: item.status,
  offerUserId: item.user_id,
  offeredUserId: item.target_user_id,
  roomId: item.room_id,
  targetDates: Array.isArray(item.target_dates)
    ? item.target_dates.map((date: unknown) => targetDateObject(wire(date)))
    : undefined,
  cancelOfferUserId: item.cancel_offer_user_id,
});
