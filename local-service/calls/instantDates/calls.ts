/*
 * Answers the instant date calls for a member without offers: count, list and own offer are fixed,
 * empty values. The setting is real state, read from and written to me.offers, and the
 * associations come from world.bonds.
 */
import { memberCall } from '../../core/call.ts';
import { done, ok } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';

/** No man here offers a date today; the calls answer so until the board is served. */
const baseInfo = memberCall('GET', '/v2/instant_dates/base_info', 'query', () =>
  ok({ result: true, message: '', enabled: true, count: 0 }),
);

const offers = memberCall('GET', '/v1/instant_dates', 'query', () =>
  ok({ result: true, message: '', instant_dates: [] }),
);

/**
 * The nulls and never_used stand for a member who has not posted yet; nothing is looked up.
 */
const ownOffer = memberCall('GET', '/v1/instant_dates/me', 'query', () =>
  ok({ result: true, message: '', instant_date: null, never_used: true, payment_limit_at: null }),
);

const paymentInfo = memberCall('GET', '/v1/instant_dates/payment_info', 'query', () =>
  ok({ result: true, message: '', was_purchased: false, is_active: false }),
);

/**
 * An unset prefecture goes out as null, a set one as an object with its id.
 */
const readSetting = memberCall('GET', '/v1/instant_dates/setting', 'query', ({ me }) =>
  ok({
    result: true,
    message: '',
    instant_date_setting: {
      id: me.id,
      enabled: me.offers.enabled,
      hide_matched: me.offers.hideMatched,
      prefecture: me.offers.prefectureId === null ? null : { id: me.offers.prefectureId },
    },
  }),
);

const changeSetting = memberCall('PATCH', '/v1/instant_dates/setting', 'body', ({ me, body, language }) => {
  // has separates a field that was left out from one sent as false: a body with enabled alone
  // leaves hideMatched and the prefecture as they were.
  if (body.has('enabled')) me.offers.enabled = body.flag('enabled');
  if (body.has('hide_matched')) me.offers.hideMatched = body.flag('hide_matched');
  me.offers.prefectureId = body.number('prefecture_id') ?? me.offers.prefectureId;
  return done(say(language, 'saved'));
});

const associations = memberCall('GET', '/v1/users/association_user_ids', 'query', ({ me, world }) =>
  ok({
    result: true,
    message: '',
    block_user_ids: world.bonds.blockedBy(me.id),
    match_user_ids: world.bonds.matchesOf(me.id),
  }),
);

export const instantDateCalls = [
  baseInfo,
  offers,
  ownOffer,
  paymentInfo,
  readSetting,
  changeSetting,
  associations,
];
