/** The list of a room's messages: what is sent, stored, refused and received finds its place in it. */
import type { SocketMessageType } from '@/realtime/records';

import type { ChatMessage } from './records';

/** What a member can send themselves. */
export interface Post {
  messageType: 'text' | 'photo' | 'gift';
  roomId: string;
  /** The partner. */
  targetUserId: number;
  /** Of a "text". */
  message?: string;
  /** The whole photo, as a data address. */
  image?: string;
  giftId?: number;
  /** Sends words that the service has warned of. */
  forceSend?: boolean;
}

/** A post under way. Its number goes with it through request, success and failure. */
export interface NumberedPost extends Post {
  temporaryId: number;
}

export interface HeldMessage extends Omit<
  ChatMessage,
  'room_id' | 'sender_user_id' | 'receiver_user_id' | 'created_at'
> {
  /** Nobody for what was sent from here. */
  sender_user_id?: number;
  /** In milliseconds, since the service writes times in two ways. */
  createdAt: number;
  /** The number that it had on its way: the row keeps it, so that a photo doesn't flicker. */
  temporaryId?: number;
  /** It is on its way. */
  sending?: Sending;
}

interface Sending {
  receiver_user_id: number;
  /** It has gone out, and the room may show it. This was its newest message before. */
  after?: number;
  /** It got no answer, and a later look at the room didn't find it: it can only come late. */
  isMissing?: boolean;
}

/** Newest first; those on their way stand before the others. */
export type Messages = readonly HeldMessage[];

/** Messages on their way have numbers below zero. */
export const newTemporaryId = () => -Math.ceil(Math.random() * 10_000_000_000);

export const createTemporaryMessage = (
  { temporaryId, messageType, message, image, giftId, targetUserId }: NumberedPost,
  after?: number,
): HeldMessage => ({
  id: temporaryId,
  temporaryId,
  type: messageType,
  content: image ?? message ?? null,
  createdAt: Date.now(),
  deleted_at: null,
  is_read: false,
  is_blur: false,
  option_id: null,
  gift_id: giftId ?? null,
  sending: { receiver_user_id: targetUserId, after },
});

export const newestStored = (messages: Messages): number | undefined =>
  messages.find(({ sending }) => !sending)?.id;

/** Whether one says the same as the other. */
export const isSame = (one: HeldMessage, other: HeldMessage): boolean =>
  one.type === other.type && one.content === other.content && one.gift_id === other.gift_id;

/** Whether the room could show one for the other: photos have addresses of their own there. */
export const isAlike = (one: HeldMessage, other: HeldMessage): boolean =>
  isSame(one, other) || (one.type === 'photo' && other.type === 'photo');

/** Whether the service shows a message that is on its way here. */
const isArrivalOf =
  (arrival: HeldMessage) =>
  (copy: HeldMessage): boolean =>
    copy.sending?.after !== undefined &&
    arrival.id > copy.sending.after &&
    arrival.sender_user_id !== copy.sending.receiver_user_id &&
    isAlike(copy, arrival);

/** What is known already stays the same object while nothing changes: its row isn't drawn again. */
function brought(known: HeldMessage, arrival: HeldMessage): HeldMessage {
  // It was written before the photo was deleted.
  if (known.deleted_at && !arrival.deleted_at) return known;
  const next: HeldMessage = { ...known, ...arrival, is_read: known.is_read || arrival.is_read };
  const isSame = Object.entries(next).every(([name, value]) => known[name as keyof HeldMessage] === value);
  return isSame ? known : next;
}

const inOrder = (one: HeldMessage, other: HeldMessage): number =>
  one.sending || other.sending
    ? Number(Boolean(other.sending)) - Number(Boolean(one.sending))
    : other.id - one.id;

/** What the service sent joins what is held: each message once, whichever way it came first. */
export function mergeMessages(held: Messages, arrivals: Messages): Messages {
  const messages = new Map(held.map((message) => [message.id, message]));
  const copies = held.filter(({ sending }) => sending).reverse();
  const isMissing = ({ sending }: HeldMessage) => Boolean(sending?.isMissing);
  // What the room was searched for in vain comes less likely than what has just gone out.
  const underway = [...copies.filter((copy) => !isMissing(copy)), ...copies.filter(isMissing)];
  for (const arrival of arrivals.toSorted((one, other) => one.id - other.id)) {
    const known = messages.get(arrival.id);
    const place = known ? -1 : underway.findIndex(isArrivalOf(arrival));
    const [copy] = place < 0 ? [] : underway.splice(place, 1);
    if (copy) messages.delete(copy.id);
    messages.set(
      arrival.id,
      known ? brought(known, arrival) : copy ? { ...arrival, temporaryId: copy.temporaryId } : arrival,
    );
  }
  return [...messages.values()].sort(inOrder);
}

/** The service has stored a post. Its reply may come before or after the message itself, or after a reload. */
export function successSendingTemporaryMessage(
  messages: Messages,
  post: NumberedPost,
  { message_id, image_url }: { message_id: number; image_url: string },
): Messages {
  const copy = messages.find(({ id }) => id === post.temporaryId) ?? createTemporaryMessage(post);
  const stored: HeldMessage = {
    ...copy,
    id: message_id,
    // The photo itself takes megabytes.
    content: post.messageType === 'photo' && image_url ? image_url : copy.content,
    sending: undefined,
  };
  const others = removeTemporaryMessage(messages, post.temporaryId);
  return others.some(({ id }) => id === message_id) ? others : [stored, ...others].sort(inOrder);
}

export const removeTemporaryMessage = (messages: Messages, temporaryId: number): Messages =>
  messages.filter(({ id }) => id !== temporaryId);

/** How many of the messages are the partner's. */
export const targetUserMessageCount = (userId: number, messages: Messages): number =>
  messages.filter(({ sender_user_id }) => sender_user_id === userId).length;

/** A message as the room's socket carries it. */
export const mappingToChatMessage = (message: SocketMessageType): HeldMessage => ({
  id: message.id,
  sender_user_id: message.fromID,
  type: message.message_type,
  content: message.message_type === 'photo' ? message.image_url : message.content,
  createdAt: message.timestamp === null ? Date.now() : message.timestamp * 1000,
  deleted_at: null,
  is_read: false,
  is_blur: message.is_blur,
  option_id: message.option_id,
  gift_id: message.gift_id,
});
