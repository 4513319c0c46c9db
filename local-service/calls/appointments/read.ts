/*
 * Answers what a member asks about dates with others: the active one with a given member, one by
 * its id, the paged lists and the reminders. The appointments come from `world.appointments`,
 * looked up with the reader's own id, and `schedule` turns them into what is sent. Reading changes
 * nothing except in the reminders, which clear the mark `untold` that a change of status has set.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { ok } from '../../core/reply.ts';
import { dayIn } from '../../core/times.ts';
import { schedule } from '../../records/appointments.ts';
import { listedMember } from '../../records/listedMember.ts';
import { dayOf, hasTakenPlace, isActive, otherIn } from '../../world/appointments.ts';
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
    return ok({ result: true, message: '', user_appointment: appointment ? schedule(appointment) : null });
  },
);

/**
 * An appointment as the reader sees it, with the profile of whoever is on the other side. The
 * account of that member has to exist in the world. `reviewed` uses the same "reader>other" key
 * under which feedback is saved, so it belongs to the pair and not to one date: a second date with
 * the same person already counts as reviewed.
 */
function row({ me, world, origin }: MemberRequest, appointment: Appointment) {
  const other = world.account(otherIn(appointment, me.id))!;
  return {
    ...schedule(appointment),
    profile: listedMember(other, origin),
    review_status: {
      reviewed: world.feedback.has(`${me.id}>${other.id}`),
      reviewable: hasTakenPlace(appointment),
    },
  };
}

/** What is ahead, the next date first, and what has taken place, the latest first. */
const readList = memberCall('GET', '/v3/users/appointments', 'query', (request) => {
  const { me, world, query } = request;
  // Both lists read the same page number from the query, so asking for page two moves them
  // together. The direction turns the comparison round: 1 puts the earliest day first, -1 the
  // latest.
  const page = (belongs: (appointment: Appointment) => boolean, direction: 1 | -1) =>
    pageOf(
      world.appointments
        .of(me.id)
        .filter(belongs)
        .sort((one, next) => direction * (Date.parse(dayOf(one)) - Date.parse(dayOf(next)))),
      query,
      pageSize,
    ).map((appointment) => row(request, appointment));
  return ok({
    result: true,
    message: '',
    user_appointments: page(isActive, 1),
    user_appointments_past: page(hasTakenPlace, -1),
    disp_count: pageSize,
  });
});

interface Reminders {
  today_appointment_count: number;
  tomorrow_appointment_count: number;
  cancel_offer: boolean;
  withdrawal_offer: boolean;
  has_offer: boolean;
  offer_confirmed: boolean;
  offer_rejected: boolean;
  cancel_confirmed: boolean;
}

/**
 * Whatever is in it opens over the home, so without a reason it stays empty. An answer of the other one is told
 * once; what waits for the member, each time.
 */
function remindersOf({ me, world }: MemberRequest): Reminders | Record<string, never> {
  const all = world.appointments.of(me.id);
  const ahead = all.filter(isActive);
  // Counts the confirmed dates that fall on a day in the member's own country, 0 being today and 1
  // tomorrow. Both sides of the comparison go through `dayIn`, so a date late in the evening is
  // not counted by the day of another time zone.
  const on = (days: number) => {
    const day = dayIn(me.country, Date.now() + days * 86_400_000);
    return ahead.filter(
      (appointment) =>
        appointment.status === 'offer_confirmed' && dayIn(me.country, Date.parse(dayOf(appointment))) === day,
    ).length;
  };
  const news = all.filter(({ untold }) => untold === me.id);
  const hasBecome = (wanted: Appointment['status']) => news.some(({ status }) => status === wanted);
  // Has to be complete before the marks are cleared below. The flags drawn from `ahead` hold as
  // long as the state does, while those from `news` hold for one reading. For `withdrawal_offer`
  // an account that is not found counts like a deleted one, since undefined is not null either.
  const reminders = {
    today_appointment_count: on(0),
    tomorrow_appointment_count: on(1),
    cancel_offer: ahead.some(({ status, cancelledBy }) => status === 'cancel_offer' && cancelledBy !== me.id),
    withdrawal_offer: ahead.some(
      (appointment) => world.account(otherIn(appointment, me.id))?.deletedAt !== null,
    ),
    has_offer: ahead.some(({ status, to }) => status === 'offer' && to === me.id),
    offer_confirmed: hasBecome('offer_confirmed'),
    offer_rejected: hasBecome('offer_rejected'),
    cancel_confirmed: hasBecome('cancel_confirmed'),
  };
  for (const appointment of news) appointment.untold = null;
  // A count of 0 is as falsy as false, so two zero counts and six false flags give the empty
  // object.
  return Object.values(reminders).some(Boolean) ? reminders : {};
}

const remind = memberCall('GET', '/v3/users/appointments/remind', 'query', (request) =>
  ok({ result: true, message: '', appointment_reminds: remindersOf(request) }),
);

export const appointmentReadCalls = [readActive, readOne, readList, remind];
