/*
 * Serves the chat between two matched members: sending, paging through a room, marking it read and
 * counting what is unread. The calls that name a room first resolve the other member through one
 * shared check, so that a missing match or a block on either side is refused before a message is
 * touched. Messages live in world.chats, written under the two members' ids and read back by room.
 * Fetching a page also marks the room as read.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { Account } from '../../world/account.ts';
import { announceMessage } from '../../world/announce.ts';
import { partnerIn } from '../../world/chats.ts';
import type { ChatMessage, MessageType } from '../../world/chats.ts';
import { target } from '../target.ts';

const pageSize = 100;

/** The partner behind a room; only matched members have one. */
function partner(request: MemberRequest, room: string): Account {
  const { me, world } = request;
  const other = target(request, partnerIn(room, me.id));
  // A block counts in both directions and overrides a match: two members who are still matched are
  // refused as notMatched once either has blocked the other.
  const blocked = world.bonds.blocks(me.id, other.id) || world.bonds.blocks(other.id, me.id);
  if (!world.bonds.matched(me.id, other.id) || blocked) throw new Refusal('notMatched', errorCode.denied);
  return other;
}

interface SentReply {
  result: true;
  message: string;
  image_url: string;
  point: number;
  message_id: number;
  gift_id: number | null;
  coin: number;
}

/**
 * Widened to string so that includes accepts unchecked input, while satisfies makes the compiler
 * reject an entry that isn't a MessageType. It doesn't make the list complete: a type added to
 * MessageType is refused until it is listed here too.
 */
const types: readonly string[] = ['text', 'photo', 'gift'] satisfies MessageType[];

const sendMessage = memberCall('POST', '/v3/users/message_handler', 'body', (request) => {
  const { me, world, rooms, body, language } = request;
  const other = partner(request, body.text('room_id'));
  const type = body.text('message_type');
  const content = type === 'photo' ? body.text('image') : body.text('message');
  const giftId = body.number('gift_id') ?? null;
  // A gift needs its gift_id and may come without text; a text or photo needs content. So 'gift'
  // with gift_id 7 and an empty message passes, while 'photo' with an empty image is refused.
  if (!types.includes(type) || (type === 'gift' ? giftId === null : content === '')) {
    throw new Refusal('missing', errorCode.lackRequestParam);
  }
  // The check above is what makes the cast to MessageType hold. Content can be stored as null only
  // for a gift, since empty content of the other types was refused.
  const stored = world.chats.add(me.id, other.id, {
    type: type as MessageType,
    content: content || null,
    gift_id: giftId,
  });
  announceMessage(rooms, world, me, other, stored);
  return ok<SentReply>({
    result: true,
    message: say(language, 'saved'),
    image_url: type === 'photo' ? content : '',
    point: me.points,
    message_id: stored.id,
    gift_id: giftId,
    coin: me.coins,
  });
});

interface ChatPage {
  result: true;
  message: string;
  response: ChatMessage[];
  loaded_page_index: number;
  loaded_page_count: number;
  total_count: number;
  have_ever_sent_image: boolean;
  recommended: boolean;
}

const readMessages = memberCall('GET', '/v1/users/messages', 'query', (request) => {
  const { me, world, query } = request;
  const room = query.text('room_id');
  partner(request, room);
  // Pages start at 1, and a missing, zero or negative page is read as 1. Page 2 takes the messages
  // at index 100 to 199, counted from the newest.
  const page = Math.max(1, query.number('page') ?? 1);
  const newestFirst = world.chats.in(room).toReversed();
  // Each row is copied before the room is marked read below, so a field which that changes on a
  // stored message still shows its former value in this answer.
  const response = newestFirst
    .slice((page - 1) * pageSize, page * pageSize)
    .map((message) => ({ ...message }));
  world.chats.read(room, me.id);
  return ok<ChatPage>({
    result: true,
    message: '',
    response,
    loaded_page_index: page,
    loaded_page_count: response.length,
    total_count: newestFirst.length,
    have_ever_sent_image: newestFirst.some(
      (message) => message.type === 'photo' && message.sender_user_id === me.id,
    ),
    recommended: false,
  });
});

const markRead = memberCall('POST', '/v1/users/read_message', 'body', (request) => {
  const room = request.body.text('room_id');
  partner(request, room);
  request.world.chats.read(room, request.me.id);
  return done();
});

const unreadMessages = memberCall('GET', '/v1/users/unread_message_count', 'query', ({ me, world }) =>
  ok({ result: true, message: '', unread_message_count: world.chats.unread(me.id) }),
);

export const chatCalls = [sendMessage, readMessages, markRead, unreadMessages];
