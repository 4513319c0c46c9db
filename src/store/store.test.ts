import type * as Store from './store';

jest.mock('./rootSaga', () => ({ rootSaga: function* () {} }));
const mockSecrets = new Map<string, string>();
jest.mock('@/platform/secrets/secrets', () => ({
  secrets: {
    get: async (key: string) => mockSecrets.get(key) ?? null,
    remove: async (key: string) => void mockSecrets.delete(key),
  },
}));
let mockLogin = '';
jest.mock('@/platform/storage/storage', () => {
  const entries = () => ({
    'root/installed': '1',
    'root/login': mockLogin,
    'root/mainUserProfile': '{"myProfile":{"userId":7}}',
  });
  return {
    storage: {
      getItem: async (key: keyof ReturnType<typeof entries>) => entries()[key] ?? null,
      setItem: async () => {},
    },
  };
});

it.each([
  ['whose login a backup has left behind', { personalInfo: { id: 7 } }, undefined],
  ['whose token couldn’t be deleted at the sign-out', {}, 'T'],
])('takes over no data of a member %s', async (_, login, token) => {
  mockLogin = JSON.stringify({ isBanned: false, ...login });
  if (token) mockSecrets.set('login.token', token);
  let unit!: typeof Store;
  jest.isolateModules(() => {
    unit = require('./store') as typeof Store;
  });
  await unit.restored;
  const { login: restored, mainUserProfile } = unit.store.getState();
  expect([restored.token, restored.personalInfo, mainUserProfile.myProfile]).toEqual([]);
  await unit.persistor.flush();
  expect(mockSecrets.size).toBe(0);
});
