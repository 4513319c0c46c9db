import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { Restriction } from './Restriction';
import { toRestrictionType } from './restrictionType';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  NavigationContext: require('react').createContext(undefined),
  useIsFocused: () => mockIsFocused,
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockIsFocused = true;
});
afterEach(() => jest.useRealTimers());
const passTime = () => act(async () => jest.advanceTimersByTime(1000));

it.each([
  [' age_certification-required ', 'ageCertificationRequired'],
  ['pending', 'pending'],
  ['--_ ', undefined],
  [null, undefined],
])('understands %j as %s', (told, type) => {
  expect(toRestrictionType(told)).toBe(type);
});

async function open(userRestrictionType: string) {
  const { store } = testStore([]);
  const restrict = (type: string | null) =>
    act(async () => void store.dispatch(fetchMyProfileSuccess({ userRestrictionType: type } as MyProfile)));
  await restrict(userRestrictionType);
  const element = (
    <Provider store={store}>
      <Restriction />
    </Provider>
  );
  const { rerender } = await render(element);
  await passTime();
  return {
    restrict,
    async focus(isFocused: boolean) {
      mockIsFocused = isFocused;
      await rerender(<Provider store={store}>{[<Restriction key="" />]}</Provider>);
      await passTime();
    },
  };
}

it.each([
  ['age_certification_required', 'AgeCertificationNavigator'],
  ['self_certification_required', 'SelfCertificationNavigator'],
])('%s leads to %s, and is there until it is lifted', async (type, route) => {
  const { restrict } = await open(type);
  await fireEvent.press(screen.getByRole('button'));
  expect(navigateTo).toHaveBeenLastCalledWith(route);
  screen.getByRole('button');
  await restrict(null);
  expect(screen.queryByRole('button')).toBeNull();
});

it('what nobody knows yet can be put away until the next visit', async () => {
  const { focus } = await open('something_new');
  await fireEvent.press(screen.getByRole('button'));
  await passTime();
  expect(screen.queryByRole('button')).toBeNull();
  await focus(false);
  await focus(true);
  screen.getByRole('button');
});
