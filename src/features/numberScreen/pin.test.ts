import { secrets } from '@/platform/secrets/secrets';

import { clearPinStatus, hasPin, isPin, setPin } from './pin';

const mockPlain = new Map<string, string>();
const mockSecure = new Map<string, string>();
jest.mock('@/platform/storage/storage', () => ({
  storage: {
    getItem: async (key: string) => mockPlain.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockPlain.set(key, value),
    removeItem: async (key: string) => void mockPlain.delete(key),
  },
}));
jest.mock('@/platform/secrets/secrets', () => ({
  secrets: {
    get: jest.fn(async (key: string) => mockSecure.get(key) ?? null),
    set: async (key: string, value: string) => void mockSecure.set(key, value),
    remove: async (key: string) => void mockSecure.delete(key),
  },
}));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

it('keeps a member protected whose passcode can’t be read, and lets in who has none', async () => {
  const unreadable = () => jest.mocked(secrets.get).mockRejectedValueOnce(new Error('Locked'));
  unreadable();
  expect(await hasPin()).toBe(false);

  await setPin('1234');
  expect([await hasPin(), await isPin('1234'), await isPin('1243')]).toEqual([true, true, false]);
  expect([...mockPlain.values()].join()).not.toContain('1234');
  unreadable();
  expect(await hasPin()).toBe(true);
  unreadable();
  expect(await isPin('1234')).toBe(false);

  await clearPinStatus();
  expect(await hasPin()).toBe(false);
  unreadable();
  expect(await hasPin()).toBe(false);
});
