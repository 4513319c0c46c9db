/*
 * Renders the row from records as the lists hold them, passed through ofRow, so that the mapping
 * is tested along with the cell. Covered are the texts shown, the label for screen readers, the
 * date turning at midnight and the menu. The action sheet is mocked: nothing opens, and the test
 * reads from the mock which options the row offered and plays the member's choice itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showActionSheet } from '@/platform/actionSheet/actionSheet';
import { conversation } from '@/testing/talk';

import { MessageListCell } from './MessageListCell';
import { ofRow } from './ofRow';

jest.mock('@/platform/actionSheet/actionSheet', () => ({ showActionSheet: jest.fn() }));

type Given = Parameters<typeof conversation>;

const show = (match: Given[1], profile?: Given[2], menu = {}) =>
  render(<MessageListCell {...ofRow(conversation(9, match, profile))} {...menu} />);

const silent = { message: null, message_type: null };
const call = { message: null, message_type: 'video_call' } as const;

// The counts of 99 and 100 stand on both sides of the badge's limit, and the null sender of the
// missed call shows that an unknown sender counts as the partner. getByText compares whole texts
// by default, so '99' does not match a badge of '99+'.
it.each<[string, Given[1], Given[2], shown: string[], hidden: string[]]>([
  ['a conversation', {}, {}, ['Member 9 28 東京都', 'From 9'], ['0', 'Read more']],
  ['many unread messages', { unread_count: 100 }, {}, ['99+'], []],
  ['some unread messages', { unread_count: 99 }, { prof_address: null }, ['99', 'Member 9 28'], ['99+']],
  ['nobody having written', silent, {}, ['Say hello!'], []],
  [
    'a call that the partner missed',
    { ...call, lastest_message_sender_is_mine: true },
    {},
    ['No answer'],
    [],
  ],
  ['a missed call', { ...call, lastest_message_sender_is_mine: null }, {}, ['Missed call'], ['Say hello!']],
  ['the service’s own account', {}, { user_manager: true }, ['Member 9', 'From 9', 'Read more'], ['28']],
])('shows %s', async (_, match, profile, shown, hidden) => {
  await show(match, profile);
  shown.forEach((text) => expect(screen.getByText(text)).toBeTruthy());
  hidden.forEach((text) => expect(screen.queryByText(text)).toBeNull());
});

it('says to reading voices what pictures and colours show, and one plan only', async () => {
  // Both plans are given, yet the label goes from VIP straight to the caution, without GOLD.
  const both = { centurion_charging_member: true, centurion_badge_display: true, gold_charging_member: true };
  const cautioned = { ...both, yellowcard: true };
  await show({ unread_count: 3 }, cautioned);
  expect(screen.getByRole('button').props.accessibilityLabel).toMatch(
    /^Member 9 28 東京都, Online, VIP, This member has been cautioned, 3 unread, From 9, /,
  );
});

it('calls no message one of today after midnight', async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 20, 23, 50) });
  await show({ last_updated_at: new Date(2026, 4, 20, 8, 30).toISOString() });
  expect(screen.getByText('8:30')).toBeTruthy();
  // From 23:50 eleven minutes lead to 0:01 of the next day; act lets the row draw itself anew,
  // with no new props.
  await act(async () => jest.advanceTimersByTime(11 * 60_000));
  expect(screen.getByText('Yesterday')).toBeTruthy();
  jest.useRealTimers();
});

it.each([
  [false, 'Pin to top', 'pin 7+9'],
  [true, 'Unpin', 'release 7+9'],
])('offers in its menu what can be done (pinned: %s)', async (isShowPin, entry, done) => {
  const told: string[] = [];
  const menu = {
    isShowPin,
    onPressHideButton: (id: number) => told.push(`hide ${id}`),
    onPressFixTopButton: (room: string) => told.push(`pin ${room}`),
    onPressRelaseTopButton: (room: string) => told.push(`release ${room}`),
  };
  await show({}, {}, menu);
  await fireEvent(screen.getByRole('button'), 'longPress');
  const [sheet, choose] = jest.mocked(showActionSheet).mock.lastCall!;
  expect(sheet).toMatchObject({
    title: 'Member 9',
    options: ['Hide', entry, 'Cancel'],
    cancelButtonIndex: 2,
  });
  // Index 2 is Cancel, which has no entry behind it, so the three choices lead to two calls only.
  [0, 1, 2].forEach((index) => choose(index));
  expect(told).toEqual(['hide 9', done]);
});
