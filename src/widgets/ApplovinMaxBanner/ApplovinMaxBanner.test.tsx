/*
 * Checks who gets the outside banner, when it can be closed and which plan the closing card leads
 * to. The platform's banner is replaced by a mock that draws nothing but records its props, so a
 * test can play the advertisement network by calling onLoaded or onFailed itself. Profiles and the
 * service's own advertisements go through a real store, and the presses run through the real card
 * up to the mocked navigation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { successFetchAdvertisement } from '@/features/advertisement/actions';
import { AdvType } from '@/features/advertisement/places';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import type { AdBannerProps } from '@/platform/ads/contract';
import { BillingWebPageDictionary as Pages } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { ApplovinMaxBanner } from './ApplovinMaxBanner';
import { PositionType } from './positions';
import { TestId } from './testId';

jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
/**
 * The name has to begin with "mock": Jest lifts jest.mock above the other code and lets its
 * factories refer only to outside variables named so.
 */
const mockBanner = jest.fn<null, [AdBannerProps]>(() => null);
jest.mock('@/platform/ads/ads', () => ({
  ads: { isAvailable: true, bannerHeight: () => Promise.resolve(undefined) },
  // Wrapped in a function so that mockBanner is read at render time, not while the factory runs,
  // when it may not be set yet.
  AdBanner: (props: AdBannerProps) => mockBanner(props),
}));

const man = { gender: Gender.Man };
const woman = { gender: Gender.Woman };

/**
 * Only the fields that a test names are in the profile; the cast hides the rest, which stay
 * undefined.
 */
async function show(viewer: Partial<MyProfile>, positionType: PositionType = PositionType.LikeList) {
  const { store } = testStore([]);
  store.dispatch(fetchMyProfileSuccess(viewer as MyProfile));
  await render(
    <Provider store={store}>
      <ApplovinMaxBanner positionType={positionType} />
    </Provider>,
  );
  // Lets the promise of the banner's height settle inside act. It resolves to undefined here, so
  // the banner keeps its starting height.
  await act(async () => undefined);
  return store;
}
/**
 * Calls the handler from the latest render, as the network would; if no banner was drawn, nothing
 * happens.
 */
const report = (event: 'onLoaded' | 'onFailed') => act(async () => mockBanner.mock.lastCall?.[0][event]());
const close = () => screen.queryByLabelText('Close');

it.each([
  ['a gold man', { ...man, goldChargingMember: true }],
  ['a woman with the plus membership', { ...woman, quorelPlusMember: true }],
])('spares %s', async (_, viewer) => {
  await show(viewer);
  expect(mockBanner).not.toHaveBeenCalled();
});

it('leaves the lists of members to the service’s own advertisements until it is known that there are none', async () => {
  const store = await show(man, PositionType.UserList);
  expect(mockBanner).not.toHaveBeenCalled();
  // An empty answer turns "not known yet" into "known to be none", which is what frees the place.
  await act(async () => store.dispatch(successFetchAdvertisement(AdvType.UserListHeader, {})));
  expect(mockBanner).toHaveBeenCalled();
});

it('can be closed only while an advertisement is there', async () => {
  await show(woman);
  expect(close()).toBeNull();
  await report('onLoaded');
  expect(close()).toBeOnTheScreen();
  await report('onFailed');
  expect(close()).toBeNull();
});

// The man with no flag at all counts as paid but not gold, hence the gold plan for him.
it.each([
  ['a free man', { ...man, noChargingMember: true }, Pages.PurchaseNormalCharging],
  ['a paid man', man, Pages.PurchaseGold],
  ['a woman', woman, Pages.PurchaseQuorelPlus],
])('leads %s to the plan that helps', async (_, viewer, billingWebPage) => {
  await show(viewer);
  await report('onLoaded');
  await fireEvent.press(close()!);
  await fireEvent.press(screen.getByTestId(TestId.DetailButton));
  // The origin comes from LikeList, the position that show uses by default.
  expect(navigateTo).toHaveBeenCalledWith('Billing', {
    billingWebPage,
    accessFrom: 'applovin_incomming_relation',
  });
});
