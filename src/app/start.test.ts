import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { secrets } from '@/platform/secrets/secrets';
import { testStore } from '@/store/testStore';

import { storedNavigationState } from './navigationState';
import { begin } from './start';

jest.mock('@/store/store', () => ({ restored: Promise.resolve() }));
jest.mock('@/features/migration/migrate', () => ({ isNeedToMigrate: () => false }));
jest.mock('@/platform/links/links', () => ({ readLaunchLink: async () => null }));
jest.mock('@/platform/secrets/secrets', () => ({ secrets: { get: jest.fn(), remove: jest.fn() } }));
jest.mock('./screens', () => ({}));
jest.mock('./navigationState', () => ({ storedNavigationState: jest.fn(async () => undefined) }));

it.each([
  ['a member with a passcode', 'T', '1234', 'locked'],
  ['a member without one', 'T', null, 'unset'],
  ['a member whose login can’t be read at this start', undefined, '1234', 'unset'],
])('%s starts as they should, and keeps what they have', async (_, token, passcode, status) => {
  const { store } = testStore([]);
  if (token) store.dispatch(loginSucceeded(token, { id: 7 } as PersonalInfo));
  jest.mocked(secrets.get).mockResolvedValue(passcode);
  await begin();
  expect(store.getState().numberScreen.status).toBe(status);
  expect(secrets.remove).not.toHaveBeenCalled();
});

it.each([
  ['secure', () => jest.mocked(secrets.get)],
  ['plain', () => jest.mocked(storedNavigationState)],
])('starts although the %s storage never answers', async (_, reading) => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  testStore([]);
  reading().mockReturnValueOnce(new Promise<never>(() => {}));
  const started = begin();
  await jest.advanceTimersByTimeAsync(15_000);
  await expect(started).resolves.toEqual({});
  jest.useRealTimers();
});
