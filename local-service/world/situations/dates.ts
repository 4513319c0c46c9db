import { ago, dayIn, timeIn } from '../../core/times.ts';
import type { Account } from '../account.ts';
import { isPast } from '../appointments.ts';
import type { Appointment, AppointmentStatus } from '../appointments.ts';
import type { World } from '../world.ts';
import { invented, match } from './people.ts';
import type { Situations } from './types.ts';

const dayMs = 86_400_000;

/** A time on a day counted from today, as the member's country reads it. What is left of today may be short. */
function on(member: Account, days: number, time: string): string {
  const timeOn = (later: number, hour: string) =>
    timeIn(member.country, dayIn(member.country, Date.now() + later * dayMs), hour);
  const at = timeOn(days, time);
  const isOver = days === 0 && Date.parse(at) < Date.now();
  return isOver ? new Date(Date.parse(timeOn(1, '00:00')) - 1).toISOString() : at;
}

interface Plan {
  status: AppointmentStatus;
  /** The first one is chosen, unless it is still an offer. */
  times: string[];
  isOwn?: boolean;
  /** The member hasn't heard of it yet. */
  isNews?: boolean;
}

/** For a date ahead, the newest message in the chat leads to it. */
function arrange(world: World, member: Account, other: Account, plan: Plan): void {
  const { status, times, isOwn = false, isNews = false } = plan;
  const [from, to] = isOwn ? [member, other] : [other, member];
  match(world, member, other, 9000);
  const appointment = world.appointments.offer(from.id, to.id, times);
  const isAnswered = status !== 'offer' && status !== 'offer_rejected';
  Object.assign(appointment, {
    status,
    dates: appointment.dates.map((date, place) => ({ ...date, selected: isAnswered && place === 0 })),
    answeredAt: status === 'offer' ? null : ago(60),
    cancelledBy: status.startsWith('cancel') ? (isOwn ? member : other).id : null,
    untold: isNews ? member.id : null,
  } satisfies Partial<Appointment>);
  if (isPast(appointment)) return;
  world.chats.add(from.id, to.id, {
    type: 'appointment',
    content: from.country === 'JP' ? 'デートの日程候補を送りました' : 'Mengusulkan tanggal kencan',
    optionId: appointment.id,
    isRead: true,
  });
}

/** One with each invented member after the first `skipped`. */
const withEach = (world: World, member: Account, plans: readonly Plan[], skipped = 0): void =>
  invented(world, member, skipped + plans.length)
    .slice(skipped)
    .forEach((other, place) => arrange(world, member, other, plans[place]!));

/** Once a week, the latest some days ago. */
const pastDates = (member: Account, count: number): Plan[] =>
  Array.from({ length: count }, (_, place) => ({
    status: 'offer_confirmed',
    times: [on(member, -3 - place * 7, '19:00')],
    isOwn: place % 2 === 0,
  }));

export const dateSituations: Situations = {
  dates: {
    about: 'dates today, tomorrow and on 25 past days, offers of both sides, and a request to cancel',
    apply: (world, members) => {
      for (const member of members) {
        withEach(world, member, [
          { status: 'offer_confirmed', times: [on(member, 0, '21:00'), on(member, 5, '12:00')] },
          { status: 'offer_confirmed', times: [on(member, 1, '18:30')], isOwn: true },
          {
            status: 'offer',
            times: [on(member, 2, '11:00'), on(member, 3, '19:15'), on(member, 9, '10:00')],
          },
          { status: 'offer', times: [on(member, 4, '13:00')], isOwn: true },
          { status: 'cancel_offer', times: [on(member, 6, '17:45')] },
          ...pastDates(member, 25),
        ]);
      }
    },
  },
  'past dates': {
    about: 'a date in some days, and three past ones',
    apply: (world, members) => {
      for (const member of members) {
        const ahead: Plan = { status: 'offer_confirmed', times: [on(member, 4, '18:30')] };
        // The first ones are new matches, who haven't written yet.
        withEach(world, member, [ahead, ...pastDates(member, 3)], 4);
      }
    },
  },
  'every reminder': {
    about: 'all that members are reminded of about their dates, at once',
    apply: (world, members) => {
      for (const member of members) {
        const later = [on(member, 3, '19:00')];
        withEach(world, member, [
          { status: 'offer_confirmed', times: [on(member, 0, '21:00')], isOwn: true, isNews: true },
          { status: 'offer_confirmed', times: [on(member, 1, '12:00')] },
          { status: 'offer_confirmed', times: [on(member, 1, '20:00')] },
          { status: 'offer', times: later },
          { status: 'cancel_offer', times: later },
          { status: 'offer_rejected', times: later, isOwn: true, isNews: true },
          { status: 'cancel_confirmed', times: later, isOwn: true, isNews: true },
          { status: 'offer_confirmed', times: later },
        ]);
        // Whoever was to be met last has left the service.
        invented(world, member, 8).at(-1)!.deletedAt = ago(30);
      }
    },
  },
};
