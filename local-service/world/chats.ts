export type MessageType =
  | 'text'
  | 'photo'
  | 'appointment'
  | 'voice_call'
  | 'video_call'
  | 'instant_date'
  | 'instant_date_message'
  | 'instant_date_image'
  | 'gift'
  | 'gift_message';

/** A message as the service keeps it. */
export interface ChatMessage {
  id: number;
  from: number;
  to: number;
  type: MessageType;
  /** The text; of a picture the path at which the service hands it out. */
  content: string | null;
  at: string;
  deletedAt: string | null;
  isRead: boolean;
  /** The date that an "appointment" is about. */
  optionId: number | null;
  giftId: number | null;
}

export type Draft = Pick<ChatMessage, 'type' | 'content'> & Partial<Omit<ChatMessage, 'id' | 'from' | 'to'>>;

/** The name of the room that two members share: their ids, the smaller one first. */
export const roomOf = (one: number, other: number): string =>
  `${Math.min(one, other)}+${Math.max(one, other)}`;

/** The other member of a room, when the first one is in it. */
export function partnerIn(room: string, me: number): number | undefined {
  const ids = room.split('+').map(Number);
  return ids.length === 2 && ids.includes(me) ? ids.find((id) => id !== me) : undefined;
}

/** A match is known by one number, made of both members' ids. */
export const matchIdOf = (one: number, other: number): number =>
  Math.min(one, other) * 1_000_000 + Math.max(one, other);

export class Chats {
  /** Newest last. */
  readonly #rooms = new Map<string, ChatMessage[]>();
  #nextId = 1;

  add(from: number, to: number, draft: Draft): ChatMessage {
    const message: ChatMessage = {
      at: new Date().toISOString(),
      deletedAt: null,
      isRead: false,
      optionId: null,
      giftId: null,
      ...draft,
      id: this.#nextId++,
      from,
      to,
    };
    const room = roomOf(from, to);
    const held = this.#rooms.get(room);
    if (held) held.push(message);
    else this.#rooms.set(room, [message]);
    return message;
  }

  in(room: string): readonly ChatMessage[] {
    return this.#rooms.get(room) ?? [];
  }

  read(room: string, reader: number): void {
    for (const message of this.in(room)) if (message.to === reader) message.isRead = true;
  }

  unreadIn(room: string, reader: number): number {
    return this.in(room).filter((message) => message.to === reader && !message.isRead).length;
  }

  unread(reader: number): number {
    let count = 0;
    for (const room of this.#rooms.values()) {
      for (const message of room) if (message.to === reader && !message.isRead) count += 1;
    }
    return count;
  }

  /** The message with this id, when the member wrote it. */
  ownMessage(id: number, writer: number): ChatMessage | undefined {
    for (const room of this.#rooms.values()) {
      const found = room.find((message) => message.id === id && message.from === writer);
      if (found) return found;
    }
    return undefined;
  }
}
