import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';
import { gifts } from '../../gifts.ts';
import { giftPath } from '../../pages/gifts.ts';

const readGifts = memberCall('GET', '/v1/others/get_gifts', 'query', ({ language, origin }) =>
  ok({
    result: true,
    message: '',
    contents: gifts.map(({ id, name, coins }) => ({
      id,
      name: name[language],
      image: origin + giftPath(id),
      coin: coins,
    })),
  }),
);

export const giftCalls = [readGifts];
