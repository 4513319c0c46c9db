/*
 * Decides what a reader may see of a message and shapes it for lists, room pages and sockets.
 * isHidden is the common gate: preview, roomMessage and socketMessage all ask it before giving out
 * content. Its answer depends on the reader, so a record built for one member must not be reused
 * for another.
 */
import type { Language } from '../core/texts.ts';
import { inJapan } from '../core/times.ts';
import type { Account } from '../world/account.ts';
import { matchIdOf, roomOf } from '../world/chats.ts';
import type { ChatMessage, MessageType } from '../world/chats.ts';
import type { World } from '../world/world.ts';

/** What stands in a list in place of a message without words of its own. */
const previews: Partial<Record<MessageType, Record<Language, string>>> = {
  photo: { en: 'Sent a photo', ja: '写真が届いています', id: 'Mengirim foto' },
  instant_date_image: { en: 'Sent a photo', ja: '写真が届いています', id: 'Mengirim foto' },
  gift: { en: 'Sent a gift', ja: 'ギフトが届いています', id: 'Mengirim hadiah' },
};
/**
 * The same words for every type, so that a hidden gift or photo is not told apart in the list.
 */
const hiddenPreview: Record<Language, string> = {
  en: 'You have a message',
  ja: 'メッセージが届いています',
  id: 'Ada pesan untukmu',
};

const isPicture = (type: MessageType) => type === 'photo' || type === 'instant_date_image';

/** A man without a plan reads the first message that each woman writes; the others wait for a plan. */
export function isHidden(message: ChatMessage, reader: Account, world: World): boolean {
  // The plus plan is not among those that open messages.
  const { normal, gold, premium, vip } = reader.membership;
  // A message the reader wrote is shown too, because it is not addressed to them.
  if (reader.sex === 'female' || normal || gold || premium || vip || message.to !== reader.id) return false;
  // Messages from official accounts are readable without a plan.
  if (world.account(message.from)?.isOfficial) return false;
  // Looks only at messages to the reader. If she writes, he answers and she writes again, her
  // first stays open and her second is hidden.
  const first = world.chats.in(roomOf(message.from, message.to)).find(({ to }) => to === reader.id);
  // Compares the objects themselves, so the message must come from the world's chats; a copy would
  // count as hidden.
  return first !== message;
}

export function preview(
  message: ChatMessage,
  reader: Account,
  world: World,
  language: Language,
): string | null {
  // Must come first, or the type or content of a hidden message would show.
  if (isHidden(message, reader, world)) return hiddenPreview[language];
  // A deleted message keeps whatever content it has, so a deleted photo is not announced as a
  // photo.
  if (message.deletedAt !== null) return message.content;
  // Types without an entry in previews, such as plain text, show their own content.
  return previews[message.type]?.[language] ?? message.content;
}

/** A message in a page of its room. */
interface RoomMessage {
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

/**
 * Pictures hold a path, which becomes an address when the origin is put in front. Once deleted,
 * the content is returned without it.
 */
function contentOf(message: ChatMessage, origin: string): string | null {
  const isAddress = isPicture(message.type) && message.deletedAt === null;
  return isAddress ? `${origin}${message.content}` : message.content;
}

/**
 * A hidden message keeps its place in the page with is_blur set and null as content.
 */
export function roomMessage(
  message: ChatMessage,
  reader: Account,
  world: World,
  origin: string,
): RoomMessage {
  const is_blur = isHidden(message, reader, world);
  return {
    id: message.id,
    room_id: roomOf(message.from, message.to),
    sender_user_id: message.from,
    receiver_user_id: message.to,
    type: message.type,
    content: is_blur ? null : contentOf(message, origin),
    created_at: inJapan(message.at),
    deleted_at: message.deletedAt && inJapan(message.deletedAt),
    is_read: message.isRead,
    is_blur,
    option_id: message.optionId,
    gift_id: message.giftId,
  };
}

/** The same message as sockets carry it, for its receiver. */
export interface SocketMessage {
  content: string | null;
  created_at: string;
  fromID: number;
  id: number;
  image_url: string | null;
  is_blur: boolean;
  message_type: MessageType;
  option_id: number | null;
  timedays: number | null;
  /**
   * Whole seconds, rounded down: 1,999 ms gives 1.
   */
  timestamp: number | null;
  match_id: number;
  gift_id: number | null;
}

/**
 * For a photo, content holds the words for a notice and image_url the address, or null while
 * hidden. Any other type, instant_date_image included, has its content in content and null in
 * image_url. The notice is Japanese for receivers in Japan and Indonesian for the rest.
 */
export function socketMessage(
  message: ChatMessage,
  receiver: Account,
  world: World,
  origin: string,
): SocketMessage {
  const is_blur = isHidden(message, receiver, world);
  const isPhoto = message.type === 'photo';
  return {
    content: isPhoto
      ? preview(message, receiver, world, receiver.country === 'JP' ? 'ja' : 'id')
      : is_blur
        ? null
        : contentOf(message, origin),
    created_at: inJapan(message.at),
    fromID: message.from,
    id: message.id,
    image_url: isPhoto && !is_blur ? contentOf(message, origin) : null,
    is_blur,
    message_type: message.type,
    option_id: message.optionId,
    timedays: null,
    timestamp: Math.floor(Date.parse(message.at) / 1000),
    match_id: matchIdOf(message.from, message.to),
    gift_id: message.giftId,
  };
}
