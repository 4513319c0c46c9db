/*
 * Keeps the setting for charging points automatically and sells 30 points at once. The state lies
 * on the account: `autoCharge`, `hasCard` and `points`. Reading and changing answer through the
 * same `setting`.
 */
import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import type { Account } from '../../world/account.ts';

interface AutoCharge {
  result: true;
  enabled: boolean;
  credit_card_registration: boolean;
  register_credit_card_url: string;
}

const setting = (me: Account, siteOrigin: string): AutoCharge => ({
  result: true,
  enabled: me.autoCharge,
  credit_card_registration: me.hasCard,
  register_credit_card_url: `${siteOrigin}/users/configuration/creditcard_subscription`,
});

const readSetting = memberCall('GET', '/v1/users/auto_charge_settings/show', 'query', ({ me, siteOrigin }) =>
  ok(setting(me, siteOrigin)),
);

const changeSetting = memberCall(
  'POST',
  '/v1/users/auto_charge_settings/change',
  'body',
  ({ me, body, siteOrigin }) => {
    // Set before the answer is built, so the client gets the new value back.
    me.autoCharge = body.flag('enabled');
    return ok(setting(me, siteOrigin));
  },
);

/** Buys 30 points with the card; who has none gets the page on which to pay. */
const charge = memberCall('POST', '/v1/users/auto_charge_settings/30points', 'body', ({ me, siteOrigin }) => {
  // Without a card the balance stays as it is, and `stripe_url` in an answer that still counts as
  // a success tells the client where to go on.
  if (!me.hasCard) {
    return ok({ result: true, stripe_url: `${siteOrigin}/purchase?product_id=point_30&type=point` });
  }
  me.points += 30;
  return ok({ result: true, message: '' });
});

export const autoChargeCalls = [readSetting, changeSetting, charge];
