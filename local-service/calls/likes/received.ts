/*
 * Serves the likes that other members gave the reader: an open list, a skipped list, an unread
 * count, and calls that mark likes as read or skipped. Both lists pass through one filter and
 * differ in the isSkipped flag, so that flag decides where a like turns up. The two marking calls
 * set flags directly on the likes that world.bonds hands out.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { created, errorCode, ok, Refusal } from '../../core/reply.ts';
import type { Done } from '../../core/reply.ts';
import { receivedSections } from '../../records/receivedLikes.ts';
import type { Like } from '../../world/bonds.ts';
import { rowsOf } from './rows.ts';

/**
 * Also sent as disp_count, even when fewer rows follow.
 */
const pageSize = 20;

/** Likes of members who may still meet the reader. */
function received({ world, me }: MemberRequest, isSkipped: boolean): Like[] {
  // A giver whose account can't be found yields undefined, which isn't false, so that like drops
  // out along with those of banned members. A block in either direction hides it too.
  return world.bonds
    .likesTo(me.id)
    .filter(
      (like) =>
        like.isSkipped === isSkipped &&
        world.accounts.get(like.from)?.banned === false &&
        !world.bonds.blocks(me.id, like.from) &&
        !world.bonds.blocks(like.from, me.id),
    );
}

const receivedLikes = memberCall('GET', '/v6/users/incomming/relations', 'query', (request) => {
  const likes = pageOf(received(request, false), request.query, pageSize);
  return ok({
    result: true,
    message: '',
    data: { disp_count: pageSize, profiles: receivedSections(request, likes) },
  });
});

const skippedLikes = memberCall('GET', '/v3/users/incomming/relations/skipped', 'query', (request) => {
  // Ids are cut to a page before rowsOf looks the members up, so an id dropped there makes the
  // page shorter.
  const ids = received(request, true).map((like) => like.from);
  return ok({
    result: true,
    message: '',
    data: { disp_count: pageSize, profiles: rowsOf(request, pageOf(ids, request.query, pageSize)) },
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
  // Goes over likesTo unfiltered, so likes that the lists hide are marked as well.
  for (const like of world.bonds.likesTo(me.id)) like.isRead = true;
  return created<Done>({ result: true, message: '' });
});

const skipLike = memberCall('POST', '/v2/users/incomming/relations/skip', 'query', ({ world, me, body }) => {
  // The giver comes first, the receiver second. A missing id becomes 0, and finding no like ends
  // in a 404.
  const like = world.bonds.like(body.number('target_user_id') ?? 0, me.id);
  if (!like) throw new Refusal('missing', errorCode.notFound, 404);
  like.isSkipped = true;
  return created<Done>({ result: true, message: '' });
});

const freeTime = memberCall('GET', '/v1/users/unlimited_free_relation', 'query', ({ world }) =>
  ok({
    result: true,
    status: world.switches.unlimitedFreeLikes,
    remaining_sec: world.switches.unlimitedFreeLikes ? 1800 : 0,
  }),
);

export const receivingCalls = [receivedLikes, skippedLikes, unreadLikes, readLikes, skipLike, freeTime];
