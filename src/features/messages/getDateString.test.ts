import { getDateString } from './getDateString';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 12) }));
afterEach(() => jest.useRealTimers());

const at = (day: number, hour: number, minute = 0) => new Date(2026, 4, day, hour, minute).toISOString();

it.each([
  ['earlier today', at(20, 9, 5), '9:05'],
  ['just after midnight', at(20, 0), '0:00'],
  ['less than a day ago, yet yesterday', at(19, 23, 59), 'Yesterday'],
  ['this week', at(14, 1), 'Thursday'],
  ['a week ago', at(13, 23), '2026/5/13'],
  ['long ago', at(-20, 12), '2026/4/10'],
  ['tomorrow, on a phone whose clock is late', at(21, 1), 'Thursday'],
  ['never', '', ''],
  ['at no proper time', 'soon', ''],
])('says when somebody wrote: %s', (_, date, text) => expect(getDateString(date)).toBe(text));
