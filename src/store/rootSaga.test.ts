import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';

import { REHYDRATE } from './persistence';
import { rootSaga } from './rootSaga';
import { testStore } from './testStore';

jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/platform/permissions/permissions', () => ({ permissions: { check: async () => 'denied' } }));
jest.mock('@/platform/realTimeEngine/realTimeEngine', () => jest.requireActual('@/testing/fakeEngine'));
jest.mock('@/platform/reachability/reachability', () => ({ onReachabilityChange: () => () => {} }));

it('asks the service nothing before the login is back, and then with its token', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const { store, calls, settle } = testStore([rootSaga]);
  store.dispatch({ type: REHYDRATE, key: 'searchFilters', payload: {} });
  await settle();
  expect(calls).toHaveLength(0);

  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch({ type: REHYDRATE, key: 'root', payload: {} });
  await settle();
  const profile = calls.find((call) => call.route === 'GET /v1/users/me/profile');
  expect(profile?.query).toEqual({ auth_token: 'T' });
});
