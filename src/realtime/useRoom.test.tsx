/*
 * Drives the room hooks against a fake socket and checks what they join, hear, retry and close.
 * The mocked `io` puts a new `Line` into `lines`, and the tests play the service by making that
 * line answer, cut or speak. `listen` renders the hook, waits for the socket code and answers the
 * first connection; `heard` then collects joinings and messages in one order. Fake timers may
 * start only after `listen`, because `settle` waits on a real timeout.
 */
import { act, renderHook } from '@testing-library/react-native';
import { io } from 'socket.io-client';

import { onReachabilityChange } from '@/platform/reachability/reachability';

import type { LastMessage } from './records';
import { useRoom } from './useRoom';
import { useWebSocket } from './useWebSocket';

// Jest lifts these mocks above the imports, so `useRoom` and what it loads get them. The prefix is
// what later makes the member's room `test+aoi`.
jest.mock('@/platform/settings/settings', () => ({
  settings: { WEB_SOCKET_API_URL: 'https://sockets.example', WEB_SOCKET_ROOM_PREFIX: 'test' },
}));
jest.mock('@/platform/reachability/reachability', () => ({ onReachabilityChange: jest.fn() }));
jest.mock('socket.io-client', () => ({ io: jest.fn() }));

type Handler = (argument?: unknown) => void;

/** A connection whose other end is the test. */
class Line {
  handlers = new Map<string, Handler>();
  rooms: unknown[] = [];
  connected = false;
  /** Whether the service takes the next attempt. */
  isServed = true;
  /**
   * Starts at 1 because opening the line through `io` counts as the first attempt; `connect` adds
   * the later ones.
   */
  attempts = 1;
  on = (event: string, handler: Handler) => void this.handlers.set(event, handler);
  emit = (_: string, { room }: { room: string }) => void this.rooms.push(room);
  removeAllListeners = () => this.handlers.clear();
  /**
   * Answers within the call, so a test can look at the outcome right after whatever led to
   * `connect`.
   */
  connect = () => {
    this.attempts += 1;
    this.answer();
  };
  /**
   * Silent, unlike `cut`: closing from this side tells the handlers nothing.
   */
  disconnect = () => void (this.connected = false);
  answer() {
    this.connected = this.isServed;
    this.says(this.isServed ? 'connect' : 'connect_error');
  }
  cut() {
    this.connected = false;
    this.says('disconnect');
  }
  says(event: string, argument?: unknown) {
    this.handlers.get(event)?.(argument);
  }
}

const lines: Line[] = [];
/**
 * The newest connection. The cast hides that there may be none, so look at `lines.length` first
 * where that can happen.
 */
const line = () => lines.at(-1) as Line;

beforeEach(() => {
  lines.length = 0;
  jest.mocked(onReachabilityChange).mockReturnValue(() => undefined);
  jest.mocked(io).mockImplementation(() => {
    lines.push(new Line());
    return line() as never;
  });
});
// Runs after a failed test too; timers left fake would keep `settle` in the next test waiting
// forever.
afterEach(() => jest.useRealTimers());

/** The code for sockets is loaded when it is first needed. */
const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 0)));

async function listen(first: string | undefined, keepsConnection = false) {
  const heard: unknown[] = [];
  const { rerender, unmount } = await renderHook<void, { room?: string }>(
    ({ room }) =>
      // Written in place, as most callers do: new functions at every drawing.
      useRoom(room, {
        // `room` is that of the drawing whose function runs, so `heard` shows under which room a
        // message was passed on.
        onMessage: (message) => void heard.push([room, message.text]),
        onJoined: (isAgain) => void heard.push(isAgain ? 'joined again' : 'joined'),
        keepsConnection,
      }),
    { initialProps: { room: first } },
  );
  const enter = async (room: string | undefined) => {
    await rerender({ room });
    await settle();
  };
  await settle();
  // Without a room no line exists, and a second listener to the same room finds one that is
  // connected; answering that again would tell `connect` twice.
  if (lines.length > 0 && !line().connected) line().answer();
  return { heard, enter, unmount };
}

const text = (said: string) => JSON.stringify({ text: said });

it('joins its room after each connection, and tells a first joining from one after a cut', async () => {
  const { heard, enter } = await listen('aoi+ren');
  line().says('add_message', text('hello'));
  line().says('add_message', { data: { text: 'as a record' } });
  await enter('aoi+ren');
  jest.useFakeTimers();
  line().cut();
  await jest.advanceTimersByTimeAsync(1000);
  line().says('add_message', text('again'));
  expect(lines).toHaveLength(1);
  expect(line().rooms).toEqual(['aoi+ren', 'aoi+ren']);
  expect(heard).toEqual([
    'joined',
    ['aoi+ren', 'hello'],
    ['aoi+ren', 'as a record'],
    'joined again',
    ['aoi+ren', 'again'],
  ]);
});

it('may have missed messages, too, when it was long before it got into its room', async () => {
  jest.mocked(io).mockImplementationOnce(() => {
    lines.push(Object.assign(new Line(), { isServed: false }));
    return line() as never;
  });
  // `listen` gets `connect_error` as its answer here, so nothing is joined yet.
  const { heard } = await listen('aoi+ren');
  expect(heard).toEqual([]);
  line().isServed = true;
  jest.mocked(onReachabilityChange).mock.lastCall?.[0](true);
  expect(heard).toEqual(['joined again']);
});

it('waits longer after each failure, but no longer than the network is away', async () => {
  await listen('aoi+ren');
  jest.useFakeTimers();
  line().isServed = false;
  line().cut();
  await jest.advanceTimersByTimeAsync(60_000);
  const inTheFirstMinute = line().attempts;
  // The count includes the opening, so this asks for at least four retries in the first minute; at
  // most four may follow in the second.
  expect(inTheFirstMinute).toBeGreaterThan(4);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(line().attempts - inTheFirstMinute).toBeLessThanOrEqual(4);

  line().isServed = true;
  jest.mocked(onReachabilityChange).mock.lastCall?.[0](true);
  expect(line().connected).toBe(true);
  const { attempts } = line();
  // A retry still pending from the outage would show up as one more attempt.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(line().attempts).toBe(attempts);
});

it('never mixes the messages of two rooms', async () => {
  const { heard, enter, unmount } = await listen('aoi+ren');
  const [former] = lines;
  await enter('aoi+sho');
  line().answer();
  // The former line speaks after the new one has joined; its words must reach nobody.
  former?.says('add_message', text('for ren'));
  line().says('add_message', text('for sho'));
  expect(heard).toEqual(['joined', 'joined', ['aoi+sho', 'for sho']]);
  await enter(undefined);
  expect(lines.map(({ connected }) => connected)).toEqual([false, false]);
  await unmount();
});

it('changes rooms over one connection where that is asked for', async () => {
  const { heard, enter } = await listen('start_call_aoi', true);
  await enter('call');
  line().says('add_message', text('ended'));
  await enter('start_call_aoi');
  expect(lines).toHaveLength(1);
  expect(line().rooms).toEqual(['start_call_aoi', 'call', 'start_call_aoi']);
  // Coming back to a room by choice counts as a plain joining, with `isAgain` false.
  expect(heard).toEqual(['joined', 'joined', ['call', 'ended'], 'joined']);
  await enter(undefined);
  expect(line().connected).toBe(false);
});

it('hears one room over one connection, which ends with the last who hears it', async () => {
  const strip = await listen('live');
  const list = await listen('live');
  expect(lines).toHaveLength(1);
  line().says('add_message', text('started'));
  await strip.unmount();
  line().says('add_message', text('ended'));
  jest.useFakeTimers();
  line().cut();
  await jest.advanceTimersByTimeAsync(1000);
  expect(strip.heard).toEqual(['joined', ['live', 'started']]);
  expect(list.heard).toEqual(['joined', ['live', 'started'], ['live', 'ended'], 'joined again']);
  expect(line().connected).toBe(true);

  await list.unmount();
  expect(line().connected).toBe(false);
  jest.useRealTimers();
  await listen('live');
  expect(lines).toHaveLength(2);
});

it('closes a connection that was left before it could be opened', async () => {
  const { unmount } = await renderHook(() => useRoom('aoi+ren', { onMessage: () => undefined }));
  await unmount();
  await settle();
  // Passes if no line was made, or if one was made and stripped of its handlers.
  expect(lines.filter(({ handlers }) => handlers.size > 0)).toEqual([]);
});

it('passes on the counts of the member’s own room, and drops what is no proper message', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const heard: LastMessage[] = [];
  await renderHook(() => useWebSocket('aoi', { onMessage: (message) => void heard.push(message) }));
  await settle();
  line().answer();
  expect(line().rooms).toEqual(['test+aoi']);

  const counts = (fields: object) => JSON.stringify({ room: 'r', timestamp: 1, ...fields });
  // In turn: two texts that aren't JSON, JSON that is no record, a count as a string, no
  // timestamp, and an object without `data`.
  for (const bad of ['', '{', 'null', counts({ new_message: '1' }), JSON.stringify({ room: 'r' }), {}]) {
    line().says('add_message', bad);
  }
  expect(heard).toEqual([]);
  line().says('add_message', counts({ new_message: 1, new_visitor: 2 }));
  line().says('add_message', counts({ new_message: 1, message: { message_type: 'of tomorrow' } }));
  expect(heard.map(({ newMessage, newVisitor }) => [newMessage, newVisitor])).toEqual([
    [1, 2],
    [1, undefined],
  ]);
  complaints.mockRestore();
});
