/** The times that can be offered for a date: quarters of an hour, in the next thirty days. */
import dayjs, { type Dayjs } from 'dayjs';

/** Days on offer, with today. */
export const DateArrayLength = 30;
export const DateFormat = 'M/D(ddd)';
export const TimeFormat = 'H:mm';

const quarters = ['00', '15', '30', '45'];

/** The slots of a day; with an hour, those after it. */
export const generateDateTime = (hour = -1): string[] =>
  Array.from({ length: 24 }, (_, slot) => slot)
    .filter((slot) => slot > hour)
    .flatMap((slot) => quarters.map((minutes) => `${slot}:${minutes}`));

export const daysFrom = (now: Dayjs): Dayjs[] =>
  Array.from({ length: DateArrayLength }, (_, days) => now.add(days, 'day'));

/** A day that has passed, as one chosen shortly before midnight, counts as today. */
export const dayOnOffer = (day: Dayjs, now: Dayjs): Dayjs => (day.isBefore(now, 'day') ? now : day);

export const slotsOn = (day: Dayjs, now: Dayjs): string[] =>
  generateDateTime(day.isSame(now, 'day') ? now.hour() : undefined);

/** The chosen time, or the first one on offer; none where the day has no time left. */
export const offeredSlot = (slots: readonly string[], chosen: string): string | undefined =>
  slots.includes(chosen) ? chosen : slots[0];

/** What is stored for a chosen day and time. */
export function candidateAt(day: Dayjs, chosen: string, now: Dayjs): Dayjs | undefined {
  const offered = dayOnOffer(day, now);
  const slot = offeredSlot(slotsOn(offered, now), chosen);
  return slot === undefined ? undefined : dayjs(`${offered.format('YYYY-MM-DD')} ${slot.padStart(5, '0')}`);
}
