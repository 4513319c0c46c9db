/*
 * Gathers the calls around points, boosts, charging and advertising into one list, and adds the
 * one that publishes the price table.
 */
import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { prices } from '../../world/prices.ts';
import { advertisements, dashboardBanners } from './advertisements.ts';
import { autoChargeCalls } from './autoCharge.ts';
import { boostCalls } from './boosts.ts';

/**
 * Turns the table of prices into rows, so a price added there appears here without a change.
 */
const managePoints = memberCall('GET', '/v1/others/get_manage_points', 'query', () =>
  ok({
    result: true,
    message: '',
    manage_points: Object.entries(prices).map(([key, point]) => ({ key, name: null, point })),
  }),
);

export const billingCalls = [
  managePoints,
  dashboardBanners,
  ...boostCalls,
  ...autoChargeCalls,
  advertisements,
];
