/*
 * Serves an open room: its messages, the read marks, the unread count, the yellow card and the
 * deletion of a photo. Calls that name a room pass partner first, so a refusal there leaves the
 * read marks alone. Messages and their read state live in world.chats, which the calls share.
 */
import { memberCall } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import type { Language } from '../../core/texts.ts';
import { roomMessage } from '../../records/messages.ts';
import { target } from '../target.ts';
import { partner } from './partner.ts';

const pageSize = 100;

/** Opening a room marks what the partner wrote as read. */
const readMessages = memberCall('GET', '/v1/users/messages', 'query', (request) => {
  const { me, world, query, origin } = request;
  const room = query.text('room_id');
  partner(request, room);
  // toReversed copies, so the stored order stays as it is. The copy holds the whole room, hence
  // total_count can be 250 while loaded_page_count is 100.
  const newestFirst = world.chats.in(room).toReversed();
  // The rows are built before read runs below, so they reflect the state from before this opening.
  const response = pageOf(newestFirst, query, pageSize).map((message) =>
    roomMessage(message, me, world, origin),
  );
  world.chats.read(room, me.id);
  return ok({
    result: true,
    message: '',
    response,
    loaded_page_index: pageNumber(query),
    loaded_page_count: response.length,
    total_count: newestFirst.length,
    have_ever_sent_image: newestFirst.some((message) => message.type === 'photo' && message.from === me.id),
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

/** To see what the partner has read is a right of gold, VIP and plus members. */
const readChecker = memberCall('GET', '/v1/users/read_checkers/status', 'query', ({ me }) => {
  const { gold, vip, plus } = me.membership;
  return ok({ result: true, message: '', read_checker_user: gold || vip || plus });
});

const readYellowCard = memberCall('POST', '/v1/users/read_yellowcards', 'body', (request) => {
  const { world, me, body } = request;
  world.marks.set('read yellow card', me.id, target(request, body.number('target_user_id')).id, true);
  return done();
});

const deletedPhoto: Record<Language, (name: string) => string> = {
  en: (name) => `${name} deleted the photo`,
  ja: (name) => `${name}さんが写真を削除しました`,
  id: (name) => `${name} menghapus foto`,
};

const deletePhoto = memberCall('POST', '/v1/users/deleted_message_photo', 'body', (request) => {
  const { world, me, body } = request;
  // ownMessage gets the member's id too, and an absent message id becomes 0. Finding nothing and
  // finding a text or gift end in the same refusal.
  const message = world.chats.ownMessage(body.number('message_id') ?? 0, me.id);
  if (message?.type !== 'photo') throw new Refusal('missing', errorCode.notFound, 404);
  // content is the key of the stored photo, so it must be used before the next line overwrites it.
  if (message.content !== null) world.sentPhotos.delete(message.content);
  message.content = deletedPhoto[me.country === 'JP' ? 'ja' : 'id'](me.name);
  message.deletedAt = new Date().toISOString();
  return done();
});

export const roomCalls = [readMessages, markRead, unreadMessages, readChecker, readYellowCard, deletePhoto];
