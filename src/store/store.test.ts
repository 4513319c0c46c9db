import { restored, store } from './store';

jest.mock('./rootSaga', () => ({ rootSaga: function* () {} }));
jest.mock('@/platform/secrets/secrets', () => ({ secrets: { get: async () => null } }));
jest.mock('@/platform/storage/storage', () => {
  const entries: Record<string, string> = {
    'root/installed': '1',
    'root/login': '{"isBanned":false,"personalInfo":{"id":7}}',
    'root/mainUserProfile': '{"myProfile":{"userId":7}}',
  };
  return { storage: { getItem: async (key: string) => entries[key] ?? null, setItem: async () => {} } };
});

it('takes over nobody’s data without their login', async () => {
  await restored;
  expect(store.getState().mainUserProfile.myProfile).toBeUndefined();
  expect(store.getState().login.personalInfo).toBeUndefined();
});
