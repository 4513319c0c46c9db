import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { errorCode, ok, Refusal } from '../../core/reply.ts';
import { inJapan } from '../../core/times.ts';
import { schedule } from '../../records/appointments.ts';
import { listedMember } from '../../records/listedMember.ts';
import { dayOf, isPast } from '../../world/appointments.ts';
import type { Appointment } from '../../world/appointments.ts';

const pageSize = 20;

const readActive = memberCall('GET', '/v3/users/appointments/active', 'query', ({ me, world, query }) => {
  const appointment = world.appointments.active(me.id, query.number('target_user_id') ?? 0);
  return ok({ result: true, message: '', user_appointment: appointment ? schedule(appointment) : null });
});

const readOne = memberCall(
  'GET',
  '/v3/users/appointments/:appointmentId',
  'query',
  ({ me, world, query }) => {
    const appointment = world.appointments.find(me.id, query.number('appointmentId') ?? 0);
    if (!appointment) throw new Refusal('missing', errorCode.notFound, 404);
    return ok({ result: true, message: '', user_appointment: schedule(appointment) });
  },
);

function row({ me, world, origin }: MemberRequest, appointment: Appointment) {
  const other = world.account(appointment.from === me.id ? appointment.to : appointment.from)!;
  return {
    ...schedule(appointment),
    profile: listedMember(other, origin),
    review_status: {
      reviewed: world.feedback.has(`${me.id}>${other.id}`),
      reviewable: isPast(appointment) && appointment.status === 'offer_confirmed',
    },
  };
}

const readList = memberCall('GET', '/v3/users/appointments', 'query', (request) => {
  const { me, world, query } = request;
  const rows = (past: boolean) =>
    pageOf(
      world.appointments.of(me.id).filter((appointment) => isPast(appointment) === past),
      query,
      pageSize,
    ).map((appointment) => row(request, appointment));
  return ok({
    result: true,
    message: '',
    user_appointments: rows(false),
    user_appointments_past: rows(true),
    disp_count: pageSize,
  });
});

interface Reminders {
  today_appointment_count: number;
  tomorrow_appointment_count: number;
  has_offer: boolean;
  cancel_offer: boolean;
}

/** Whatever is in it opens over the home, so without a reason it stays empty. */
function remindersOf({ me, world }: MemberRequest): Reminders | Record<string, never> {
  const ahead = world.appointments.of(me.id).filter((appointment) => !isPast(appointment));
  const on = (days: number) => {
    const day = inJapan(new Date(Date.now() + days * 86_400_000).toISOString()).slice(0, 10);
    return ahead.filter(
      (appointment) =>
        appointment.status === 'offer_confirmed' && inJapan(dayOf(appointment)).startsWith(day),
    ).length;
  };
  const reminders = {
    today_appointment_count: on(0),
    tomorrow_appointment_count: on(1),
    has_offer: ahead.some(({ status, to }) => status === 'offer' && to === me.id),
    cancel_offer: ahead.some(({ status, cancelledBy }) => status === 'cancel_offer' && cancelledBy !== me.id),
  };
  return Object.values(reminders).some(Boolean) ? reminders : {};
}

const remind = memberCall('GET', '/v3/users/appointments/remind', 'query', (request) =>
  ok({ result: true, message: '', appointment_reminds: remindersOf(request) }),
);

export const appointmentReadCalls = [readActive, readOne, readList, remind];
