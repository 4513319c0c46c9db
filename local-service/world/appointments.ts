export type AppointmentStatus =
  'offer' | 'offer_confirmed' | 'cancel_offer' | 'cancel_confirmed' | 'offer_rejected' | 'self_canceld';

/** A date that one member proposes to another, with some days to choose from. */
export interface Appointment {
  id: number;
  from: number;
  to: number;
  status: AppointmentStatus;
  dates: { id: number; at: string; selected: boolean }[];
  cancelledBy: number | null;
  offeredAt: string;
  answeredAt: string | null;
  /** Who hasn't been reminded yet of the other one's answer. */
  untold: number | null;
}

const inForce: readonly AppointmentStatus[] = ['offer', 'offer_confirmed', 'cancel_offer'];

/** The chosen date, or the last of those to choose from. */
export const dayOf = ({ dates }: Appointment): string =>
  dates.find(({ selected }) => selected)?.at ??
  dates
    .map(({ at }) => at)
    .toSorted()
    .at(-1) ??
  '';

export const isPast = (appointment: Appointment): boolean => Date.parse(dayOf(appointment)) < Date.now();

/** The two have a date ahead of them, or still talk about one. */
export const isActive = (appointment: Appointment): boolean =>
  inForce.includes(appointment.status) && !isPast(appointment);

/** They had agreed on it, and its time has come. */
export const hasTakenPlace = (appointment: Appointment): boolean =>
  ['offer_confirmed', 'cancel_offer'].includes(appointment.status) && isPast(appointment);

export const otherIn = ({ from, to }: Appointment, member: number): number => (from === member ? to : from);

export class Appointments {
  readonly #appointments = new Map<number, Appointment>();
  #nextId = 1;
  #nextDateId = 1;

  dates(times: string[]): Appointment['dates'] {
    return times.map((at) => ({ id: this.#nextDateId++, at, selected: false }));
  }

  offer(from: number, to: number, times: string[]): Appointment {
    const appointment: Appointment = {
      id: this.#nextId++,
      from,
      to,
      status: 'offer',
      dates: this.dates(times),
      cancelledBy: null,
      offeredAt: new Date().toISOString(),
      answeredAt: null,
      untold: null,
    };
    this.#appointments.set(appointment.id, appointment);
    return appointment;
  }

  /** The newest first. */
  of(member: number): Appointment[] {
    return [...this.#appointments.values()].filter(({ from, to }) => [from, to].includes(member)).reverse();
  }

  find(member: number, id: number): Appointment | undefined {
    return this.of(member).find((appointment) => appointment.id === id);
  }

  /** What the two have ahead of them. */
  active(one: number, other: number): Appointment | undefined {
    return this.of(one).find((appointment) => otherIn(appointment, one) === other && isActive(appointment));
  }
}
