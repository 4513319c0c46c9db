/*
 * Tests an open chat room: the order of its rows, who the partner is, what it takes from the
 * socket, when it fetches again and what it shows after a failure. The socket hooks are mocks, so
 * a test renders the hook under test, picks the listener from the mock's last call and calls it as
 * the connection would. Outcomes are then read from the store's state, from the types of the
 * actions dispatched to it, or from the screen.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { fetchChatMessagesFailed } from '@/features/chat/actions';
import type { HeldMessage } from '@/features/chat/messages';
import { chatMessagesSelector } from '@/features/chat/selectors';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMessagesRequested, fetchMessagesSucceeded } from '@/features/messages/actions';
import { t } from '@/localization/translate';
import type { RoomListener } from '@/realtime/connection';
import type { SocketMessageType } from '@/realtime/records';
import { useRoom } from '@/realtime/useRoom';
import { useWebSocket } from '@/realtime/useWebSocket';
import { testStore } from '@/store/testStore';
import { conversation } from '@/testing/talk';

import { MessageList } from './messages/MessageList';
import { chatRows, rowKey } from './messages/rows';
import { useChatWebSocket } from './useChatWebSocket';
import { partnerSelector } from './usePartner';
import { useVisit } from './useVisit';

// The mocked socket hooks do nothing but record their arguments. A test has to read `lastCall`
// after the rendering that it is about, since each rendering passes a new listener.
jest.mock('@/realtime/useRoom', () => ({ useRoom: jest.fn() }));
jest.mock('@/realtime/useWebSocket', () => ({ useWebSocket: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables only if their
 * names begin with `mock`. `useIsFocused` reads this one at each call, so a test changes it and
 * renders again.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('@/widgets/hooks/useDisableHTTPErrorAlerts', () => ({ useDisableHTTPErrorAlerts: jest.fn() }));
jest.mock('@/widgets/hooks/useKarteTracking', () => ({ useKarteTracking: jest.fn() }));

const me = 7;
const partner = 9;
/**
 * Made of the two ids above: `partnerSelector` splits it at the plus sign and takes the id that is
 * not `me`.
 */
const roomId = '7+9';

/**
 * Logs in as member 7 with the key `own`, for tests in which ids are compared or room names are
 * built from keys. `actionTypes` is put on the store itself, so one value carries both.
 */
function signedIn() {
  const { store, actionTypes } = testStore([]);
  store.dispatch(loginSucceeded('token', { id: me, uniqueKey: 'own' } as PersonalInfo));
  return Object.assign(store, { actionTypes });
}

/**
 * A time without a zone is read as local time, and `chatRows` counts local days too, so the
 * expected days do not depend on the machine's zone.
 */
const at = (text: string, id: number) => ({ id, createdAt: new Date(text).getTime() }) as HeldMessage;

it('shows messages under their days, from the newest up', () => {
  const messages = [
    at('2026-01-06T00:01', 4),
    at('2026-01-05T23:58', 3),
    // Sent from a phone whose clock is late.
    at('2026-01-04T23:50', 2),
    at('2026-01-05T00:00', 1),
  ];
  const midnight = (day: string) => `day ${new Date(`${day}T00:00`).getTime()}`;
  // Built from the oldest message up: 1 opens 5 January, whose end then stands at 23:59:59.999.
  // Neither 2, dated the 4th, nor 3 is later than that, so they open no day; 4 does. The final
  // reversal puts each midnight behind the messages of its day.
  expect(chatRows(messages).map(rowKey)).toEqual([
    '4',
    midnight('2026-01-06'),
    '3',
    '2',
    '1',
    midnight('2026-01-05'),
  ]);
});

it('knows the partner of a room that a link has opened, once the lists are there', () => {
  const store = signedIn();
  const found = () => partnerSelector({ roomId })(store.getState());
  // Only the room's name is known so far: `7+9` without 7 leaves 9. `toEqual` overlooks the
  // `incomingBlock` that is present but undefined; `toStrictEqual` would fail on it.
  expect(found()).toEqual({ userId: partner });
  const row = conversation(partner, {}, { yellowcard: true });
  const page = { rows: [row], sent: 1, pageSize: 20, hasNewMatch: false };
  store.dispatch(fetchMessagesRequested({ filterType: 'matching' }));
  store.dispatch(
    fetchMessagesSucceeded({ fetchMessagesSucceeded: page, filterType: 'matching', pinned: false }),
  );
  expect(found()).toMatchObject({
    userId: partner,
    userName: 'Member 9',
    uniqueKey: 'key of 9',
    isYellowcard: true,
  });
});

/**
 * Each message gets the same `timestamp`, so the order expected in the store cannot come from
 * differing times.
 */
const told = (id: number, fromID: number, message_type: SocketMessageType['message_type']) => ({
  id,
  fromID,
  message_type,
  content: 'x',
  created_at: '',
  image_url: null,
  is_blur: false,
  option_id: null,
  timedays: null,
  timestamp: 1,
  gift_id: null,
});

it('takes from the socket what belongs into the room', async () => {
  const store = signedIn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(() => useChatWebSocket(roomId, { userId: partner, uniqueKey: 'key of 9' }, true), {
    wrapper,
  });
  // The room's name is the two keys sorted and joined, so both members arrive at it whichever key
  // comes first.
  const [room, { onMessage }] = jest.mocked(useRoom).mock.lastCall as [string, RoomListener];
  expect(room).toBe('key of 9+own');

  const hear = (...heard: Parameters<typeof told>) => onMessage(told(...heard));
  hear(1, partner, 'text');
  hear(2, me, 'text'); // In the room already.
  hear(3, me, 'video_call');
  hear(4, 12, 'text'); // A stranger.
  hear(5, me, 'appointment'); // The service writes it.
  const asksForDate = () => store.actionTypes().includes('RefreshSchedule');
  // The member's own appointment, 5, has been heard by now and asks for no schedule. The
  // partner's, 6, does.
  expect(asksForDate()).toBe(false);
  hear(6, partner, 'appointment');
  expect(asksForDate()).toBe(true);
  // The newest comes first; 2 and 4 have been dropped.
  expect(chatMessagesSelector(roomId)(store.getState()).map(({ id }) => id)).toEqual([6, 5, 3, 1]);
});

it('hears the partner in the member’s own room until a list has told the key', async () => {
  const store = signedIn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // Looks up the call anew each time, because the rendering with the key replaces the arguments.
  const heard = () => jest.mocked(useWebSocket).mock.lastCall!;
  const { rerender } = await renderHook(
    ({ uniqueKey }: { uniqueKey?: string }) => useChatWebSocket(roomId, { userId: partner, uniqueKey }, true),
    { wrapper, initialProps: {} },
  );
  const [ownRoom, { onMessage }] = heard();
  expect(ownRoom).toBe('own');
  const asked = () => store.actionTypes().filter((type) => type === 'RefreshMessageList').length;
  onMessage({ room: '', timestamp: 1, message: told(1, 12, 'text') });
  // Other people write into the member's own room too, and their messages must neither enter this
  // chat nor refresh the list.
  expect(asked()).toBe(0);
  onMessage({ room: '', timestamp: 1, message: told(2, partner, 'text') });
  expect(asked()).toBe(1);
  expect(chatMessagesSelector(roomId)(store.getState()).map(({ id }) => id)).toEqual([2]);
  await rerender({ uniqueKey: 'key of 9' });
  // Once the key is known, `useRoom` takes over. Without a name here, the partner's messages are
  // not heard through both hooks.
  expect(heard()[0]).toBeUndefined();
});

it.each([
  ['fetches what it missed after a cut', true, 1],
  ['leaves unread, while something covers the room, what was written during a cut', false, 0],
])('%s, and asks for the date that may have changed', async (_, isSeen, fetched) => {
  const { store, actionTypes } = testStore([]);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  await renderHook(() => useChatWebSocket(roomId, { userId: partner }, isSeen), { wrapper });
  // `true` means joined again after a cut. The schedule is asked for in both cases, the messages
  // only when `isSeen` is true.
  jest.mocked(useRoom).mock.lastCall?.[1].onJoined?.(true);
  expect(actionTypes()).toContain('RefreshSchedule');
  expect(actionTypes().filter((type) => type === 'FetchChatMessagesRequested')).toHaveLength(fetched);
});

it('fetches what was written meanwhile when the member comes back to the room', async () => {
  const { store, actionTypes } = testStore([]);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const fetched = () => actionTypes().filter((type) => type === 'FetchChatMessagesRequested').length;
  const { rerender, result } = await renderHook(() => useVisit(roomId, partner), { wrapper });
  const turn = (isFocused: boolean) => {
    // Has to be set before the rendering, which is when the mocked hook reads it. The last turn
    // leaves it true for the test that follows.
    mockIsFocused = isFocused;
    return rerender(undefined);
  };
  await turn(false);
  // The one fetch belongs to the opening of the room; leaving adds none, and coming back adds the
  // second.
  expect([result.current, fetched()]).toEqual([false, 1]);
  await turn(true);
  expect([result.current, fetched()]).toEqual([true, 2]);
});

it('takes no room that can’t be had for an empty one', async () => {
  const { store } = testStore([]);
  store.dispatch(fetchChatMessagesFailed({ request: { roomId: '' }, error: undefined }));
  await render(
    <Provider store={store}>
      <MessageList />
    </Provider>,
  );
  // The button of the failed view has to be there and the text for an empty room must not.
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.getByText(t('emptyView.failed.Button'))).toBeTruthy();
  expect(screen.queryByText(t('chat.empty.Match', { name: '' }))).toBeNull();
});
