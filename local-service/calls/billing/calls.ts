import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { prices } from '../../world/prices.ts';
import { advertisements } from './advertisements.ts';
import { autoChargeCalls } from './autoCharge.ts';
import { boostCalls } from './boosts.ts';

const managePoints = memberCall('GET', '/v1/others/get_manage_points', 'query', () =>
  ok({
    result: true,
    message: '',
    manage_points: Object.entries(prices).map(([key, point]) => ({ key, name: null, point })),
  }),
);

const banners = memberCall('GET', '/v3/others/get_dashboard_banner', 'query', () =>
  ok({ result: true, message: '', banners: [] }),
);

export const billingCalls = [managePoints, banners, ...boostCalls, ...autoChargeCalls, advertisements];
