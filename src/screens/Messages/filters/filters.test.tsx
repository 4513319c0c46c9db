/*
 * Exercises the chip titles, the chip list with its filter sheet, and the switch for free-today
 * status. The first test calls chipsOf directly. The following ones render the list and the sheet
 * over one store, press by visible name and then read the applied filters from that store, so what
 * they check is the state rather than the sheet's own draft. The last runs the saga against queued
 * replies and triggers the focus callback by hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { SearchFilterSaga } from '@/features/matchedUserFilterSetting/saga';
import { filtersFetchSucceeded } from '@/features/searchFilter/actions';
import { SearchFilterOptionsId as MasterId } from '@/features/searchFilter/records';
import { SearchFilterOptionsId as Id } from '@/features/matchedUserFilterSetting/records';
import { showAlert } from '@/platform/alert/alert';
import { openBilling } from '@/routes/billingPages';
import { testStore } from '@/store/testStore';
import { pressBeside } from '@/testing/pressBeside';

import { chipsOf } from './chips';
import { MatchedUserFilterModal } from './MatchedUserFilterModal';
import { MatchedUserFilterSettingList } from './MatchedUserFilterSettingList';
import { MeetTodaySwitch } from './MeetTodaySwitch';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
// Whatever setting is read gives the same string, so no key has to be listed here.
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
jest.mock('@/routes/billingPages', () => ({
  ...jest.requireActual<object>('@/routes/billingPages'),
  openBilling: jest.fn(),
}));

/**
 * The prefix matters: Jest lifts mock factories above the imports and lets them refer to outside
 * variables only if their names begin with "mock".
 */
let mockVisit = () => {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  // Focus never fires by itself here. The latest callback is kept, and the test decides when a
  // visit happens.
  useFocusEffect: (visit: () => void) => (mockVisit = visit),
}));

/**
 * options(1, 13) gives { 1: { id: 1, name: '#1' }, 13: { id: 13, name: '#13' } }, so a test can
 * find an option by its number.
 */
const options = (...ids: number[]) => Object.fromEntries(ids.map((id) => [id, { id, name: `#${id}` }]));

/**
 * Profile and options are in the store before the first render. The returned applied() reads the
 * state anew on each call, so two results can be compared by identity.
 */
async function show(me: Partial<MyProfile>) {
  const { store } = testStore([]);
  store.dispatch(fetchMyProfileSuccess(me as MyProfile));
  store.dispatch(
    filtersFetchSucceeded({ [MasterId.Age]: options(18, 25, 30), [MasterId.LivesIn]: options(1, 13) }),
  );
  await render(
    <Provider store={store}>
      <MatchedUserFilterSettingList />
      <MatchedUserFilterModal />
    </Provider>,
  );
  return { applied: () => store.getState().matchedUserFilterSetting.selectedFilters };
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const vip = { gender: Gender.Man, isVip: true };

it('names on each chip what was chosen, in the order of the options', () => {
  const option = (name: string) => ({ isSelected: true, name });
  // Height stands before Age here, and 13 before 1, to show that the order given doesn't count.
  // Integer-like keys are walked in ascending order, which puts Hokkaido ahead of Tokyo.
  const chips = chipsOf({
    [Id.Height]: { from: '150', to: '170' },
    [Id.Age]: { from: '20', to: '30' },
    [Id.LivesIn]: { 13: option('Tokyo'), 1: option('Hokkaido') },
    [Id.Children]: { 1: option('None') },
  });
  // Brackets mark a chip that is shown but not on.
  expect(chips.map(({ title, on }) => (on ? title : `(${title})`))).toEqual([
    '20..30',
    '(Free today)',
    '(Online)',
    'Hokkaido, Tokyo',
    '150..170cm',
    'Children: None',
  ]);
});

it('applies what is chosen behind a chip at once, and keeps all of it after a tap beside', async () => {
  const { applied } = await show(vip);
  await press('Lives in');
  await fireEvent.press(screen.getByText('#13'));
  await press('Done');
  expect(applied()).toEqual({ [Id.LivesIn]: { 13: { isSelected: true, name: '#13' } } });

  const before = applied();
  // The chip now bears the name of what was chosen, so it is no longer found as "Lives in".
  await press('#13');
  await fireEvent.press(screen.getByText('#1'));
  await pressBeside();
  // The very same set, or the list would be fetched again.
  expect(applied()).toBe(before);
});

it('applies the whole sheet by its button only', async () => {
  const { applied } = await show(vip);
  await press('Filter your chats');
  await fireEvent(screen.getByRole('switch', { name: 'Online' }), 'valueChange', true);
  // Still null: the switch has changed the sheet's draft, not the store.
  expect(applied()).toBeNull();
  await press('Filter with these criteria');
  expect(applied()).toEqual({ [Id.Online]: { isSelected: true } });
});

// None of these three has a paid plan that opens Online, while "Free today" is applied for all of
// them at one tap.
it.each([
  ['a free man', { gender: Gender.Man, noChargingMember: true }, 'webpages/pay'],
  ['a man who pays', { gender: Gender.Man, noChargingMember: false }, '/webpages/premium_men'],
  ['a woman', { gender: Gender.Woman }, 'webpages/quorel_plus'],
])('offers %s the plan that a filter takes', async (_, me, path) => {
  const { applied } = await show(me);
  await press('Free today');
  const before = applied();
  expect(before).toHaveProperty(Id.CanDateToday);
  await press('Online');
  expect(applied()).toBe(before);
  // The third argument of the alert holds its buttons: index 0 closes, index 1 leads to the
  // billing page.
  const [, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  buttons[1]?.onPress?.();
  expect(openBilling).toHaveBeenLastCalledWith(expect.objectContaining({ path }), 'message_filters');
});

it('shows nobody as free today, nor as not, before the service has told, and asks at each visit', async () => {
  // Taken from the end by pop(): the first visit gets the 502, the second the status that is true.
  const answers = [{ body: { result: true, status: true } }, { status: 502, body: '' }];
  const { store, settle } = testStore([SearchFilterSaga], {
    'GET /v1/users/can_date_today': () => answers.pop() ?? { body: {} },
  });
  store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  await render(
    <Provider store={store}>
      <MeetTodaySwitch />
    </Provider>,
  );
  const visit = async () => {
    mockVisit();
    await act(settle);
    return screen.queryByRole('switch', { checked: true });
  };
  // The failed answer leaves no checked switch, and the next line makes sure that there is no
  // unchecked one either.
  expect(await visit()).toBeNull();
  expect(screen.queryByRole('switch')).toBeNull();
  expect(await visit()).not.toBeNull();
});
