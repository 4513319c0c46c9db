/*
 * Asks for a date by its id, for the active one with a member, or for the reminders, and turns the
 * replies into records. Both parsers first rename the fields of the service and then have the
 * result checked against a schema.
 */
import { requireRecord, wire } from '@/api/record';
import { bodyOf, parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import {
  appointmentRemindsObject,
  FetchAppointmentsRemindSucceeded,
  scheduleObject,
  ScheduleRecord,
  type AppointmentReminds,
} from './records';

const path = '/v3/users/appointments';

export const getSchedule = (scheduleId: number) =>
  memberRequest({ path: `${path}/${scheduleId}`, quiet: true });

/** The date that the member has, or arranges, with another one. */
export const getActiveSchedule = (userId: number | undefined) =>
  memberRequest({ path: `${path}/active`, query: { target_user_id: userId }, quiet: true });

export const getAppointmentsRemind = () => memberRequest({ path: `${path}/remind`, quiet: true });

/** Nothing where the service has none. */
export function parseFetchScheduleResponse(reply: Reply): ScheduleRecord | undefined {
  // A falsy `user_appointment` means that there is no date, which is an answer and not an error.
  const { user_appointment: schedule } = bodyOf(reply);
  return schedule ? requireRecord(ScheduleRecord, scheduleObject(wire(schedule))) : undefined;
}

/**
 * Missing reminders stay missing through `&&`, and the schema, which requires them, refuses them.
 * An empty object passes, as reminders without any field.
 */
export const parseFetchAppointmentsRemindResponse = (reply: Reply): AppointmentReminds =>
  parseReply(
    reply,
    FetchAppointmentsRemindSucceeded,
    ({ result, message, appointment_reminds: reminds }) => ({
      result,
      message,
      appointmentReminds: reminds && appointmentRemindsObject(wire(reminds)),
    }),
  ).appointmentReminds;
