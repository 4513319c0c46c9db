import { Gender } from '@/api/gender';

import { checkSendGate } from './sendGate';

const paysEach = { id: 1, userId: 1, point: 3, askEveryTime: false, enabled: true };
const asksEach = { ...paysEach, askEveryTime: true };
const date = '2026-01-01';

test.each([
  // A man, with a plan or without: how he pays, his age check, what he has written so far.
  [Gender.Man, 'free', paysEach, null, 1, 'pass'],
  [Gender.Man, 'free', asksEach, null, 1, 'confirm'],
  [Gender.Man, 'paid', asksEach, date, 1, 'confirm'],
  [Gender.Man, 'free', asksEach, null, 0, 'age'],
  [Gender.Man, 'free', asksEach, date, 0, 'pass'],
  [Gender.Man, 'free', null, date, 1, 'plan'],
  [Gender.Man, 'free', undefined, date, 0, 'wait'],
  [Gender.Man, 'paid', paysEach, date, undefined, 'wait'],
  [Gender.Man, 'paid', null, null, 5, 'age'],
  [Gender.Man, 'paid', null, date, 5, 'pass'],
  [Gender.Woman, 'free', asksEach, null, 1, 'age'],
  [Gender.Woman, 'free', null, date, 9, 'pass'],
  [Gender.Woman, 'free', undefined, date, undefined, 'pass'],
] as const)(
  '%s, %s, condition %j, age check %s, %s own messages: %s',
  (gender, plan, condition, age, ownCount, gate) => {
    const me = { gender, noChargingMember: plan === 'free', ageConfirmedAt: age };
    expect(checkSendGate({ me, condition, ownCount })).toBe(gate);
  },
);

it('asks men for nothing but their age when they write to the service', () => {
  const me = { gender: Gender.Man, noChargingMember: true, ageConfirmedAt: date };
  expect(checkSendGate({ me, condition: asksEach, ownCount: 3, isOfficialUser: true })).toBe('pass');
  expect(
    checkSendGate({
      me: { ...me, ageConfirmedAt: null },
      condition: paysEach,
      ownCount: 3,
      isOfficialUser: true,
    }),
  ).toBe('age');
});
