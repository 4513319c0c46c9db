/*
 * Checks the two pure functions that steer the deck: how a list is cut into cards and next phase,
 * and which outcome follows from store flags and progress.
 */
import type { UnparsedDailyPickupUsers } from '@/features/dailyPickup/records';

import { cardsOf, outcomeOf } from './phase';

/**
 * The cast lets a card carry just the fields that a case needs.
 */
const card = (user_id: number, changes: object = {}) => ({ user_id, ...changes }) as UnparsedDailyPickupUsers;

it('deals no one who hides from the member’s age, and ends where the next phase begins', () => {
  const next = { next_phase_dummy_user: true };
  // Age 30 drops card 2 and leaves 1, 3, 4, 5. The first dummy is then at index 2, so the cards
  // are [1, 3], `next` is 4, and 5 is not returned.
  const dealt = cardsOf(
    [card(1), card(2, { blacklist_ages: [30] }), card(3), card(4, next), card(5, next)],
    30,
  );
  expect(dealt.cards.map(({ user_id }) => user_id)).toEqual([1, 3]);
  expect(dealt.next?.user_id).toBe(4);
});

/**
 * Price and maximum are set here, as `outcomeOf` gives 'offer' only when both are truthy.
 */
const idle = {
  fetchRequesting: false,
  reopenRequesting: false,
  infoRequesting: false,
  finishedCurrentPhase: false,
  showOpenNextPhaseAlert: false,
  needOpenPhaseRelationPoint: 10,
  defaultDailyPickupUserMax: 10,
};
const asked = { showOpenNextPhaseAlert: true };

// Each row lays its flags over `idle`; an explicit undefined takes the price away again.
it.each([
  ['cards are left', {}, { count: 3, rated: 2, hasNext: false }, 'rating'],
  ['the last card is rated', {}, { count: 3, rated: 3, hasNext: false }, 'finished'],
  ['nobody is left for the member', {}, { count: 0, rated: 0, hasNext: false }, 'finished'],
  ['the phase is over', { finishedCurrentPhase: true }, { count: 3, rated: 0, hasNext: false }, 'finished'],
  ['a next phase waits', asked, { count: 3, rated: 3, hasNext: true }, 'offer'],
  [
    'all were rated before',
    { ...asked, finishedCurrentPhase: true },
    { count: 0, rated: 0, hasNext: true },
    'offer',
  ],
  [
    'the price is on its way',
    { ...asked, needOpenPhaseRelationPoint: undefined, infoRequesting: true },
    { count: 0, rated: 0, hasNext: true },
    'rating',
  ],
  [
    'nobody told the price',
    { ...asked, needOpenPhaseRelationPoint: undefined },
    { count: 3, rated: 3, hasNext: true },
    'finished',
  ],
  [
    'the next phase is being opened',
    { ...asked, fetchRequesting: true },
    { count: 3, rated: 3, hasNext: true },
    'rating',
  ],
] as const)('%s', (_, phase, deck, outcome) => {
  expect(outcomeOf({ ...idle, ...phase }, deck)).toBe(outcome);
});
