/*
 * Lets the reader follow members who cast lives, and lists the followed ones. Follows are marks in
 * world.marks from the reader's id to the caster's, which the three calls set, clear and read
 * under one kind.
 */
import { memberCall } from '../../core/call.ts';
import { done, ok } from '../../core/reply.ts';
import { masterName } from '../../masters/index.ts';
import { mainPicture } from '../../records/pictures.ts';
import { reachable } from '../target.ts';

/**
 * The rankings look up the same text for is_following, so the two must change together.
 */
const kind = 'follows lives';

const follow = memberCall('POST', '/v1/livecasts/follow', 'body', (request) => {
  const caster = reachable(request, request.body.number('followed_user_id'));
  request.world.marks.set(kind, request.me.id, caster.id, true);
  return done();
});

const unfollow = memberCall('DELETE', '/v1/livecasts/unfollow', 'query', ({ me, query, world }) => {
  // Clears the mark without resolving the member, so it also works for an account that is gone.
  world.marks.set(kind, me.id, query.number('followed_user_id') ?? 0, false);
  return done();
});

/**
 * Ids without an account, deleted members and blocks in either direction are left out of the
 * reply, but their marks stay. A follow therefore shows again once the block is lifted.
 */
const readFollowed = memberCall(
  'GET',
  '/v1/livecasts/following_livecasts',
  'query',
  ({ me, world, origin }) =>
    ok({
      result: true,
      message: '',
      allow_all_livecast_notify: me.notify.allow_all_livecast_notify ?? false,
      profiles: world.marks
        .about(kind, me.id)
        .flatMap((id) => world.account(id) ?? [])
        .filter(
          ({ id, deletedAt }) =>
            deletedAt === null && !world.bonds.blocks(me.id, id) && !world.bonds.blocks(id, me.id),
        )
        .map((caster) => ({
          user_id: caster.id,
          name: caster.name,
          main_image_url: mainPicture(caster, origin),
          age: caster.age,
          place: masterName(caster.country, 'prefecture', caster.choices.addressId),
          height: caster.height,
          job: masterName(caster.country, 'job', caster.choices.jobId),
        })),
    }),
);

export const followCalls = [follow, unfollow, readFollowed];
