import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { boostInfoSuccess, boostSucceeded } from '@/features/boost/actions';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import { testStore } from '@/store/testStore';

import { BoostLp } from './BoostLp';

jest.mock('@/features/numberScreen/selectors', () => ({ passcodeStatusSelector: jest.fn() }));
const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: () => true, goBack: mockGoBack }),
}));

beforeEach(() => mockGoBack.mockClear());

it.each([
  ['a member', true, false, true],
  ['whoever holds a locked phone', true, true, false],
  ['a visitor', false, false, false],
])('%s reads about boosts, and only the member can buy them', async (_, isSignedIn, isLocked, canBuy) => {
  jest.mocked(passcodeStatusSelector).mockReturnValue(isLocked ? PasscodeStatus.Locked : undefined!);
  const { store } = testStore([]);
  if (isSignedIn) {
    store.dispatch(loginSucceeded('T', {} as PersonalInfo));
    store.dispatch(fetchMyProfileSuccess({} as MyProfile));
  }
  const page = (
    <Provider store={store}>
      <BoostLp />
    </Provider>
  );
  const { unmount } = await render(page);
  const price = boostInfoSuccess({ key: 'normal', need_point: 30, time_limit_minutes: 60 }, []);
  await act(async () => void store.dispatch(price));
  screen.getByText('Full power mode');
  expect(screen.queryAllByText('30pt')).toHaveLength(canBuy ? 1 : 0);
  await act(async () => void store.dispatch(boostSucceeded()));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  // That boost is no reason to close the page at its next opening.
  await unmount();
  await render(page);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
