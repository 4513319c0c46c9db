import dayjs from 'dayjs';

import type { HeldMessage, Messages } from '@/features/chat/messages';

/** A message, or the midnight with which a day begins. */
export type Row = HeldMessage | number;

/**
 * What the room shows, from the newest message up to the oldest, each under its day. The clocks of the service
 * and of two phones differ: a message that seems to be older than the one above it stays under that one's day.
 */
export function chatRows(messages: Messages): readonly Row[] {
  const rows: Row[] = [];
  let end = -Infinity;
  for (const message of messages.toReversed()) {
    if (message.createdAt > end) {
      const day = dayjs(message.createdAt);
      rows.push(day.startOf('day').valueOf());
      end = day.endOf('day').valueOf();
    }
    rows.push(message);
  }
  return rows.reverse();
}

/** The same from the moment of sending on, so that the row stays the one that it is. */
export const rowKey = (row: Row): string =>
  typeof row === 'number' ? `day ${row}` : String(row.temporaryId ?? row.id);
