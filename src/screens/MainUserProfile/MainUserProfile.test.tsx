/*
 * Renders the whole of My Page on a test store and checks what a member sees and where presses
 * lead. Each test goes through `open`, which stores a country and a profile before rendering;
 * later replies are imitated by dispatching their success actions. Navigation, alerts and content
 * links are mocked, so the tests look at the calls made to them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { Gender } from '@/api/gender';
import { statusRequestSucceeded as ageStatusArrived } from '@/features/ageCertification/actions';
import { fetchBannerSuccess, fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { BannerImage, MyProfile } from '@/features/mainUserProfile/records';
import { visibleGoldMemberPrModalSelector } from '@/features/mainUserProfile/selectors';
import { statusRequestSucceeded as selfStatusArrived } from '@/features/selfCertification/actions';
import { saveCountryRequested } from '@/features/welcome/actions';
import { countryData } from '@/features/welcome/countries';
import { showAlert } from '@/platform/alert/alert';
import { addKnownRoutes } from '@/routes/knownRoutes';
import { navigateTo } from '@/routes/navigateTo';
import { openContentLink } from '@/routes/openContentLink';
import { RouteName } from '@/routes/routeName';
import { testStore } from '@/store/testStore';

import { MainUserProfile } from './MainUserProfile';

// No navigation container surrounds the page here, so the focus effect becomes a plain effect that
// runs after mounting. React is fetched inside the factory because Jest hoists jest.mock above the
// imports.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
  useScrollToTop: jest.fn(),
}));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
jest.mock('@/routes/openContentLink', () => ({ openContentLink: jest.fn() }));

addKnownRoutes(Object.values(RouteName));

const free = { noChargingMember: true, normalChargingMember: false };
/**
 * Overrides both flags of `free`, since profileOf spreads the given facts last.
 */
const paid = { noChargingMember: false, normalChargingMember: true };
/**
 * Holds just a part of a profile's fields, hence the cast through unknown. A test that needs
 * another field passes it in `facts`.
 */
const profileOf = (gender: Gender, facts: Partial<MyProfile> = {}) =>
  ({
    gender,
    userId: 7,
    name: 'Aoi',
    age: 28,
    point: 12,
    images: [],
    ...free,
    ...facts,
  }) as unknown as MyProfile;

/** My Page as it stands before any reply. */
async function open(profile: MyProfile, country: 'JP' | 'ID' = 'JP') {
  const test = testStore([]);
  // Country and profile are stored before rendering: the page draws nothing without a profile, and
  // the menu depends on both.
  test.store.dispatch(saveCountryRequested(countryData()[country]));
  test.store.dispatch(fetchMyProfileSuccess(profile));
  await render(
    <Provider store={test.store}>
      <MainUserProfile />
    </Provider>,
  );
  // Wrapped in act so that the renders and effects caused by the action are done before the test
  // goes on; callers have to await it.
  const dispatch = (action: Parameters<typeof test.store.dispatch>[0]) =>
    act(() => void test.store.dispatch(action));
  return { ...test, dispatch };
}

/**
 * The labels of all buttons in the order they are rendered. Buttons without a label are dropped.
 */
const names = () =>
  screen
    .getAllByRole('button')
    .map((button) => (button.props.accessibilityLabel as string | undefined) ?? '')
    .filter(Boolean);

it.each<[string, MyProfile, 'JP' | 'ID', string[]]>([
  [
    'a free man in Japan',
    profileOf('male'),
    'JP',
    [
      'Send messages',
      'Using points',
      'Footprints',
      'Notices',
      'Dates',
      'Likes sent',
      'Favorites',
      'Notes',
      'Live, Nobody yet',
    ],
  ],
  [
    'a VIP man, who is gold and paid too',
    profileOf('male', { ...paid, goldChargingMember: true, isVip: true }),
    'JP',
    [
      'quorel club',
      'Using points',
      'Footprints',
      'Notices',
      'Dates',
      'Likes sent',
      'Favorites',
      'Notes',
      'Live, Nobody yet',
    ],
  ],
  [
    'a woman in Japan',
    profileOf('female'),
    'JP',
    ['Favorites', 'Notes', 'Footprints', 'Notices', 'Dates', 'Likes sent'],
  ],
  [
    'a man in Indonesia',
    profileOf('male'),
    'ID',
    ['Notices', 'Footprints', 'Dates', 'Favorites', 'Notes', 'Likes sent'],
  ],
])('shows %s the menu at once', async (_, profile, country, menu) => {
  await open(profile, country);
  // Other buttons on the page are filtered out, but order, gaps and repeats within the menu still
  // count. 'Unlock more' is let through although no list holds it, so the test fails if that
  // button turns up.
  expect(names().filter((name) => menu.includes(name) || name === 'Unlock more')).toEqual(menu);
});

it('leads a woman from one proof to the next, once it is known what is missing', async () => {
  // No age status has arrived yet, so the page must not ask for a proof that may already exist.
  const { dispatch } = await open(profileOf('female', { quorelPlusMember: true }));
  expect(screen.queryByText('Confirm age')).toBeNull();
  await dispatch(ageStatusArrived('rejected'));
  expect(screen.getByText('Confirm age')).toBeTruthy();
  // A proof under review asks nothing more of her, so the prompt goes away.
  await dispatch(ageStatusArrived('pending'));
  expect(screen.queryByText('Confirm age')).toBeNull();
  // With the age proof handed in, the missing identity proof is the next to be asked for.
  await dispatch(selfStatusArrived('blanked'));
  await fireEvent.press(screen.getByText('Confirm identity'));
  expect(navigateTo).toHaveBeenLastCalledWith('SelfCertificationNavigator');
});

// The boolean is both the expectation and the end of the test's name, as in "lets a free man make
// appointments: false".
it.each<[string, boolean, MyProfile]>([
  ['a free man', false, profileOf('male')],
  ['a paid man', true, profileOf('male', paid)],
  ['a free woman', true, profileOf('female')],
])('lets %s make appointments: %s', async (_, may, profile) => {
  // Mocks keep their calls from one case to the next, and the counts below would otherwise include
  // earlier ones.
  jest.mocked(showAlert).mockClear();
  jest.mocked(navigateTo).mockClear();
  await open(profile);
  await fireEvent.press(screen.getByText('Dates'));
  // Exactly one of the two happens: a refusal shows the alert and stays on the page, a permission
  // navigates without an alert.
  expect(showAlert).toHaveBeenCalledTimes(may ? 0 : 1);
  expect(navigateTo).toHaveBeenCalledTimes(may ? 1 : 0);
});

it('offers gold to whoever has become a paid member meanwhile, and to nobody who was one before', async () => {
  // Paid from the first profile on: useGoldMemberPr has no earlier value to compare with, so it
  // raises nothing.
  const { store, dispatch } = await open(profileOf('male', paid));
  expect(visibleGoldMemberPrModalSelector(store.getState())).toBe(false);
  // Going back to free makes the hook remember `false`, which the next change to paid is measured
  // against.
  await dispatch(fetchMyProfileSuccess(profileOf('male')));
  // Newly paid, but gold already, so there is nothing to offer.
  await dispatch(fetchMyProfileSuccess(profileOf('male', { ...paid, goldChargingMember: true })));
  expect(visibleGoldMemberPrModalSelector(store.getState())).toBe(false);
  // Needed before the last step: without it the remembered value would still be `true`, and the
  // plan would not count as new.
  await dispatch(fetchMyProfileSuccess(profileOf('male')));
  await dispatch(fetchMyProfileSuccess(profileOf('male', paid)));
  expect(visibleGoldMemberPrModalSelector(store.getState())).toBe(true);
});

it('opens banners that lead somewhere, and draws none without a picture', async () => {
  const { dispatch } = await open(profileOf('female'));
  // By default a banner has a picture and leads nowhere; each case changes what it is about.
  const banner = (facts: Partial<BannerImage>) =>
    ({ image: '/1.webp', link: null, useExternalBrowser: true, ...facts }) as BannerImage;
  await dispatch(
    fetchBannerSuccess([
      banner({ text: 'No way' }),
      banner({ text: 'No picture', image: null }),
      banner({ text: 'Sale', link: 'https://quorel.example/sale' }),
    ]),
  );
  expect(screen.queryByLabelText('No picture')).toBeNull();
  await fireEvent.press(screen.getByLabelText('No way'));
  // Without a link the button has no press handler, so the press goes nowhere.
  expect(openContentLink).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('Sale'));
  // 'mypage_banners' is the value behind AccessFrom.MypageBanners, and the banner's own browser
  // setting must be passed on unchanged.
  expect(openContentLink).toHaveBeenCalledWith('https://quorel.example/sale', 'mypage_banners', {
    useExternalBrowser: true,
  });
});
