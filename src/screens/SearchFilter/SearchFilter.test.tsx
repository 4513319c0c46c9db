/*
 * Runs the whole filter screen against a real test store and checks both what is shown and what is
 * stored. The cases follow a choice from the sheet to the screen's temporary set and, after a
 * search, to the saved set. Others check that leaving without a search undoes changes, and which
 * filters are closed to which members. Alerts and navigation are mocked, so the tests press an
 * alert's button by calling its handler.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import {
  filtersFetchSucceeded,
  saveSelectedFilters,
  saveTempFreeWritingSelectedFilters,
  saveTempModalFilters,
  saveTempSelectedFilters,
  saveTempSelectedToggleFilters,
} from '@/features/searchFilter/actions';
import { SearchFilterOptionsId as Id, type SearchFilterSet } from '@/features/searchFilter/records';
import { showAlert } from '@/platform/alert/alert';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';
import { pressBeside } from '@/testing/pressBeside';

import { SearchFilter } from './SearchFilter';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
// Answers each setting with the same text, so that code reading one finds a value whatever its
// name.
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
// Replaces only useNavigation and keeps the rest of the library as it is.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

/**
 * Calling it with 1 and 13 gives entries under the keys 1 and 13, named #1 and #13.
 */
const options = (...ids: number[]) => Object.fromEntries(ids.map((id) => [id, { id, name: `#${id}` }]));
const goBack = jest.fn();

type Member = Partial<MyProfile>;
/**
 * Pays, but has neither gold nor premium; the tests add those flags where they need them.
 */
const man: Member = { gender: Gender.Man, normalChargingMember: true };
const freeMan: Member = { gender: Gender.Man, noChargingMember: true };
const goldMan: Member = { ...man, goldChargingMember: true };
/**
 * Has not confirmed who she is, which closes the ID filter to her but not the one for new members.
 */
const woman: Member = { gender: Gender.Woman, selfConfirmedByRawCameraAt: null };

/**
 * Fills the store before the first render: the profile, the options, then the toggles that count
 * as saved from an earlier search. With no toggles given, the saved set stays undefined.
 */
async function opened(member: Member, saved: Parameters<typeof saveTempSelectedToggleFilters>[0][] = []) {
  const service = testStore([]);
  const { dispatch, getState } = service.store;
  dispatch(fetchMyProfileSuccess(member as MyProfile));
  dispatch(
    filtersFetchSucceeded({
      [Id.Age]: options(18, 25, 30, 40),
      [Id.LivesIn]: options(1, 13),
      [Id.LastLogin]: options(1, 2),
    }),
  );
  saved.forEach((id) => dispatch(saveTempSelectedToggleFilters(id)));
  // Turns the toggles into the saved set, the one the screen returns to when it is left without a
  // search.
  dispatch(saveSelectedFilters());
  const draw = () =>
    render(
      <Provider store={service.store}>
        <SearchFilter />
      </Provider>,
    );
  const { unmount } = await draw();
  return {
    ...service,
    // Reads the state at each call, as an object kept from the start would not show later changes.
    sets: () => getState().searchFilter,
    close: () => act(async () => unmount()),
    reopen: draw,
  };
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const row = (id: string) => screen.getByTestId(`StyledOptionWrapper-${id}`);
/**
 * Sends true even where a test switches a filter off: the screen flips what is stored and does not
 * go by the value sent.
 */
const flip = (name: string) => fireEvent(screen.getByRole('switch', { name }), 'valueChange', true);
/**
 * The header is the first argument of the alert and the buttons are the third. If no alert was
 * shown, the header is undefined and the list of buttons empty.
 */
const lastAlert = () => {
  const [header, , buttons = []] = jest.mocked(showAlert).mock.lastCall ?? [];
  return { header, buttons };
};
const search = 'Filter with these criteria';

// Clears the recorded calls between tests, without which the count of goBack would carry over.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(useNavigation).mockReturnValue({ goBack } as never);
});

// Follows two choices and a toggle up to the search. The row shows #1 before #13 although #13 was
// pressed first.
it('searches with what was chosen, once', async () => {
  const { sets, actionTypes } = await opened(man);
  await fireEvent.press(row('prefecture'));
  await press('#13');
  await press('#1');
  await press('Done');
  expect(within(row('prefecture')).getByText('#1, #13')).toBeTruthy();
  await flip('Online or not');
  // Up to here the choices are only temporary, and the saved set must not have changed.
  expect(sets().selectedFilters).toBeUndefined();

  await press(search);
  // The second press must do nothing. The last two actions would look the same after two searches,
  // so it is the single goBack that proves it.
  await press(search);
  expect(actionTypes().slice(-2)).toEqual(['ClearTempSeachResult', 'SaveSelectedFilters']);
  expect(Object.keys(sets().selectedFilters ?? {})).toEqual([Id.LivesIn, Id.OnlineOrNot]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

// Covers two levels: a press beside the sheet drops the choice made in it, and closing the screen
// drops the reset made on it.
it('forgets what was changed without a search, in a sheet as on the screen', async () => {
  const { sets, close, reopen } = await opened(man, [Id.OnlineOrNot]);
  await fireEvent.press(row('prefecture'));
  await press('#13');
  await pressBeside();
  expect(within(row('prefecture')).getByText('Select')).toBeTruthy();

  await press('Reset Filtering');
  expect(screen.getByRole('switch', { name: 'Online or not' })).not.toBeChecked();
  // The reset emptied the temporary set; closing the screen fills it again from the saved one.
  await close();
  // The home's header shows this set.
  expect(sets().tempSelectedFilters).toEqual({ [Id.OnlineOrNot]: { isSelected: true } });
  await reopen();
  expect(screen.getByRole('switch', { name: 'Online or not' })).toBeChecked();
});

// In the first case the lower end is untouched and falls back to 18, the smallest age on offer. In
// the second the upper end is 25, so a lower end of 30 is held at 25.
it.each([
  ['the upper end', 40, 0, '18 - 40'],
  ['a lower end past the upper one', 25, 30, '25 - 25'],
])('keeps an age range in order after %s was chosen', async (_, upper, lower, shown) => {
  await opened(man);
  await fireEvent.press(row('age'));
  // Both pickers list the same ages, so the column tells them apart: 0 is the lower end and 1 the
  // upper.
  const choose = (name: number, column: number) =>
    fireEvent.press(screen.getAllByRole('radio', { name: String(name) })[column]!);
  await choose(upper, 1);
  // A 0 in the table means that the lower end is left as it is.
  if (lower) await choose(lower, 0);
  await press('Done');
  expect(within(row('age')).getByText(shown)).toBeTruthy();
});

describe('a filter that needs a plan', () => {
  // Both men are kept out of the same filter, but the header and the page they are led to depend
  // on what they pay already.
  it.each([
    ['free', freeMan, 'It is a feature only for Gold members!', 'webpages/pay'],
    ['paid', man, 'You can search for new members.', 'webpages/premium'],
  ])('says so to a %s man, stays off and leads on', async (_, member, header, path) => {
    const { sets } = await opened(member);
    await flip('Registered within 3 days');
    expect(sets().tempSelectedFilters).toBeUndefined();
    expect(lastAlert().header).toBe(header);
    // The second button is the one that leads on; it is called inside act so that updates it
    // causes are finished before the check.
    await act(async () => lastAlert().buttons[1]?.onPress?.());
    expect(navigateTo).toHaveBeenCalledWith('Billing', {
      billingWebPage: expect.objectContaining({ path }),
      accessFrom: 'search_3days',
    });
  });

  // Each member gets a new store, and the first screen is closed before the next is drawn.
  it('opens for gold members and for women, who see no badge', async () => {
    for (const member of [goldMan, woman]) {
      const { sets, close } = await opened(member);
      await flip('Registered within 3 days');
      expect(sets().tempSelectedFilters).toHaveProperty(Id.RegisteredWithin3days);
      expect(screen.queryByText('Only for Gold member')).toBeNull();
      await close();
    }
  });

  // Premium opens the free word but not the filters for gold members, whose two badges remain.
  it('lets a premium man without gold type a word, and nothing more', async () => {
    await opened({ ...man, premiumChargingMember: true });
    expect(screen.getAllByText('Only for Gold member')).toHaveLength(2);
    await fireEvent.changeText(screen.getByPlaceholderText('Free writing'), 'cat');
    expect(screen.getByDisplayValue('cat')).toBeTruthy();
  });

  // A filter saved under an earlier plan may be removed but not changed, for a toggle, a word and
  // a list alike.
  it('can still be switched off after the plan has ended', async () => {
    const { store, sets } = await opened(man, [Id.RegisteredWithin3days]);
    await flip('Registered within 3 days');
    expect(sets().tempSelectedFilters).toEqual({});

    // Goes straight to the store, since the screen would not let this member choose these filters.
    // The last login takes the same way as in the sheet: first the sheet's set, then the screen's.
    await act(async () => {
      store.dispatch(saveTempModalFilters(Id.LastLogin, 1, '#1', true));
      store.dispatch(saveTempSelectedFilters());
      store.dispatch(saveTempFreeWritingSelectedFilters('cat'));
    });
    // The gate holds back the edit, so the stored word stays "cat".
    await fireEvent.changeText(screen.getByDisplayValue('cat'), 'cats');
    expect(sets().tempSelectedFilters?.[Id.FreeWriting]).toEqual({ text: 'cat' });
    await fireEvent.press(row('last_login'));
    // The sheet opens because something is chosen, but offers nothing beyond that choice.
    expect(screen.queryByText('#2')).toBeNull();
    await fireEvent.press(screen.getByRole('radio', { name: '#1' }));
    // Pressing the chosen option removes it from the screen's set at once, without Done, and
    // leaves the word in place.
    expect(sets().tempSelectedFilters).toEqual({ [Id.FreeWriting]: { text: 'cat' } } as SearchFilterSet);
  });
});

// The switch stays off and the alert's second button leads to the confirmation, not to a page for
// paying.
it('asks a woman to confirm who she is, and leads there', async () => {
  const { sets } = await opened(woman);
  await flip('ID checked');
  expect(sets().tempSelectedFilters).toBeUndefined();
  await act(async () => lastAlert().buttons[1]?.onPress?.());
  expect(navigateTo).toHaveBeenCalledWith('SelfCertificationNavigator');
});
