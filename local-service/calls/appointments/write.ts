/*
 * Moves a date between two members through its states, from an offer to an agreement, a refusal or
 * a cancellation. `create` opens one for a matched pair; `change` finds an existing one and runs
 * the step for the number sent. Steps first check that the state and the member's side allow them,
 * then alter the appointment in place, and except for a withdrawn offer they also write a message
 * into the chat. At the end `change` sets `untold`, from which the reminders learn whom to tell.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, Refusal } from '../../core/reply.ts';
import { isPast, otherIn } from '../../world/appointments.ts';
import type { Appointment } from '../../world/appointments.ts';
import type { Country } from '../../masters/index.ts';
import { writeMessage } from '../../world/deeds.ts';
import { reachable } from '../target.ts';

/** What the chat says about each step. */
const messages = {
  offer: { JP: 'デートの日程候補を送りました', ID: 'Mengusulkan tanggal kencan' },
  accept: { JP: 'デートの日程が決まりました', ID: 'Tanggal kencan disepakati' },
  decline: { JP: '日程が合いませんでした', ID: 'Tanggalnya tidak cocok' },
  cancel: { JP: 'デートのキャンセルを申請しました', ID: 'Meminta pembatalan kencan' },
  cancelled: { JP: 'デートがキャンセルされました', ID: 'Kencan dibatalkan' },
} satisfies Record<string, Record<Country, string>>;

/**
 * The text is in the language of the sender's country, whichever country the other one is in. The
 * message carries the appointment's id as its option.
 */
function tell(request: MemberRequest, appointment: Appointment, what: keyof typeof messages): void {
  const { me, world } = request;
  const other = world.account(otherIn(appointment, me.id))!;
  writeMessage(request, me, other, {
    type: 'appointment',
    content: messages[what][me.country],
    optionId: appointment.id,
  });
}

/** The rows of the form, as "Mon Dec 21 2026 13:00:00 GMT+0900"; those left empty count for nothing. */
function times({ body }: MemberRequest): string[] {
  // An empty row parses to NaN and drops out, as does a time that is already over. The example
  // above becomes "2026-12-21T04:00:00.000Z". With nothing left the request is refused, so an
  // offer has at least one time.
  const found = body
    .text('target_dates')
    .split(',')
    .map((text) => Date.parse(text))
    .filter((time) => !Number.isNaN(time) && time > Date.now())
    .map((time) => new Date(time).toISOString());
  if (found.length === 0) throw new Refusal('missing', errorCode.lackRequestParam);
  return found;
}

const create = memberCall('POST', '/v3/users/appointments', 'query', (request) => {
  const { me, world, body } = request;
  const other = reachable(request, body.number('target_user_id'));
  if (!world.bonds.matched(me.id, other.id)) throw new Refusal('notMatched', errorCode.denied);
  // One active date for a pair at a time; a new time for an open offer goes through step 0
  // instead.
  if (world.appointments.active(me.id, other.id)) throw new Refusal('dateIsPlanned', errorCode.denied);
  // The times are read before `offer` is called, so a form without a usable time is refused before
  // an appointment exists.
  tell(request, world.appointments.offer(me.id, other.id, times(request)), 'offer');
  return done();
});

type Step = (request: MemberRequest, appointment: Appointment) => void;

/** The other one may have been quicker: then this step has become impossible. */
const possible = (is: boolean) => {
  // Throwing here ends the request before the step has changed anything, as long as the check
  // comes first in the step.
  if (!is) throw new Refusal('dateHasChanged', errorCode.denied);
};

const isOpenTo = (appointment: Appointment, member: number) =>
  appointment.to === member && appointment.status === 'offer';
const isOfferOf = (appointment: Appointment, member: number) =>
  appointment.from === member && appointment.status === 'offer';

/** By the numbers under which clients ask for them. */
const steps: Record<number, Step> = {
  // The one who made the offer replaces its times; the status stays an offer and the other one can
  // still answer.
  0: (request, appointment) => {
    possible(isOfferOf(appointment, request.me.id));
    appointment.dates = request.world.appointments.dates(times(request));
    tell(request, appointment, 'offer');
  },
  1: (request, appointment) => {
    possible(isOpenTo(appointment, request.me.id));
    const { dates } = appointment;
    // Without an id the first of the offered times is meant. An id that is not among them finds
    // nothing and is refused below, and so is a time that has passed since the offer was made.
    const wanted = request.body.number('user_appointment_detail_id') ?? dates[0]?.id;
    const chosen = dates.find(({ id }) => id === wanted);
    possible(chosen !== undefined && Date.parse(chosen.at) > Date.now());
    // Sets the mark on every time, so exactly one is selected afterwards.
    for (const date of dates) date.selected = date === chosen;
    appointment.status = 'offer_confirmed';
    appointment.answeredAt = new Date().toISOString();
    tell(request, appointment, 'accept');
  },
  2: (request, appointment) => {
    // Either side may ask to cancel, but not once the date is past. `cancelledBy` keeps who asked,
    // because step 3 takes the consent from the other side alone.
    possible(appointment.status === 'offer_confirmed' && !isPast(appointment));
    appointment.status = 'cancel_offer';
    appointment.cancelledBy = request.me.id;
    tell(request, appointment, 'cancel');
  },
  3: (request, appointment) => {
    possible(appointment.status === 'cancel_offer' && appointment.cancelledBy !== request.me.id);
    appointment.status = 'cancel_confirmed';
    tell(request, appointment, 'cancelled');
  },
  4: (request, appointment) => {
    possible(isOpenTo(appointment, request.me.id));
    appointment.status = 'offer_rejected';
    tell(request, appointment, 'decline');
  },
  // Withdraws an offer that has not been answered. Nothing is written into the chat.
  5: (request, appointment) => {
    possible(isOfferOf(appointment, request.me.id));
    appointment.status = 'self_canceld';
  },
};

/** Answers to what the other one has asked: these are what reminders tell of. */
const answers: readonly number[] = [1, 3, 4];

const change = memberCall('PATCH', '/v3/users/appointments/:appointmentId', 'query', (request) => {
  const { me, world, query, body } = request;
  const appointment = world.appointments.find(me.id, query.number('appointmentId') ?? 0);
  if (!appointment) throw new Refusal('missing', errorCode.notFound, 404);
  // A missing status becomes -1, which has no step, so it is refused instead of passing for 0, a
  // real step.
  const code = body.number('status') ?? -1;
  const step = steps[code];
  if (!step) throw new Refusal('missing', errorCode.lackRequestParam);
  step(request, appointment);
  // Runs after the step, so a refused one leaves the mark alone. With status 1 the one who made
  // the offer is to be told; with 0, 2 or 5 an older mark is cleared. A request to cancel still
  // shows up in the reminders, through its status.
  appointment.untold = answers.includes(code) ? otherIn(appointment, me.id) : null;
  return done();
});

export const appointmentWriteCalls = [create, change];
