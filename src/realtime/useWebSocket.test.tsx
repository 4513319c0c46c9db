/*
 * Plays the service's end of a socket that carries a member's counts. The mocked `io` records a
 * `Line` in `lines`; `listen` empties that list, renders the hook, waits for the socket code and
 * connects the first line. The tests then let a line speak and compare what was sent over it with
 * what reached `heard`. As the list is emptied in `listen`, a test has to call that before it
 * reads `lines`.
 */
import { act, renderHook } from '@testing-library/react-native';
import { io } from 'socket.io-client';

import type { LastMessage } from './records';
import { useWebSocket, type CountersSocket } from './useWebSocket';

jest.mock('@/platform/settings/settings', () => ({
  settings: { WEB_SOCKET_API_URL: 'https://sockets.example', WEB_SOCKET_ROOM_PREFIX: 'test' },
}));
jest.mock('socket.io-client', () => ({ io: jest.fn() }));

type Handler = (argument?: unknown) => void;

/** A connection whose other end is the test. */
class Line {
  handlers = new Map<string, Handler>();
  sent: unknown[] = [];
  connected = false;
  /** Whether the library goes on trying by itself. */
  active = false;
  on = (event: string, handler: Handler) => void this.handlers.set(event, handler);
  emit = (...message: unknown[]) => void this.sent.push(message);
  removeAllListeners = () => this.handlers.clear();
  /**
   * The assignment is evaluated as the argument, before `says` runs, so handlers find `connected`
   * true. `disconnect` does the same with false, and so tells its handlers of a closing from this
   * side too.
   */
  connect = () => this.says('connect', (this.connected = true));
  disconnect = () => this.says('disconnect', (this.connected = false));
  says(event: string, argument?: unknown) {
    this.handlers.get(event)?.(argument);
  }
}

const lines: Line[] = [];
/** The code for sockets is loaded when it is first needed. */
const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 0)));

/**
 * `room` and `timestamp` are what `LastMessage` requires; without them a bad count would fail for
 * the wrong reason.
 */
const counts = (fields: object) => JSON.stringify({ room: 'r', timestamp: 1, ...fields });

async function listen(key: string | undefined) {
  lines.length = 0;
  jest.mocked(io).mockImplementation(() => {
    const line = new Line();
    lines.push(line);
    return line as never;
  });
  const heard: LastMessage[] = [];
  const onMessage = (message: LastMessage) => void heard.push(message);
  const hook = await renderHook<CountersSocket, { uniqueKey?: string }>(
    ({ uniqueKey }) => useWebSocket(uniqueKey, onMessage),
    { initialProps: { uniqueKey: key } },
  );
  await settle();
  // A member without a key has no line, hence the `?.`.
  await act(async () => lines[0]?.connect());
  return { hook, heard };
}

it('joins the member’s room again after each connection, and passes on every count', async () => {
  const { heard } = await listen('aoi');
  const [line] = lines;
  await act(async () => {
    line?.disconnect();
    line?.connect();
    line?.says('add_message', counts({ new_message: 1, new_visitor: 2 }));
    line?.says('add_message', counts({ new_message: 1 }));
  });
  // Twice: once for the connection that `listen` made, once after the cut.
  expect(line?.sent).toEqual(Array(2).fill(['change_current_room', { room: 'test+aoi' }]));
  expect(heard.map(({ newMessage, newVisitor }) => [newMessage, newVisitor])).toEqual([
    [1, 2],
    [1, undefined],
  ]);
});

// The last column counts all joinings, the one in `listen` included: 2 means one more within ten
// seconds, 1 means none.
it.each([
  ['closed', 'disconnect', 'io server disconnect', 2],
  ['refused', 'connect_error', new Error('busy'), 2],
  ['left for a chat', 'disconnect', 'io client disconnect', 1],
])('after a line was %s, the room is joined so often', async (_, event, argument, joined) => {
  await listen('aoi');
  jest.useFakeTimers();
  await act(async () => lines[0]?.says(event, argument));
  await act(async () => jest.advanceTimersByTime(10_000));
  expect(lines[0]?.sent).toHaveLength(joined);
  jest.useRealTimers();
});

it('drops what is no proper message', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { heard } = await listen('aoi');
  for (const text of ['', '{', 'null', counts({ new_message: '1' }), JSON.stringify({ room: 'r' }), {}]) {
    lines[0]?.says('add_message', text);
  }
  expect(heard).toEqual([]);
  complaints.mockRestore();
});

it('never tells the next member the counts of the last one', async () => {
  const { hook, heard } = await listen('aoi');
  const [aoi] = lines;
  await hook.rerender({ uniqueKey: undefined });
  expect(hook.result.current.isConnected).toBe(false);
  await hook.rerender({ uniqueKey: 'ren' });
  await settle();
  await act(async () => lines[1]?.connect());
  // The former member's line speaks last, when the new one is already connected, which is when a
  // leftover handler would show.
  aoi?.says('add_message', counts({ new_message: 9 }));
  expect(heard).toEqual([]);
  expect(lines[1]?.sent).toEqual([['change_current_room', { room: 'test+ren' }]]);
});

it('opens nothing for a member without a key', async () => {
  await listen(undefined);
  expect(lines).toHaveLength(0);
});
