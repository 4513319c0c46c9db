import type { Rooms } from '../core/rooms.ts';
import type { Account } from './account.ts';
import { listedMember } from '../records/listedMember.ts';
import type { ListedMember } from '../records/listedMember.ts';
import { socketMessage } from '../records/messages.ts';
import type { SocketMessage } from '../records/messages.ts';
import type { Call, CallType } from './calls.ts';
import type { ChatMessage } from './chats.ts';
import type { World } from './world.ts';

/** Where members act: the world, the sockets, and the address under which pictures can be had. */
export interface Stage {
  world: World;
  rooms: Rooms;
  origin: string;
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

/** Rounded up: clients take no news that is older than what they show. */
const seconds = () => Math.ceil(Date.now() / 1000);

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
export function announceMessage(stage: Stage, from: Account, to: Account, stored: ChatMessage): void {
  const { world, rooms, origin } = stage;
  const message = socketMessage(stored, to, world, origin);
  rooms.send(rooms.chatRoom(from.uniqueKey, to.uniqueKey), message);
  tell(rooms, to, { new_message: world.chats.unread(to.id), message });
}

interface CallMessage {
  room: string;
  call_type: CallType;
  unique_key: string;
  /** False withdraws it. */
  enabled: boolean;
  profile: Pick<
    ListedMember,
    | 'user_id'
    | 'name'
    | 'sex_enum'
    | 'age'
    | 'online'
    | 'prof_address'
    | 'prof_job'
    | 'profile_image'
    | 'height'
  >;
}

/** An incoming call, in the room where the called member listens for calls. */
export function announceCall(stage: Stage, from: Account, to: Account, call: Call, enabled: boolean): void {
  const room = `start_call_${to.uniqueKey}`;
  const listed = listedMember(from, stage.origin);
  const { user_id, name, sex_enum, age, online, prof_address, prof_job, profile_image, height } = listed;
  stage.rooms.send(room, {
    room,
    call_type: call.type,
    unique_key: call.key,
    enabled,
    profile: { user_id, name, sex_enum, age, online, prof_address, prof_job, profile_image, height },
  } satisfies CallMessage);
}
