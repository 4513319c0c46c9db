import dayjs from 'dayjs';

import { formatMeetUpTime, TimeZone } from './meetUpTime';

const lateInTheYear = () => dayjs('2026-12-31T23:30:00');

it.each([
  ['2026-12-31T00:00:00', 'Today 12/31 Evening'],
  ['2027-01-01T12:00:00', 'Tomorrow 1/1 Evening'],
  ['2027-01-02T00:00:00', '1/2 Evening'],
])('calls a date on %s "%s"', (day, text) => {
  expect(formatMeetUpTime(lateInTheYear, day, TimeZone.Evening)).toBe(text);
});
