/*
 * Checks which days and times are on offer and what is stored for a choice. The current moment is
 * passed in, so the clock of the machine plays no part. The cases keep to edges such as the last
 * hour of a day, midnight and the change of year.
 */
import dayjs from 'dayjs';

import { candidateAt, dayOnOffer, daysFrom, generateDateTime, slotsOn } from './candidateTimes';

const at = (time: string) => dayjs(`2026-12-21 ${time}`);
const tomorrow = at('12:00').add(1, 'day');
const format = 'YYYY-MM-DD HH:mm';

it('offers quarters of an hour, today only from the next full hour on', () => {
  expect(generateDateTime()).toHaveLength(96);
  expect([generateDateTime()[0], generateDateTime().at(-1)]).toEqual(['0:00', '23:45']);
  // At 14:05 the hours 15 to 23 are left, nine times four slots, so 36. From 23:00 on no hour
  // comes after, and the list is empty.
  const today = ['00:20', '14:05', '22:40', '23:00'].map((time) => slotsOn(at('00:00'), at(time)));
  expect(today.map((slots) => [slots[0], slots.length])).toEqual([
    ['1:00', 92],
    ['15:00', 36],
    ['23:00', 4],
    [undefined, 0],
  ]);
  expect(slotsOn(tomorrow, at('23:30'))).toHaveLength(96);
});

it('offers thirty days, each with a name of its own', () => {
  const days = daysFrom(at('23:59')).map((day) => day.format('M/D(ddd)'));
  expect([days[0], days[11], days.at(-1)]).toEqual(['12/21(Mon)', '1/1(Fri)', '1/19(Tue)']);
  expect(new Set(days).size).toBe(30);
});

it.each([
  ['the chosen time', tomorrow, '9:15', '14:05', '2026-12-22 09:15'],
  ['the first one on offer before anything is chosen', at('14:05'), '', '14:05', '2026-12-21 15:00'],
  [
    'the first one on offer in place of a time that is over',
    at('09:00'),
    '9:00',
    '14:05',
    '2026-12-21 15:00',
  ],
  ['nothing when the day has no time left', at('23:10'), '', '23:10', undefined],
  ['a day far ahead', at('10:00').add(50, 'day'), '10:00', '14:05', '2027-02-09 10:00'],
  ['today in place of yesterday', at('23:50').subtract(1, 'day'), '', '00:01', '2026-12-21 01:00'],
])('stores %s', (_, day, chosen, now, stored) => {
  expect(candidateAt(day, chosen, at(now))?.format(format)).toBe(stored);
  // The day on offer has to be the day stored, also where today took the place of yesterday.
  if (stored) expect(dayOnOffer(day, at(now)).format('YYYY-MM-DD')).toBe(stored.slice(0, 10));
});
