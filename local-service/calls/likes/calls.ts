/*
 * Records likes and reports on those received. target finds the other member, like checks and
 * charges before it adds anything to world.bonds, and the reply carries a room when the two are
 * matched. Unread likes are counted from the same bonds that readLikes marks.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { Account } from '../../world/account.ts';
import { announceLike } from '../../world/announce.ts';
import { roomOf } from '../../world/chats.ts';

/** The member whom a request is about, as long as both may meet. */
export function target(request: MemberRequest, id: number | undefined): Account {
  const { world, me } = request;
  const account = id === undefined ? undefined : world.account(id);
  // Unknown, foreign and banned members, and a missing id, give the same answer.
  if (!account || account.country !== me.country || account.banned) {
    throw new Refusal('memberGone', errorCode.notFound, 404);
  }
  return account;
}

interface LikeReply {
  result: true;
  message: string;
  /** Only when the like made a match. */
  room_id?: string;
}

const like = memberCall('POST', '/v2/users/outcomming/relations/create', 'query', (request) => {
  const { me, world, body, rooms, language } = request;
  const other = target(request, body.number('target_user_id'));
  const isFree = world.notices.unlimitedFreeLikes;
  // Refused before the balance is touched, so a repeated like costs nothing.
  if (world.bonds.like(me.id, other.id)) throw new Refusal('alreadyLiked', errorCode.denied);
  // During unlimited free likes the balance is neither checked nor lowered; otherwise 1 left
  // passes and becomes 0.
  if (!isFree && me.remainingLikes < 1) throw new Refusal('noLikesLeft', errorCode.lackPoint);
  if (!isFree) me.remainingLikes -= 1;
  // An empty message goes in as null.
  world.bonds.addLike(me.id, other.id, body.text('message') || null);
  announceLike(rooms, world, other);
  // Asked after addLike, so that the like just made counts.
  const matched = world.bonds.matched(me.id, other.id);
  return ok<LikeReply>({
    result: true,
    message: say(language, 'saved'),
    ...(matched ? { room_id: roomOf(me.id, other.id) } : {}),
  });
});

const unreadLikes = memberCall(
  'GET',
  '/v1/users/incomming/relations/unread_count',
  'query',
  ({ world, me }) =>
    ok({ result: true, message: '', unread_relations_count: world.bonds.unreadLikes(me.id) }),
);

const readLikes = memberCall('POST', '/v1/users/incomming/relations/read_all', 'body', ({ world, me }) => {
  for (const received of world.bonds.likesTo(me.id)) received.isRead = true;
  return done();
});

/**
 * remaining_sec doesn't count down: it is 1800 while the switch is on, else 0.
 */
const freeLikes = memberCall('GET', '/v1/users/unlimited_free_relation', 'query', ({ world }) =>
  ok({
    result: true,
    status: world.notices.unlimitedFreeLikes,
    remaining_sec: world.notices.unlimitedFreeLikes ? 1800 : 0,
  }),
);

export const likeCalls = [like, unreadLikes, readLikes, freeLikes];
