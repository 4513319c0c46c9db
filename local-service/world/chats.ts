export type MessageType = 'text' | 'photo' | 'gift';

/** A message as the service keeps it and hands it out. */
export interface ChatMessage {
  id: number;
  room_id: string;
  sender_user_id: number;
  receiver_user_id: number;
  type: MessageType;
  content: string | null;
  created_at: string;
  deleted_at: string | null;
  is_read: boolean;
  is_blur: boolean;
  option_id: number | null;
  gift_id: number | null;
}

/** The name of the room that two members share: their ids, the smaller one first. */
export const roomOf = (one: number, other: number): string =>
  `${Math.min(one, other)}+${Math.max(one, other)}`;

/** The other member of a room, when the first one is in it. */
export function partnerIn(room: string, me: number): number | undefined {
  const ids = room.split('+').map(Number);
  return ids.length === 2 && ids.includes(me) ? ids.find((id) => id !== me) : undefined;
}

export class Chats {
  /** Newest last. */
  readonly #rooms = new Map<string, ChatMessage[]>();
  #nextId = 1;

  add(from: number, to: number, message: Pick<ChatMessage, 'type' | 'content' | 'gift_id'>): ChatMessage {
    const room_id = roomOf(from, to);
    const stored: ChatMessage = {
      id: this.#nextId++,
      room_id,
      sender_user_id: from,
      receiver_user_id: to,
      created_at: new Date().toISOString(),
      deleted_at: null,
      is_read: false,
      is_blur: false,
      option_id: null,
      ...message,
    };
    this.#rooms.set(room_id, [...this.in(room_id), stored]);
    return stored;
  }

  in(room: string): ChatMessage[] {
    return this.#rooms.get(room) ?? [];
  }

  read(room: string, reader: number): void {
    for (const message of this.in(room)) if (message.receiver_user_id === reader) message.is_read = true;
  }

  unread(reader: number): number {
    return [...this.#rooms.values()]
      .flat()
      .filter((message) => message.receiver_user_id === reader && !message.is_read).length;
  }
}
