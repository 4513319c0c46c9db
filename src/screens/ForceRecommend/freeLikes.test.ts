/*
 * Checks freeLikesOf case by case. Each row lays its changes over one common standing, and just
 * the results it names are compared.
 */
import type { RecommendedMember } from '@/features/forceRecommend/records';

import { freeLikesOf } from './freeLikes';

/**
 * Ids count from 0 and the first ones are marked as liked: users(10, 3) marks 0, 1 and 2.
 */
const users = (count: number, liked = 0) =>
  Array.from({ length: count }, (_, place) => ({
    userId: place,
    outgoingLike: place < liked,
  })) as RecommendedMember[];
const standing = { gender: 'female', users: users(10), likedIds: [], totalCount: 60, isFetching: false };

// The ten likes have ids 50 to 59, outside the rows, so it's their number that disables the
// button.
it.each([
  ['nobody liked yet', {}, { canStart: false, canFetchMore: true, allLikeDisabled: false }],
  ['enough liked', { likedIds: [1, 2, 3] }, { canStart: true, canFetchMore: true }],
  ['after a restart the rows remember', { users: users(10, 3) }, { canStart: true }],
  [
    'ten likes',
    { likedIds: [...Array(10).keys()].map((id) => id + 50) },
    { allLikeDisabled: true, canFetchMore: false },
  ],
  ['a list that never came', { users: [], totalCount: 0 }, { canStart: true }],
  ['a list on its way', { users: [], totalCount: 0, isFetching: true }, { canStart: false }],
  ['few members, all liked', { users: users(2, 2), totalCount: 2 }, { canStart: true }],
])('%s', (_, changes, expected) => {
  expect(freeLikesOf({ ...standing, ...changes })).toMatchObject(expected);
});
