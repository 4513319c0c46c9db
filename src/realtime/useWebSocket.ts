import { settings } from '@/platform/settings/settings';

import { parseLastMessage } from './lastMessage';
import type { LastMessage } from './records';
import { useRoom } from './useRoom';

interface Listener {
  onMessage: (message: LastMessage) => void;
  /** As in `useRoom`: `isAgain` after a cut, when messages may have been missed. */
  onJoined?: (isAgain: boolean) => void;
}

const ownRoom = (uniqueKey: string) => `${settings.WEB_SOCKET_ROOM_PREFIX}+${uniqueKey}`;

/**
 * Hears the member's own room, where the service tells of new messages, likes, visitors and notices. A count
 * that arrives twice is news twice, since the member may have read in between.
 */
export function useWebSocket(uniqueKey: string | undefined, { onMessage, onJoined }: Listener): void {
  useRoom(uniqueKey && ownRoom(uniqueKey), {
    onMessage(received) {
      const message = parseLastMessage(received);
      if (message) onMessage(message);
    },
    onJoined,
  });
}
