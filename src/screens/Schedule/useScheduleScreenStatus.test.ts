/*
 * Pins down which flags `scheduleScreenStatus` sets for a date, as member 7 sees it on a Tuesday
 * at noon. `shown` builds a record from a few fields, runs the function and joins the names of the
 * flags that are true, so that a row of the table can expect a plain string. An empty string means
 * that no flag is set.
 */
import dayjs from 'dayjs';

import type { ScheduleRecord } from '@/features/schedule/records';
import type { ScheduleStatus } from '@/features/schedule/status';

import { scheduleScreenStatus } from './useScheduleScreenStatus';

const [me, other] = [7, 9];
/**
 * Lies between the two candidates: `monday` is past, `friday` still ahead.
 */
const now = dayjs('2026-12-22 12:00');
const monday = '2026-12-21 18:00';
const friday = '2026-12-25 18:00';

interface Given {
  status?: ScheduleStatus;
  /** Who offered it, and who asked to call it off. */
  by?: number;
  times?: string[];
  agreed?: string;
}

/**
 * `agreed` has an effect only if it is among `times`, since it marks the equal one as selected.
 */
function shown({ status = 'offer', by = me, times = [monday, friday], agreed }: Given | undefined = {}) {
  const schedule = {
    status,
    offerUserId: by,
    offeredUserId: by === me ? other : me,
    cancelOfferUserId: status.startsWith('cancel') ? by : null,
    targetDates: times.map((time, id) => ({ id, dateTime: dayjs(time), selected: time === agreed })),
  };
  const found = scheduleScreenStatus(schedule as ScheduleRecord, me, now);
  // The names come in the order in which the function returns its flags, so the expected strings
  // depend on that order.
  return Object.entries(found)
    .filter(([, is]) => is)
    .map(([name]) => name)
    .join(' ');
}

const confirmed = { status: 'offer_confirmed' } as const;
// In the row with `soon` that time is NaN, `Math.max` gives NaN too, and `now > NaN` is false: one
// past time beside it doesn't make the offer over.
it.each<[string, Given, string]>([
  ['an own offer', {}, ''],
  ['an own offer that is over', { times: [monday] }, 'isDetail isInvalidSchedule'],
  ['an own offer with a time that can’t be read', { times: [monday, 'soon'] }, ''],
  ['an offer of the other one', { by: other }, 'isChoose'],
  [
    'one that is over, which can still be declined',
    { by: other, times: [monday] },
    'isChoose isDetail isInvalidSchedule',
  ],
  ['a date that is agreed', { ...confirmed, agreed: friday }, 'isDetail'],
  [
    'one that was agreed for an earlier day than another candidate',
    { ...confirmed, agreed: monday },
    'isDetail isInvalidSchedule',
  ],
  [
    'one that the member wants to call off',
    { status: 'cancel_offer', agreed: friday },
    'isDetail isRequestCancel',
  ],
  [
    'one that the other wants to call off',
    { status: 'cancel_offer', by: other, agreed: friday },
    'isDetail isRequestedCancel',
  ],
  ['one that was called off', { status: 'cancel_confirmed', agreed: friday }, 'isDetail isInvalidSchedule'],
  ['one that was declined', { status: 'offer_rejected' }, 'isDetail isInvalidSchedule'],
  ['one that was taken back', { status: 'self_canceld', by: other }, 'isDetail isInvalidSchedule'],
])('%s', (_, given, expected) => {
  expect(shown(given)).toBe(expected);
});

it('no date is neither over nor anything else', () => {
  expect(Object.values(scheduleScreenStatus(undefined, me, now))).toEqual([
    false,
    false,
    false,
    false,
    false,
  ]);
});
