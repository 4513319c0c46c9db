/*
 * Checks the choice of members, their neighbours and the paging against a hand-built state that
 * holds only the slices these calls read, without a store.
 */
import { UsersDataInitialState } from '@/features/searchResult/records';
import type { RootState } from '@/store/rootReducer';

import { prevNextUserProfile, requestMoreProfiles, selectProfiles } from './lists';

const row = (user_id: number, more: object = {}) => ({ profile: { user_id, name: `${user_id}`, ...more } });

const stateOf = (profiles: object[][], list: object = {}, age = 30) =>
  ({
    mainUserProfile: { myProfile: { age } },
    searchResult: { recommendedWomen: { ...UsersDataInitialState, profiles, ...list } },
    profileDetail: { 8: { recommendedTargetUsers: { profiles: [row(1).profile] } } },
  }) as unknown as RootState;

const idsOf = (members: readonly { userId: number }[]) => members.map(({ userId }) => userId);

it('holds whom the list’s screen shows, each member once', () => {
  // Two pages. The viewer is 30, so member 2 is hidden. Member 1 comes twice and keeps the first
  // place but takes the later record, hence the order 1, 3, 4 and the name "new".
  const state = stateOf([
    [row(1), row(2, { blacklist_ages: [30] }), row(3)],
    [row(1, { name: 'new' }), row(4)],
  ]);
  const members = selectProfiles(state, 'recommendedWomen');
  expect(idsOf(members)).toEqual([1, 3, 4]);
  expect(members[0]?.name).toBe('new');
  // Whoever looks again finds the same list, so that nobody is drawn anew.
  expect(selectProfiles({ ...state }, 'recommendedWomen')).toBe(members);
  expect(idsOf(selectProfiles(state, 'targetUsersList', 8))).toEqual([1]);
});

// "constructor" would be found on a plain object through its prototype, but not in a `Map`.
it.each(['live', 'genre', '', 'constructor', undefined])('knows no list "%s"', (key) => {
  expect(selectProfiles(stateOf([[row(1)]]), key)).toEqual([]);
});

// For 9 `findIndex` gives -1, so the places looked at are -2, which is empty, and 0, the first
// member.
it('finds the neighbours; whoever has left the list goes on at its beginning', () => {
  const members = selectProfiles(stateOf([[row(1), row(2), row(3)]]), 'recommendedWomen');
  const neighbours = (userId: number) => prevNextUserProfile(members, userId).map((one) => one?.userId);
  expect([1, 2, 3, 9].map(neighbours)).toEqual([
    [undefined, 2],
    [1, 3],
    [2, undefined],
    [undefined, 1],
  ]);
});

// The last key isn't a search, so nothing is dispatched whatever its state.
it.each([
  ['recommendedWomen', {}, 1],
  ['recommendedWomen', { isLoadingMore: true }, 0],
  ['recommendedWomen', { isFinishedPaging: true }, 0],
  ['targetUsersList', {}, 0],
])('asks for more of "%s" with %o: %i times', (key, list, times) => {
  const dispatch = jest.fn();
  requestMoreProfiles(dispatch, stateOf([[row(1)]], list), key);
  expect(dispatch).toHaveBeenCalledTimes(times);
});
