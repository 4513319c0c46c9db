/*
 * Draws both sides of the header for a given tab and checks which buttons are there, what they do
 * when pressed and what is asked of the service. The store is real, while focus, push, the help
 * address and navigation are replaced, so a case can set the phone's answer and read a destination
 * from the call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { checkBoostStatusRequested } from '@/features/boost/actions';
import { showSelector } from '@/features/boost/selectors';
import { foregroundValidateSucceeded } from '@/features/foregroundValidation/actions';
import type { ForegroundValidateSuccess } from '@/features/foregroundValidation/records';
import { changeIsFocused } from '@/features/meetUp/list/actions';
import { push } from '@/platform/push/push';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { getHeaderButtonLeft } from './HeaderButtonLeft';
import { getHeaderButtonRight } from './HeaderButtonRight';
import { TestId } from './testId';

// The header is drawn without a navigator, where the real hook would throw. Focus is fixed to true
// because the boost and notification checks do nothing without it.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/platform/push/push', () => ({ push: { isEnabled: jest.fn() } }));
jest.mock('@/routes/serviceAddress', () => ({ helpLinkUrl: 'https://help.example' }));
jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));

/** The header over the tabs, with this tab in front. */
async function headerOn(tab: string | undefined) {
  // Set before the render, as the own page asks while it mounts. The refusal is what makes the
  // settings button say that it needs a look.
  jest.mocked(push.isEnabled).mockResolvedValue(false);
  const test = testStore([]);
  // Without a tab the route has no params at all, as before any tab was chosen. The cases below
  // expect the search header then.
  const route = { key: 'tabs', name: 'BottomTabNavigator', params: tab ? { screen: tab } : undefined };
  const [Left, Right] = [getHeaderButtonLeft(route), getHeaderButtonRight(route)];
  await render(
    <Provider store={test.store}>
      <Left />
      <Right />
    </Provider>,
  );
  return test;
}

/**
 * The search header's field may have the role of a search and not of a button, so both roles are
 * gathered, in the order in which they are drawn.
 */
const names = () => screen.queryAllByRole(/button|search/).map((button) => button.props.accessibilityLabel);

// The board's tab is empty here because the store doesn't yet have the board in front; a later
// case changes that.
it.each([
  [undefined, ['Search with filters', 'Boost', 'Live ranking', 'Notices']],
  ['SearchResultWoman', ['Search with filters', 'Boost', 'Live ranking', 'Notices']],
  ['MainUserProfile', ['Help', 'Settings, needs a look']],
  ['BulletinBoard', []],
  ['Messages', []],
])('on the tab %s there are %j', async (tab, buttons) => {
  await headerOn(tab);
  expect(names()).toEqual(buttons);
});

it('a second press on the rocket leaves the boosts open', async () => {
  const { store } = await headerOn(undefined);
  const rocket = screen.getByLabelText('Boost');
  await fireEvent.press(rocket);
  // A toggle would close the boosts at this press; the test holds the button to opening only.
  await fireEvent.press(rocket);
  expect(showSelector(store.getState())).toBe(true);
});

it.each([
  [undefined, 1],
  ['SearchResultMan', 1],
  ['Likes', 0],
])('on the tab %s the service is asked %s times whether a boost runs', async (tab, times) => {
  const { actionTypes } = await headerOn(tab);
  // Counted by type, so other actions of the header don't matter. One request on a search tab also
  // shows that redraws don't repeat it.
  const asked = actionTypes().filter((type) => type === checkBoostStatusRequested().type);
  expect(asked).toHaveLength(times);
});

it('offers the filters of the meet-up board while the board is in front', async () => {
  const { store } = await headerOn('BulletinBoard');
  // Being on the tab does not suffice; the button comes only with the action below.
  expect(screen.queryByTestId(TestId.HeaderButtonSearchFilters)).toBeNull();
  await act(() => void store.dispatch(changeIsFocused(true)));
  await fireEvent.press(screen.getByTestId(TestId.HeaderButtonSearchFilters));
  expect(navigateTo).toHaveBeenCalledWith('MeetUpSearchFilter');
});

it.each([
  [true, { webPage: expect.objectContaining({ path: '/webpages/question' }) }],
  [false, { url: 'https://help.example' }],
])('help opens the page for this member (%s)', async (isPear, params) => {
  const { store } = await headerOn('MainUserProfile');
  // The kind of member becomes known only after the header is drawn, and the press must still lead
  // to the matching page.
  store.dispatch(foregroundValidateSucceeded({ isPear } as ForegroundValidateSuccess));
  await fireEvent.press(screen.getByLabelText('Help'));
  expect(navigateTo).toHaveBeenCalledWith('WebPage', params);
});
