/*
 * Checks which text a member's status gets, with the clock frozen and each translation replaced by
 * the last part of its key. The rows cover the precedence of privacy, the bounds between the
 * steps, and sign-in times that are unreadable, empty or in the future.
 */
import { getOnlineStatusText } from './onlineStatusText';

// "profileDetail.onlineStatus.Private" becomes "Private", so the rows don't depend on any
// language's wording.
jest.mock('@/localization/translate', () => ({ t: (key: string) => key.split('.').at(-1) }));

const now = Date.parse('2026-06-15T12:00:00Z');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * Reckoned from the same `now` as the frozen clock, so the bounds are hit to the millisecond:
 * exactly 24 hours is no longer below the first bound and falls into the next step.
 */
const hoursAgo = (hours: number) => new Date(now - hours * 3_600_000).toISOString();
const away = { isOnline: false, isPrivate: false, showDetailInfo: true };

it.each([
  ['private and online', { ...away, isPrivate: true, isOnline: true }, 'Private'],
  ['online', { ...away, isOnline: true }, 'Online'],
  ['not to be told', { ...away, showDetailInfo: false, currentSignInAt: hoursAgo(1) }, 'Offline'],
  ['just under a day away', { ...away, currentSignInAt: hoursAgo(23.99) }, 'Within24hours'],
  ['a day away', { ...away, currentSignInAt: hoursAgo(24) }, 'Within3days'],
  ['three days away', { ...away, currentSignInAt: hoursAgo(72) }, 'Within1week'],
  ['a week away', { ...away, currentSignInAt: hoursAgo(168) }, 'Offline'],
  ['there in the future', { ...away, currentSignInAt: hoursAgo(-1) }, 'Within24hours'],
  ['there at an unreadable time', { ...away, currentSignInAt: 'soon' }, 'Offline'],
  ['there at no time', { ...away, currentSignInAt: '' }, 'Offline'],
])('a member %s is %s', (_, status, expected) => {
  expect(getOnlineStatusText(status)).toBe(expected);
});
