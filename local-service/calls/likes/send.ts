/*
 * Sends likes from the reader to others: plain, with a message, several at once, free, super, or
 * as a direct message. A call resolves its members through reachable, refuses or drops those
 * already liked where that matters, charges, and hands over to giveLike last, so a refusal on the
 * way gives no like. Plain likes draw on remainingLikes through takeLikes, while messages, super
 * likes and direct messages are charged through pay.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { Account } from '../../world/account.ts';
import { giveLike } from '../../world/deeds.ts';
import { likeRate, pay, prices } from '../../world/prices.ts';
import { reachable } from '../target.ts';

/** Takes this many likes, or refuses and takes none. */
function takeLikes({ me, world }: MemberRequest, count: number): void {
  // While the switch is on, the count isn't even looked at and the balance stays as it is.
  if (world.switches.unlimitedFreeLikes) return;
  // Checked before subtracting, so the balance can't drop below zero here. A count of 0, as from
  // an empty list, passes even with no likes left.
  if (me.remainingLikes < count) throw new Refusal('noLikesLeft', errorCode.lackPoint);
  me.remainingLikes -= count;
}

/** An answer to a like costs one, however popular she is. */
const payLikes = (request: MemberRequest, others: Account[]) =>
  takeLikes(
    request,
    others.reduce(
      (sum, other) => sum + (request.world.bonds.like(other.id, request.me.id) ? 1 : likeRate(other)),
      0,
    ),
  );

/**
 * The direct message answers with the Required form, since a room is certain there.
 */
interface LikeReply {
  result: true;
  message: string;
  /** Only when the like made a match. */
  room_id?: string;
}

const like = memberCall('POST', '/v2/users/outcomming/relations/create', 'query', (request) => {
  const { me, world, body, language } = request;
  const other = reachable(request, body.number('target_user_id'));
  // An empty message becomes null and makes this a plain like.
  const message = body.text('message') || null;
  if (world.bonds.like(me.id, other.id)) throw new Refusal('alreadyLiked', errorCode.denied);
  // A plain like costs 1 or the other's likeRate. With a message a man pays exactly one like
  // whatever her rate, plus the points below, and others pay the points alone. A man without likes
  // is refused here, before any points are taken.
  if (message === null) payLikes(request, [other]);
  // For men the words come on top of a like. Whoever lacks the points keeps it.
  else if (me.sex === 'male' && me.points >= prices.likeWithMessage) takeLikes(request, 1);
  if (message !== null) pay(me, prices.likeWithMessage);
  // Yields a room only when the like made a match; otherwise room_id is left out of the reply
  // altogether.
  const room = giveLike(request, me, other, { message });
  return ok<LikeReply>({
    result: true,
    message: say(language, 'saved'),
    ...(room === undefined ? {} : { room_id: room }),
  });
});

/** Of several members those who weren't liked yet. */
const newOnes = (request: MemberRequest): Account[] =>
  request.body
    .ids('target_user_ids')
    .map((id) => reachable(request, id))
    .filter((other) => !request.world.bonds.like(request.me.id, other.id));

const likeSeveral = memberCall(
  'POST',
  '/v1/users/outcomming/relations/create_to_summarize',
  'body',
  (request) => {
    const others = newOnes(request);
    // The whole sum is taken at once, before the first like is given. With one member who liked
    // the reader and two with rates 1 and 3 it is 1 + 1 + 3 = 5, so a balance of 4 refuses all
    // three.
    payLikes(request, others);
    for (const other of others) giveLike(request, request.me, other);
    // Lists the requested ids, including those that newOnes dropped because they were liked
    // before.
    return ok({
      result: true,
      message: '',
      relations: request.body
        .ids('target_user_ids')
        .map((id) => ({ target_user_id: id, message: say(request.language, 'saved') })),
    });
  },
);

/** Likes that the service gives away with its recommendations. */
const freeLikes = memberCall(
  'POST',
  '/v1/users/outcomming/relations/create_at_registration',
  'query',
  (request) => {
    const { me, world, query } = request;
    // Nothing is charged, and members liked before are passed over without a refusal.
    for (const other of newOnes(request)) giveLike(request, me, other);
    if (query.text('relation_type') === 'daily_like_recommend') world.switches.dailyLikes = false;
    return done(say(request.language, 'saved'));
  },
);

const superLike = memberCall('POST', '/v2/users/outcomming/relations/super_like', 'query', (request) => {
  const { me, world, body, language } = request;
  const other = reachable(request, body.number('target_user_id'));
  const message = body.text('message');
  if (message === '') throw new Refusal('missing', errorCode.lackRequestParam);
  // Only an earlier super like stands in the way; an ordinary one may be followed by a super like.
  if (world.bonds.like(me.id, other.id)?.isSuper) throw new Refusal('alreadyLiked', errorCode.denied);
  if (body.text('from') !== 'super_like_promotion') pay(me, prices.superLike);
  giveLike(request, me, other, { message, isSuper: true });
  return done(say(language, 'saved'));
});

/** One super like to each of the members whom the service recommends for it, at its own cost. */
const promotedSuperLikes = memberCall(
  'PUT',
  '/v1/users/outcomming/relations/update_promotion_super_likes',
  'body',
  (request) => {
    const { me, body, language } = request;
    const message = body.text('message');
    if (message === '') throw new Refusal('missing', errorCode.lackRequestParam);
    // Resolved in full before the loop, so an error for one id comes before any like is given.
    const others = body.ids('target_user_ids').map((id) => reachable(request, id));
    for (const other of others) giveLike(request, me, other, { message, isSuper: true });
    return done(say(language, 'saved'));
  },
);

/** Opens a chat without waiting for a like in return. */
const directMessage = memberCall(
  'POST',
  '/v1/users/outcomming/relations/create_direct_message',
  'query',
  (request) => {
    const { me, world, body, language } = request;
    const other = reachable(request, body.number('target_user_id'));
    // A match is refused, but a one-sided like from either of them is not.
    if (world.bonds.matched(me.id, other.id)) throw new Refusal('alreadyLiked', errorCode.denied);
    pay(me, me.membership.vip ? prices.directMessageForVip : prices.directMessage);
    // The other's like has to exist before giveLike runs, because the two together make the match
    // whose room is returned. That is also why the result can be taken as defined. The added like
    // starts out as read.
    if (!world.bonds.like(other.id, me.id)) world.bonds.addLike(other.id, me.id, { isRead: true });
    const room = giveLike(request, me, other)!;
    return ok<Required<LikeReply>>({ result: true, message: say(language, 'saved'), room_id: room });
  },
);

export const sendingCalls = [like, likeSeveral, freeLikes, superLike, promotedSuperLikes, directMessage];
