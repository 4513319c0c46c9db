import { useEffect, useState } from 'react';
import type { Socket } from 'socket.io-client';

import { crashReports } from '@/platform/crashReports/crashReports';
import { settings } from '@/platform/settings/settings';

import { Event } from './events';
import type { LastMessage } from './records';

export interface CountersSocket {
  isConnected: boolean;
  /** Absent until the first connection. */
  socket?: Socket;
  connect?: () => void;
  disconnect?: () => void;
}

/** After the server itself has closed or refused a line, the library leaves it closed. */
const pauseMs = 5000;

const disconnected: CountersSocket = { isConnected: false };

export const ownRoom = (uniqueKey: string) => `${settings.WEB_SOCKET_ROOM_PREFIX}+${uniqueKey}`;

/**
 * Keeps the member's own room open and passes on every message of it: a count that arrives twice is
 * news twice, since the member may have read in between. Ends with the key, so that nobody sees
 * another member's counts.
 */
export function useWebSocket(
  uniqueKey: string | undefined,
  onMessage: (message: LastMessage) => void,
): CountersSocket {
  const [state, setState] = useState(disconnected);

  useEffect(() => {
    if (!uniqueKey) return undefined;
    let socket: Socket | undefined;
    let isOver = false;
    let retry: ReturnType<typeof setTimeout> | undefined;

    async function open(key: string) {
      // Nobody who is signed out needs this code.
      const [{ io }, { parseLastMessage }] = await Promise.all([
        import('socket.io-client'),
        import('./lastMessage'),
      ]);
      if (isOver) return;
      const opened = io(settings.WEB_SOCKET_API_URL, { transports: ['websocket'], forceNew: true });
      socket = opened;
      const connect = () => void opened.connect();
      const disconnect = () => void (opened.connected && opened.disconnect());
      const connectLater = () => {
        clearTimeout(retry);
        retry = setTimeout(connect, pauseMs);
      };

      opened.on(Event.connect, () => {
        opened.emit(Event.changeCurrentRoom, { room: ownRoom(key) });
        setState({ isConnected: true, socket: opened, connect, disconnect });
      });
      opened.on(Event.disconnect, (reason: string) => {
        setState((current) => ({ ...current, isConnected: false }));
        if (reason === 'io server disconnect') connectLater();
      });
      opened.on(Event.error, connect);
      opened.on(Event.connectError, () => {
        if (!opened.active) connectLater();
      });
      opened.on(Event.addMessage, (text: unknown) => {
        const message = parseLastMessage(text);
        if (message) onMessage(message);
      });
    }
    open(uniqueKey).catch((error: unknown) => crashReports.report(error));

    return () => {
      isOver = true;
      clearTimeout(retry);
      socket?.removeAllListeners();
      socket?.disconnect();
      setState(disconnected);
    };
  }, [uniqueKey, onMessage]);

  return state;
}
