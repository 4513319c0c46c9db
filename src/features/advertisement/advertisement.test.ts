/*
 * Tests advertisements from both ends. The first test merges them into plain lists of members and
 * compares the places they land in, counted from 1. The second sends answers of a faked service
 * through saga, reducer and selector, one after the other in the same store, so each expectation
 * builds on the answers before it.
 */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore } from '@/store/testStore';

import { fetchAdvertisement } from './actions';
import { mergeAdvertisementToUserList } from './placement';
import { AdvType, type Advertisement } from './records';
import { AdvertisementSaga } from './saga';
import { userListHeaderAdvertisementsSelector } from './selectors';

const members = (count: number) => Array.from({ length: count }, (_, index) => ({ id: index + 1 }));
/**
 * Only the place and the key matter to these tests; the cast stands in for the other fields.
 */
const ad = (sortOrder: number) => ({ sortOrder, advertiseKey: `ad ${sortOrder}` }) as Advertisement;

// Places count what was put in before: of 25 members, the first page grows to 11 items, so the
// second page's third place is 14, and after 22 items the last page's is 25. With 13 members the
// second page holds 3, too few for place 4.
it.each([
  ['one on every page', 25, 10, [3], [3, 14, 25]],
  ['no page after the last', 20, 10, [3], [3, 14]],
  ['several on a page', 10, 10, [2, 5], [2, 5]],
  ['before the last member of a page', 10, 10, [10], [10]],
  ['none beyond a page', 13, 10, [4], [4]],
  ['none without a place', 10, 10, [0], []],
  ['none without a page size', 10, 0, [3], []],
])('places advertisements: %s', (_, count, pageSize, orders, places) => {
  const merged = mergeAdvertisementToUserList(members(count), orders.map(ad), pageSize);
  const found = merged.flatMap((item, index) => ('advertiseKey' in item ? [index + 1] : []));
  expect(found).toEqual(places);
  // The members themselves must all be there still, in their old order.
  expect(merged.filter((item) => !('advertiseKey' in item))).toEqual(members(count));
});

const text = 'all';
const wireAd = {
  image: 'https://pictures.example/ad.png',
  text: 'Gold',
  link: '/webpages/premium',
  sex: text,
  age_certification: text,
  payment_type: text,
  device_type: text,
  age_limit: text,
  use_external_browser: false,
  pear_users_permission: true,
  disabled_auto_renew: false,
  self_certification: text,
  payment_remaining: 0,
  ps_store_id: 0,
  payment_status_so_far: text,
  registration_inflow_source: text,
};

it('keeps the last good answer of each kind', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  let ads: unknown = undefined;
  const { store, settle } = testStore([AdvertisementSaga], {
    'GET /v1/others/get_advertisements': () => ({ body: { result: ads !== 'refused', message: '', ads } }),
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const after = async (answer: unknown) => {
    // The faked route reads `ads` when it answers, so it is set before the request goes out.
    ads = answer;
    store.dispatch(fetchAdvertisement(AdvType.UserListHeader));
    await settle();
    return userListHeaderAdvertisementsSelector(store.getState())?.map(({ advertiseKey }) => advertiseKey);
  };
  expect(userListHeaderAdvertisementsSelector(store.getState())).toBeUndefined();
  // Whoever waits for them waits no longer, also when they couldn't be had.
  expect(await after('refused')).toEqual([]);
  expect(await after(undefined)).toEqual([]);
  // Given in the wrong order on purpose: `sort_order` decides, not the order of the keys.
  const two = { b: { ...wireAd, sort_order: 2 }, a: { ...wireAd, sort_order: 1 } };
  expect(await after(two)).toEqual(['a', 'b']);
  expect(await after({ ...two, c: { ...wireAd, sort_order: 'first' } })).toEqual(['a', 'b']);
  // A refusal empties the list only when there was none before; here the two from the last good
  // answer stay.
  expect(await after('refused')).toEqual(['a', 'b']);
  complaints.mockRestore();
});
