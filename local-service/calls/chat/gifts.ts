/*
 * Answers with the gift list, each name in the request's language. The picture address is origin
 * plus badge path, and coins goes out as coin.
 */
import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { gifts } from '../../gifts.ts';
import { badgePath } from '../../pages/badges.ts';

const readGifts = memberCall('GET', '/v1/others/get_gifts', 'query', ({ language, origin }) =>
  ok({
    result: true,
    message: '',
    contents: gifts.map(({ id, icon, color, name, coins }) => ({
      id,
      name: name[language],
      image: origin + badgePath(icon, color),
      coin: coins,
    })),
  }),
);

export const giftCalls = [readGifts];
