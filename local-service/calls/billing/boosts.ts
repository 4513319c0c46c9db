/*
 * Sells boosts and reports on the one that runs. A member has room for one, in `me.boost`: `start`
 * fills it, the status shows it while it runs, and `seeEnd` marks that its end has been shown.
 * Points and minutes come from `boostKinds`, for the price list as well as for the purchase, so
 * the two agree.
 */
import { memberCall } from '../../core/call.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { boostKinds, isRunning, likesOf } from '../../world/boosts.ts';
import type { BoostKind } from '../../world/boosts.ts';
import { pay } from '../../world/prices.ts';

const readStatus = memberCall('GET', '/v2/users/boosts/status', 'query', ({ me, world }) =>
  ok({
    result: true,
    message: '',
    user_impression_boosts:
      me.boost && isRunning(me.boost)
        ? [
            {
              start_at: me.boost.startAt,
              end_at: me.boost.endAt,
              relation_count: likesOf(me, me.boost, world),
            },
          ]
        : [],
  }),
);

const start = memberCall('POST', '/v2/users/boosts', 'query', (request) => {
  const { me, world, query, language } = request;
  const kind = (query.text('super_boost_type') || 'normal') as BoostKind;
  // The cast above checks nothing, so this does. `Object.hasOwn` also turns away inherited names
  // such as "toString", which a plain lookup would find.
  if (!Object.hasOwn(boostKinds, kind)) throw new Refusal('missing', errorCode.lackRequestParam);
  if (me.boost && isRunning(me.boost)) throw new Refusal('boostRuns', errorCode.denied);
  const { points, minutes } = boostKinds[kind];
  // Paid after both checks, so an unknown kind or a boost that still runs costs no points.
  pay(me, points);
  const now = Date.now();
  // Replaces a boost that has ended, along with its `endSeen`. Both times come from the same
  // `now`; 30 minutes, for example, would put them 1,800,000 ms apart.
  me.boost = {
    kind,
    startAt: new Date(now).toISOString(),
    endAt: new Date(now + minutes * 60_000).toISOString(),
    endSeen: false,
  };
  world.neighbours?.boosted(request, me);
  return done(say(language, 'boostStarted'));
});

const seeEnd = memberCall('POST', '/v1/users/boosts/update_displayed_finish_modal', 'query', ({ me }) => {
  if (me.boost) me.boost.endSeen = true;
  return done();
});

const price = (key: BoostKind) => ({
  key,
  need_point: boostKinds[key].points,
  time_limit_minutes: boostKinds[key].minutes,
});

const readPrices = memberCall('GET', '/v1/users/boosts/info', 'query', () =>
  ok({
    result: true,
    message: '',
    normal_boost: price('normal'),
    super_boosts: [price('high'), price('super'), price('hyper')],
  }),
);

export const boostCalls = [readStatus, start, seeEnd, readPrices];
