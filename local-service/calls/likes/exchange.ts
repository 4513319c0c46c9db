/*
 * Trades points for likes one to one, in the few amounts listed.
 */
import { memberCall } from '../../core/call.ts';
import { done, errorCode, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import { pay } from '../../world/prices.ts';

const amounts = [5, 10, 20, 30, 50, 100];

/** One point buys one like. */
export const exchangePoints = memberCall(
  'POST',
  '/v1/users/point_exchange',
  'query',
  ({ me, body, language }) => {
    const amount = body.number('point') ?? 0;
    if (!amounts.includes(amount)) throw new Refusal('missing', errorCode.lackRequestParam);
    // Paid before the likes are added, so a refusal thrown here adds none: 20 points become 20
    // likes.
    pay(me, amount);
    me.remainingLikes += amount;
    return done(say(language, 'saved'));
  },
);
