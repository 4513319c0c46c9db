import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { prices } from '../../world/prices.ts';
import { advertisements } from './advertisements.ts';

const managePoints = memberCall('GET', '/v1/others/get_manage_points', 'query', () =>
  ok({
    result: true,
    message: '',
    manage_points: Object.entries(prices).map(([key, point]) => ({ key, name: null, point })),
  }),
);

/** Nobody here has a boost running; buying one isn't served yet. */
const boostStatus = memberCall('GET', '/v2/users/boosts/status', 'query', () =>
  ok({ result: true, message: '', user_impression_boosts: [] }),
);

const boostPrice = (key: string, need_point: number, time_limit_minutes: number) => ({
  key,
  need_point,
  time_limit_minutes,
});

const boostPrices = memberCall('GET', '/v1/users/boosts/info', 'query', () =>
  ok({
    result: true,
    message: '',
    normal_boost: boostPrice('normal', 30, 60),
    super_boosts: [boostPrice('high', 60, 60), boostPrice('super', 100, 120), boostPrice('hyper', 180, 180)],
  }),
);

interface AutoCharge {
  result: true;
  enabled: boolean;
  credit_card_registration: boolean;
  register_credit_card_url: string;
}

const autoCharge = (enabled: boolean, origin: string): AutoCharge => ({
  result: true,
  enabled,
  credit_card_registration: false,
  register_credit_card_url: `${origin}/users/configuration/creditcard_subscription`,
});

const readAutoCharge = memberCall(
  'GET',
  '/v1/users/auto_charge_settings/show',
  'query',
  ({ me, siteOrigin }) => ok(autoCharge(me.autoCharge, siteOrigin)),
);

const changeAutoCharge = memberCall(
  'POST',
  '/v1/users/auto_charge_settings/change',
  'body',
  ({ me, body, siteOrigin }) => {
    me.autoCharge = body.flag('enabled');
    return ok(autoCharge(me.autoCharge, siteOrigin));
  },
);

const banners = memberCall('GET', '/v3/others/get_dashboard_banner', 'query', () =>
  ok({ result: true, message: '', banners: [] }),
);

export const billingCalls = [
  managePoints,
  boostStatus,
  boostPrices,
  readAutoCharge,
  changeAutoCharge,
  banners,
  advertisements,
];
