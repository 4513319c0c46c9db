import type { InstantDateMe } from '@/features/meetUp/instantDates/records';

import { wayOfOffer } from './gate';

interface Circumstances {
  wasPurchased: boolean;
  isIndonesian: boolean;
  isPear: boolean;
}

it.each<[string, Partial<InstantDateMe>, Partial<Circumstances>, string]>([
  ['with a ticket', { paymentLimitAt: '2020-01-01' }, {}, 'post'],
  ['for the first time', { neverUsed: true }, {}, 'post'],
  ['in Indonesia', {}, { isIndonesian: true }, 'post'],
  ['after a ticket', {}, { wasPurchased: true }, 'ticket'],
  ['after a ticket, where none are sold', {}, { wasPurchased: true, isPear: true }, 'plan'],
  ['without ever having had one', {}, {}, 'plan'],
])('leads a man %s on: %j %j', (_, me, { wasPurchased = false, ...rest }, way) => {
  const standing = {
    me: { instantDate: null, neverUsed: false, paymentLimitAt: null, ...me },
    paymentInfo: { wasPurchased, isActive: false },
    isIndonesian: false,
    isPear: false,
    ...rest,
  };
  expect(wayOfOffer(standing)).toBe(way);
});
