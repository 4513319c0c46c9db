import { useEffect, useState } from 'react';
import { io, type Socket } from 'socket.io-client';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { settings } from '@/platform/settings/settings';

import { Event } from './events';
import { LastMessage } from './records';

export interface CountersSocket {
  isConnected: boolean;
  /** Absent until the first connection. */
  socket?: Socket;
  connect?: () => void;
  disconnect?: () => void;
}

const disconnected: CountersSocket = { isConnected: false };

export const ownRoom = (uniqueKey: string) => `${settings.WEB_SOCKET_ROOM_PREFIX}+${uniqueKey}`;

export function parseLastMessage(text: unknown): LastMessage | undefined {
  if (typeof text !== 'string' || text === '') return undefined;
  let message: Record<string, unknown>;
  try {
    message = wire(JSON.parse(text));
  } catch {
    return undefined;
  }
  return parseRecord(LastMessage, {
    room: message.room,
    timestamp: message.timestamp,
    newMessage: message.new_message,
    newVisitor: message.new_visitor,
    newRelation: message.new_relation,
    newNotification: message.new_notification,
    newsFlash: message.news_flash,
  });
}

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
    const socket = io(settings.WEB_SOCKET_API_URL, { transports: ['websocket'], forceNew: true });
    const connect = () => void socket.connect();
    const disconnect = () => void (socket.connected && socket.disconnect());

    socket.on(Event.connect, () => {
      socket.emit(Event.changeCurrentRoom, { room: ownRoom(uniqueKey) });
      setState({ isConnected: true, socket, connect, disconnect });
    });
    socket.on(Event.disconnect, () => setState((current) => ({ ...current, isConnected: false })));
    socket.on(Event.error, connect);
    socket.on(Event.addMessage, (text: unknown) => {
      const message = parseLastMessage(text);
      if (message) onMessage(message);
    });
    return () => {
      socket.removeAllListeners();
      socket.disconnect();
      setState(disconnected);
    };
  }, [uniqueKey, onMessage]);

  return state;
}
