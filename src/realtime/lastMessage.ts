import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';

import { LastMessage } from './records';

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
