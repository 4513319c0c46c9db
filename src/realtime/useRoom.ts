import { useEffect, useEffectEvent, useRef } from 'react';

import { hearRoom, openConnection, type Connection, type RoomListener } from './connection';

export type { RoomMessage } from './connection';

interface Options extends RoomListener {
  /**
   * Changes rooms over a connection of its own, without a moment's deafness. A last message of the former
   * room may then still arrive, so this is only for messages that tell by themselves what they belong to.
   */
  keepsConnection?: boolean;
}

/**
 * Hears what the service sends into a room for as long as the component is there, in the background too;
 * without a room, nothing. Components that hear the same room share its connection. Functions written in place are fine: they never open a new connection.
 */
export function useRoom(
  room: string | undefined,
  { onMessage, onJoined, keepsConnection = false }: Options,
): void {
  const connection = useRef<Connection>(undefined);
  const hear = useEffectEvent(onMessage);
  const tellJoined = useEffectEvent((isAgain: boolean) => onJoined?.(isAgain));
  const open = useEffectEvent(() => {
    const listener = { onMessage: hear, onJoined: tellJoined };
    if (!keepsConnection) return hearRoom(room ?? '', listener);
    const own = openConnection(room ?? '', listener);
    connection.current = own;
    return () => own.close();
  });

  const place = keepsConnection && room ? 'any room' : room;
  useEffect(() => (place ? open() : undefined), [place]);

  useEffect(() => {
    if (room) connection.current?.enter(room);
  }, [room]);
}
