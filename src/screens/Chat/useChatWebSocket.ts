import { useEffect } from 'react';

import { parseRecord } from '@/api/record';
import { addMessageRequest, fetchChatMessagesRequested } from '@/features/chat/actions';
import { mappingToChatMessage } from '@/features/chat/messages';
import { chatRoomSelector } from '@/features/chat/selectors';
import { uniqueKeySelector, userIdSelector } from '@/features/login/selectors';
import { refreshMessageList } from '@/features/messages/actions';
import { refreshSchedule } from '@/features/schedule/actions';
import { SocketMessageType } from '@/realtime/records';
import { useRoom } from '@/realtime/useRoom';
import { useWebSocket } from '@/realtime/useWebSocket';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getState } from '@/store/instance';
import type { Partner } from '@/widgets/ChatHeader/openPartner';

/** Both members' clients come to the same name. */
const chatRoomName = (ownKey: string, partnerKey: string): string => [ownKey, partnerKey].sort().join('+');

/** The member's own texts, photos and gifts are in the room since they were sent. */
const ownNews: readonly string[] = ['voice_call', 'video_call', 'gift_message', 'appointment'];

/** Hears what is written into the open room. */
export function useChatWebSocket(
  roomId: string,
  { userId: partnerId, uniqueKey }: Partner,
  isSeen: boolean,
): void {
  const dispatch = useAppDispatch();
  const me = useAppSelector(userIdSelector);
  const ownKey = useAppSelector(uniqueKeySelector);

  function take(message: SocketMessageType): void {
    const isOwnNews = message.fromID === me && ownNews.includes(message.message_type);
    // Nobody else has a place in this room.
    if (message.fromID !== partnerId && !isOwnNews) return;
    dispatch(addMessageRequest(roomId, mappingToChatMessage(message)));
    if (message.message_type === 'appointment' && !isOwnNews) dispatch(refreshSchedule());
  }
  function onJoined(isAgain: boolean) {
    // Whatever was written before this moment was heard by nobody. Who comes back to the room fetches it then.
    if (isAgain) dispatch(refreshSchedule());
    if (!isSeen) return;
    const isQuiet = chatRoomSelector(roomId)(getState()).knownTo !== undefined;
    dispatch(fetchChatMessagesRequested({ roomId, isQuiet }));
  }
  useRoom(ownKey && uniqueKey && chatRoomName(ownKey, uniqueKey), {
    onMessage(received) {
      const message = parseRecord(SocketMessageType, received);
      if (message) take(message);
    },
    onJoined,
  });

  // Without the partner's key, their messages are still told in the member's own room, among those of others.
  const isKeyMissing = uniqueKey === undefined;
  useWebSocket(isKeyMissing ? ownKey : undefined, {
    onMessage({ message }) {
      if (!message || message.fromID !== partnerId) return;
      take(message);
      // It has brought the conversation, with the key, to the beginning of its list.
      dispatch(refreshMessageList({ filterType: 'messaging', reason: 'news' }));
    },
    onJoined: (isAgain) => isAgain && onJoined(isAgain),
  });
  // Screens that know nothing but the partner's name open rooms, too. The Talk tab's lists know the key.
  const kind = useAppSelector((state) => {
    const { messages, knownTo } = chatRoomSelector(roomId)(state);
    return knownTo === undefined ? undefined : messages.length > 0 ? 'messaging' : 'matching';
  });
  useEffect(() => {
    if (isKeyMissing && kind) dispatch(refreshMessageList({ filterType: kind, reason: 'news' }));
  }, [isKeyMissing, kind, dispatch]);
}
