import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { onAppStateChange } from '@/platform/appState/appState';
import { isSystemSheetOpen } from '@/platform/systemSheet/systemSheet';
import { testStore } from '@/store/testStore';

import { NavigatorWithCodePush } from './NavigatorWithCodePush';

jest.mock('./Navigator', () => ({ Navigator: () => null }));
jest.mock('@/platform/appState/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));
jest.mock('@/platform/systemSheet/systemSheet', () => ({ isSystemSheetOpen: jest.fn(() => false) }));

it.each([
  ['at the start, which asks by itself', [], false, 0, 0],
  ['after a sheet has covered the client', ['inactive', 'active'], false, 0, 0],
  [
    'each time a member comes back',
    ['inactive', 'background', 'active', 'background', 'active'],
    false,
    2,
    2,
  ],
  ['back from a picker that looks like another app', ['background', 'active'], true, 1, 0],
] as const)('asks for conditions and reminders %s', async (_, states, isSheet, times, reminders) => {
  jest.mocked(isSystemSheetOpen).mockReturnValue(isSheet);
  const { store, actionTypes } = testStore([]);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  await render(
    <Provider store={store}>
      <NavigatorWithCodePush start={{}} />
    </Provider>,
  );
  const tell = jest.mocked(onAppStateChange).mock.lastCall?.[0];
  states.forEach((state) => tell?.(state));
  const asked = (wanted: string) => actionTypes().filter((type) => type === wanted).length;
  expect(asked('ForegroundValidateRequest')).toBe(times);
  expect(asked('FetchAppointmentsRemindRequested')).toBe(reminders);
});
