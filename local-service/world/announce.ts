import type { Rooms } from '../core/rooms.ts';
import type { Account } from './account.ts';
import type { ChatMessage } from './chats.ts';
import type { World } from './world.ts';

interface SocketMessage {
  content: string | null;
  created_at: string;
  fromID: number;
  id: number;
  image_url: string | null;
  is_blur: boolean;
  message_type: ChatMessage['type'];
  option_id: number | null;
  timedays: number | null;
  timestamp: number | null;
  gift_id: number | null;
}

interface CounterMessage {
  room: string;
  timestamp: number;
  new_message?: number;
  new_visitor?: number;
  new_relation?: number;
  news_flash?: boolean;
  message?: SocketMessage;
}

const seconds = () => Math.floor(Date.now() / 1000);

function tell(rooms: Rooms, account: Account, news: Omit<CounterMessage, 'room' | 'timestamp'>): void {
  const room = rooms.ownRoom(account.uniqueKey);
  rooms.send(room, { room, timestamp: seconds(), ...news } satisfies CounterMessage);
}

export function announceLike(rooms: Rooms, world: World, to: Account): void {
  const isFirstEver = to.likesThisMonth === 0 && world.bonds.likesTo(to.id).length === 1;
  if (isFirstEver) to.hasNews = true;
  tell(rooms, to, {
    new_relation: world.bonds.unreadLikes(to.id),
    ...(isFirstEver ? { news_flash: true } : {}),
  });
}

export function announceVisit(rooms: Rooms, world: World, to: Account): void {
  tell(rooms, to, { new_visitor: world.bonds.unreadVisits(to.id) });
}

/** A chat message reaches the room of the two, and the receiver's own room with the count. */
export function announceMessage(
  rooms: Rooms,
  world: World,
  from: Account,
  to: Account,
  stored: ChatMessage,
): void {
  const message: SocketMessage = {
    content: stored.content,
    created_at: stored.created_at,
    fromID: from.id,
    id: stored.id,
    image_url: stored.type === 'photo' ? stored.content : null,
    is_blur: false,
    message_type: stored.type,
    option_id: null,
    timedays: null,
    timestamp: seconds(),
    gift_id: stored.gift_id,
  };
  rooms.send(rooms.chatRoom(from.uniqueKey, to.uniqueKey), message);
  tell(rooms, to, { new_message: world.chats.unread(to.id), message });
}
