import { parseRecord } from '@/api/record';

import type { RoomMessage } from './connection';
import { LastMessage, SocketMessageType } from './records';

export const parseLastMessage = (message: RoomMessage): LastMessage | undefined =>
  parseRecord(LastMessage, {
    room: message.room,
    timestamp: message.timestamp,
    newMessage: message.new_message,
    newVisitor: message.new_visitor,
    newRelation: message.new_relation,
    newNotification: message.new_notification,
    newsFlash: message.news_flash,
    // Of an unknown kind, it takes the counts beside it with it no more than none does.
    message: message.message ? parseRecord(SocketMessageType, message.message) : undefined,
  });
