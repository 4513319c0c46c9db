import type { Prefecture } from '@/features/register/records';
import { instantDate } from '@/testing/instantDates';

import type { InstantDate } from '../instantDates/records';

import { nextOffer, type Wishes } from './nextOffer';

const prefectures = ['東京都', '埼玉県', '群馬県', '香川県', '高知県', '鹿児島県', '沖縄県'].map(
  (name, index) => ({ id: index + 1, name }) as Prefecture,
);
const [tokyo, saitama, gunma, kagawa, kochi, kagoshima, okinawa] = prefectures.map(({ id }) => id);

const now = Date.parse('2026-12-31T14:59:30Z');

interface Given {
  from?: number;
  by?: number;
  secondsLeft?: number;
  hideMatched?: boolean;
  notForAges?: number[];
}

/** Written as in Japan, where midnight and the new year come before those of the clock above. */
const offer = (
  id: number,
  { from = tokyo, by = id, secondsLeft = 600, hideMatched = false, notForAges = [] }: Given = {},
): InstantDate => {
  const { profile } = instantDate(id);
  return instantDate(id, {
    endAt: new Date(now + secondsLeft * 1000 + 9 * 3_600_000).toISOString().replace('Z', '+09:00'),
    hideMatched,
    prefectureId: from,
    profile: { ...profile, userId: by, blacklistAges: notForAges },
  });
};

const wishes: Wishes = {
  setting: { enabled: true, hideMatched: false },
  blockUserIds: [90],
  matchUserIds: [80],
  prefectures,
  city: '東京都',
  age: 29,
};

const sorted = (queue: InstantDate[], wanted: Partial<Wishes> = {}, shownId?: number) => {
  const { next, unfit } = nextOffer(queue, { ...wishes, ...wanted }, now, shownId);
  return [next?.id, unfit];
};

it.each<[string, Given, Partial<Wishes>, boolean]>([
  ['of somebody she has blocked', { by: 90 }, {}, false],
  ['of a match', { by: 80 }, {}, true],
  ['of a match who leaves those out', { by: 80, hideMatched: true }, {}, false],
  ['of a match, where she does', { by: 80 }, { setting: { enabled: true, hideMatched: true } }, false],
  ['for other ages', { notForAges: [29] }, {}, false],
  ['that has just ended', { secondsLeft: 0 }, {}, false],
  ['that ends within the second', { secondsLeft: 0.5 }, {}, true],
  ['from next door', { from: saitama }, {}, true],
  ['from further away', { from: gunma }, {}, false],
  [
    'near where she wants to be',
    { from: gunma },
    { setting: { enabled: true, prefectureId: saitama } },
    true,
  ],
  ['near what she has picked', { from: saitama }, { pickedPrefectureId: gunma, city: '沖縄県' }, true],
  ['from where the way is short for her', { from: kochi }, { city: '香川県' }, true],
  ['from where it isn’t', { from: kagawa }, { city: '高知県' }, false],
  ['from the last islands', { from: kagoshima }, { city: '沖縄県' }, true],
  ['the other way', { from: okinawa }, { city: '鹿児島県' }, true],
  [
    'that nobody can place yet',
    { from: saitama },
    { prefectures: [], setting: { enabled: true, prefectureId: tokyo } },
    false,
  ],
])('an offer %s', (_, given, wanted, isShown) => {
  const [next] = sorted([offer(1, given)], wanted);
  expect(next === 1).toBe(isShown);
});

it('passes over what nobody can place yet, and keeps it for later', () => {
  const queue = [offer(1, { from: saitama }), offer(2, { by: 90 }), offer(3), offer(4)];
  const known = { setting: { enabled: true, prefectureId: tokyo } };
  expect(sorted(queue, { ...known, prefectures: [] })).toEqual([3, [2]]);
  expect(sorted(queue, known)).toEqual([1, []]);
});

it('decides nothing before it is known what she wants', () => {
  const queue = [offer(1, { by: 90 }), offer(2)];
  for (const missing of [
    { setting: undefined },
    { setting: { enabled: false } },
    { blockUserIds: undefined },
    { matchUserIds: undefined },
  ]) {
    expect(sorted(queue, missing)).toEqual([undefined, []]);
  }
});

it('keeps the one that she looks at, until it is gone or no longer for her', () => {
  const queue = [offer(1), offer(2), offer(3)];
  expect(sorted(queue, {}, 2)).toEqual([2, []]);
  expect(sorted([offer(1), offer(3)], {}, 2)).toEqual([1, []]);
  expect(sorted(queue, { blockUserIds: [2] }, 2)).toEqual([1, [2]]);
  expect(sorted([offer(1), offer(2, { secondsLeft: -0.9 })], {}, 2)).toEqual([2, []]);
  expect(sorted([offer(1), offer(2, { secondsLeft: -1 })], {}, 2)).toEqual([1, [2]]);
});
