import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { secrets } from '@/platform/secrets/secrets';
import { testStore } from '@/store/testStore';

import { begin } from './start';

jest.mock('@/store/store', () => ({ restored: Promise.resolve() }));
jest.mock('@/features/migration/migrate', () => ({ isNeedToMigrate: () => false }));
jest.mock('@/platform/links/links', () => ({ takeLaunchLink: async () => null }));
jest.mock('@/platform/secrets/secrets', () => ({ secrets: { get: jest.fn(), remove: jest.fn() } }));
jest.mock('./screens', () => ({ screens: {}, navigators: {} }));
jest.mock('./navigationState', () => ({ storedNavigationState: async () => undefined }));

it.each([
  ['a member with a passcode', 'T', '1234', 'locked', 0],
  ['a member without one', 'T', null, 'unset', 0],
  ['a visitor with one of an earlier install', undefined, '1234', 'unset', 1],
])('%s starts as they should', async (_, token, passcode, status, removals) => {
  const { store } = testStore([]);
  if (token) store.dispatch(loginSucceeded(token, { id: 7 } as PersonalInfo));
  jest.mocked(secrets.get).mockResolvedValue(passcode);
  await begin();
  expect(store.getState().numberScreen.status).toBe(status);
  expect(secrets.remove).toHaveBeenCalledTimes(removals);
});

it('starts although the secure storage never answers', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  testStore([]);
  jest.mocked(secrets.get).mockReturnValue(new Promise(() => {}));
  const started = begin();
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(started).resolves.toEqual({});
  jest.useRealTimers();
});
