import type { Socket } from 'socket.io-client';

import { wire } from '@/api/record';
import { onAppStateChange } from '@/platform/appState/appState';
import { crashReports } from '@/platform/crashReports/crashReports';
import { onReachabilityChange } from '@/platform/reachability/reachability';
import { settings } from '@/platform/settings/settings';
import { currentCountry } from '@/store/instance';
import { pauseAfter } from '@/workflow/pauseAfter';

import { Event } from './events';

export type RoomMessage = Readonly<Record<string, unknown>>;

export interface RoomListener {
  /** Each message, as the service wrote it: check it before you use it. */
  onMessage: (message: RoomMessage) => void;
  /** The room is joined; `isAgain` after a cut or a vain attempt, when messages may have been missed. */
  onJoined?: (isAgain: boolean) => void;
}

export interface Connection {
  /** Moves to another room. Messages of the former one that are under way still arrive. */
  enter(room: string): void;
  isOpen(): boolean;
  close(): void;
}

/** A connection that breaks sooner than this counts as one more failure. */
const steadyMs = 10_000;

/** Messages come as text; what comes as a record holds its message in `data`. */
function readMessage(sent: unknown): RoomMessage | undefined {
  try {
    const message = typeof sent === 'string' ? (JSON.parse(sent) as unknown) : wire(sent).data;
    return typeof message === 'object' && message !== null ? (message as RoomMessage) : undefined;
  } catch {
    return undefined;
  }
}

/** One message that somebody can't use takes no other with it, nor the others who hear it. */
function deliver(message: RoomMessage, { onMessage }: RoomListener): void {
  try {
    onMessage(message);
  } catch (error) {
    crashReports.report(error);
  }
}

/**
 * A connection to the service's sockets, which sits in one room at a time. It comes back after every cut,
 * at once when the member returns or the network does, and ends only with `close`.
 */
export function openConnection(firstRoom: string, { onMessage, onJoined }: RoomListener): Connection {
  let room = firstRoom;
  let triedBefore: string | undefined;
  let socket: Socket | undefined;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;
  let connectedAt: number | undefined;
  let isClosed = false;

  function join(): void {
    socket?.emit(Event.changeCurrentRoom, { room });
    const isAgain = triedBefore === room;
    triedBefore = room;
    onJoined?.(isAgain);
  }

  function connectLater(): void {
    if (connectedAt !== undefined && Date.now() - connectedAt > steadyMs) failures = 0;
    connectedAt = undefined;
    triedBefore = room;
    clearTimeout(retry);
    failures += 1;
    retry = setTimeout(connect, pauseAfter(failures));
  }

  async function open(): Promise<void> {
    // Nobody who is signed out needs this code.
    const { io } = await import('socket.io-client');
    if (isClosed || socket) return;
    // The library's own way back leaves out the cuts that the service makes.
    socket = io(settings.WEB_SOCKET_API_URL, {
      transports: ['websocket'],
      forceNew: true,
      reconnection: false,
      // Some rooms have the same name in every country. Calls tell theirs by their address.
      query: { country: currentCountry()?.country_code ?? '' },
    });
    socket.on(Event.connect, () => {
      connectedAt = Date.now();
      join();
    });
    for (const end of [Event.disconnect, Event.connectError, Event.error]) socket.on(end, connectLater);
    socket.on(Event.addMessage, (text: unknown) => {
      const message = readMessage(text);
      if (message) deliver(message, { onMessage });
    });
  }

  function connect(): void {
    retry = undefined;
    if (socket) socket.connect();
    else open().catch(connectLater); // Its code couldn't be loaded.
  }

  function hurry(): void {
    if (retry === undefined) return;
    clearTimeout(retry);
    connect();
  }

  const stopListening = [
    onAppStateChange((state) => state === 'active' && hurry()),
    onReachabilityChange((isReachable) => isReachable && hurry()),
  ];
  connect();

  return {
    enter(next) {
      if (next === room) return;
      room = next;
      if (socket?.connected) join();
    },
    isOpen: () => socket?.connected ?? false,
    close() {
      isClosed = true;
      clearTimeout(retry);
      stopListening.forEach((stop) => stop());
      socket?.removeAllListeners();
      socket?.disconnect();
    },
  };
}

interface SharedRoom {
  connection: Connection;
  /** Everybody who hears the room, and whether they have been told that it is joined. */
  listeners: Map<RoomListener, boolean>;
}

const sharedRooms = new Map<string, SharedRoom>();

function openSharedRoom(room: string): SharedRoom {
  const listeners: SharedRoom['listeners'] = new Map();
  const toEach = (tell: (listener: RoomListener) => void) =>
    [...listeners.keys()].forEach((listener) => listeners.has(listener) && tell(listener));
  const connection = openConnection(room, {
    onMessage: (message) => toEach((listener) => deliver(message, listener)),
    onJoined: (isAgain) => toEach((listener) => tellJoined(listeners, listener, isAgain)),
  });
  const shared = { connection, listeners };
  sharedRooms.set(room, shared);
  return shared;
}

function tellJoined(listeners: SharedRoom['listeners'], listener: RoomListener, isAgain = false): void {
  const wasTold = listeners.get(listener) ?? false;
  listeners.set(listener, true);
  listener.onJoined?.(isAgain || wasTold);
}

/** Hears a room until the returned function is called. All who hear the same one share a connection. */
export function hearRoom(room: string, listener: RoomListener): () => void {
  const { connection, listeners } = sharedRooms.get(room) ?? openSharedRoom(room);
  listeners.set(listener, false);
  if (connection.isOpen()) tellJoined(listeners, listener);
  return () => {
    if (!listeners.delete(listener) || listeners.size > 0) return;
    sharedRooms.delete(room);
    connection.close();
  };
}
