/*
 * Presses a member's cell as different viewers and checks where it leads: to the profile, to an
 * alert that offers a plan, or to the handler of the list. The rest checks what the cell shows and
 * what it says to screen readers. Each cell gets a store of its own that holds the viewer's
 * profile, while alert and navigation are mocks that record their calls.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { useExpectedPress } from '@/components/PressGuard/secondPress';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { BillingWebPageDictionary as Pages } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { testStore } from '@/store/testStore';

import type { UserProfileProps } from './props';
import { UserProfile } from './UserProfile';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/serviceAddress', () => ({ siteOf: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

/**
 * The name is given but is no part of the spoken label, which the last test spells out in full.
 */
const member = { userId: 5, name: 'Aoi', age: 29, city: 'Tokyo', bottomText: 'Hello', testID: 'member' };

/**
 * Renders the cell and presses it straight away, so whatever a test checks afterwards is the state
 * after one press. Props given by the test win over the sample member.
 */
async function cell(viewer: Partial<MyProfile>, props: Partial<UserProfileProps> = {}) {
  const { store } = testStore([]);
  // Stored before the first render, since the viewer's gender decides both the tweet and the
  // number of columns. The cast allows a viewer with just the fields that matter to a test.
  store.dispatch(fetchMyProfileSuccess(viewer as MyProfile));
  await render(
    <Provider store={store}>
      <UserProfile {...member} {...props} />
    </Provider>,
  );
  await fireEvent.press(screen.getByRole('button'));
}

const man = { gender: Gender.Man };
const woman = { gender: Gender.Woman };
const { SearchResultWomanRecommended, SearchResultWomanNewestLogin, SearchResultManNewestLogin } = RouteName;

// The first man has no plan, and gets in because of the list he presses in; the other two get in
// from a list of newest logins because of theirs.
it.each([
  ['anybody from the recommended', man, SearchResultWomanRecommended],
  ['a gold man from every list', { ...man, goldChargingMember: true }, SearchResultWomanNewestLogin],
  ['a plus woman from every list', { ...woman, quorelPlusMember: true }, SearchResultManNewestLogin],
])('opens it for %s', async (_, viewer, parentRouteName) => {
  await cell(viewer, { parentRouteName, searchResultsReducerKey: 'recommendedWomen' });
  // The cell is given no transition source, so "Default" must be added on the way, while id and
  // list key have to arrive unchanged.
  expect(navigateTo).toHaveBeenCalledWith(
    'ProfileDetail',
    expect.objectContaining({
      userId: 5,
      searchResultsReducerKey: 'recommendedWomen',
      transitionSource: 'Default',
    }),
  );
});

// Each row names viewer, list, alert text, billing page and the origin reported to it. A free man
// among the new users, for example, is told of the normal charge and arrives with "user_list_new".
it.each([
  [
    'a free man',
    { ...man, noChargingMember: true },
    RouteName.SearchResultWomanNewUsers,
    'noChargingMember.Body',
    Pages.PurchaseNormalCharging,
    'user_list_new',
  ],
  [
    'a paid man',
    { ...man, normalChargingMember: true },
    SearchResultWomanNewestLogin,
    'paidMemberNewestLogin.Body',
    Pages.PurchaseGold,
    'user_list_login',
  ],
  [
    'a woman',
    woman,
    RouteName.SearchResultManGoldVip,
    'noChargingWoman.GoldVipTabBody',
    Pages.PurchaseQuorelPlus,
    'user_list_goldvip',
  ],
])(
  'tells %s which plan it takes, and leads there',
  async (_, viewer, parentRouteName, text, billingWebPage, accessFrom) => {
    await cell(viewer, { parentRouteName });
    // The press alone must not navigate; that waits for the answer to the alert.
    expect(navigateTo).not.toHaveBeenCalled();
    // Arguments are title, body and buttons. If no alert was shown, the body is undefined and the
    // next check fails.
    const [, body, buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
    expect(body).toBe(t(`mainUserProfile.alerts.${text}`));
    // The second button is the one that leads on to the plans.
    buttons?.[1]?.onPress?.();
    expect(navigateTo).toHaveBeenCalledWith('Billing', { billingWebPage, accessFrom });
  },
);

// A genre and a price without "opened" make the cell choose its blurred variant, which is the one
// that expects a paying press.
it('takes no second press for whom the first one pays to see', async () => {
  const { result } = await renderHook(useExpectedPress);
  // Compared with the value before, as the count belongs to no single cell and earlier presses may
  // have raised it.
  const before = result.current;
  await cell(man, { genreId: 7, needPoints: 3 });
  expect(result.current).toBe(before + 1);
});

// A handler from the list replaces the default press entirely, so no check of the viewer's plan
// runs.
it('does what its list says instead', async () => {
  const onPress = jest.fn();
  await cell(man, { onPress, parentRouteName: SearchResultWomanNewestLogin });
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
});

// What counts is the gender of the viewer, not of the member; "Hello" is the sample's bottom text.
it.each([
  [Gender.Man, 1],
  [Gender.Woman, 0],
])('shows the tweet to men only (%s)', async (gender, count) => {
  await cell({ gender });
  expect(screen.queryAllByText('Hello')).toHaveLength(count);
});

// Two of the cases set rival marks at once to pin down which wins: the yellow card over "NEW", and
// VIP over gold members only.
it.each([
  [
    'a yellow card in place of "NEW"',
    { isYellowcard: true, isNewUser: true },
    'This member has been cautioned',
  ],
  ['whom only gold members reach', { isOnlyForGoldMembers: true }, 'Only for Gold member'],
  ['a VIP in place of that', { isOnlyForGoldMembers: true, isVip: true }, 'VIP'],
])('says to reading voices what the picture shows: %s', async (_, props, words) => {
  await cell(man, props);
  // The whole string is compared, so order and separators count too: age, city, mark, tweet. The
  // viewer is a man, hence the "Hello" at the end.
  expect(screen.getByTestId('member').props.accessibilityLabel).toBe(`29, Tokyo, ${words}, Hello`);
});
