import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { onAppStateChange } from '@/platform/appState/appState';
import { testStore } from '@/store/testStore';

import { NavigatorWithCodePush } from './NavigatorWithCodePush';

jest.mock('./Navigator', () => ({ Navigator: () => null }));
jest.mock('@/platform/appState/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));

it.each([
  ['at the start, which asks by itself', [], 0],
  ['after a sheet has covered the client', ['inactive', 'active'], 0],
  ['each time a member comes back', ['inactive', 'background', 'active', 'background', 'active'], 2],
] as const)('asks for the service’s conditions %s', async (_, states, times) => {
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
  expect(actionTypes().filter((type) => type === 'ForegroundValidateRequest')).toHaveLength(times);
});
