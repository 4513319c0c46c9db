/*
 * Lists a member's favourites and adds, removes or moves them, and joins in the folder calls. The
 * list goes from ids to one page of ids to rows, so rows are built for the page alone. Adding and
 * moving both end in world.favorites.keep.
 */
import { memberCall } from '../../core/call.ts';
import { pageOf } from '../../core/pages.ts';
import { done, ok } from '../../core/reply.ts';
import { likeRate } from '../../world/prices.ts';
import { rowsOf } from '../likes/rows.ts';
import { target } from '../target.ts';
import { folderCalls } from './folders.ts';

const pageSize = 20;

const readFavorites = memberCall('GET', '/v3/users/outcomming/favorites', 'query', (request) => {
  const { me, world, query } = request;
  const newestFirst = world.favorites.of(me.id, query.number('folder_id'));
  // Turned round before paging, so the first page with ASC starts at the oldest. Other values keep
  // the newest first.
  const ids = query.text('order') === 'ASC' ? newestFirst.reverse() : newestFirst;
  return ok({
    result: true,
    message: '',
    disp_count: pageSize,
    profiles: rowsOf(request, pageOf(ids, query, pageSize)).map((row) => ({
      ...row,
      outcomming_block: world.bonds.blocks(me.id, row.profile.user_id),
      incomming_block: world.bonds.blocks(row.profile.user_id, me.id),
      relation_point: likeRate(world.account(row.profile.user_id)!),
    })),
  });
});

const keep = memberCall('POST', '/v1/users/outcomming/favorites/create', 'query', (request) => {
  const { me, world, body } = request;
  const other = target(request, body.number('target_user_id'));
  world.favorites.keep(me.id, other.id, body.number('target_folder_id'));
  return done();
});

const drop = memberCall('POST', '/v1/users/outcomming/favorites/delete', 'query', ({ me, world, body }) => {
  // No target lookup here, so removing doesn't depend on finding the member.
  world.favorites.drop(me.id, body.number('target_user_id') ?? 0);
  return done();
});

const move = memberCall('POST', '/v1/users/outcomming/favorites/update_folder', 'query', (request) => {
  const { me, world, body } = request;
  const other = target(request, body.number('target_user_id'));
  // Without a folder id this passes -1, while the create call passes undefined.
  world.favorites.keep(me.id, other.id, body.number('target_folder_id') ?? -1);
  return done();
});

export const favoriteCalls = [readFavorites, keep, drop, move, ...folderCalls];
