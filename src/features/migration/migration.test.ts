import { device } from '@/platform/device/device';
import { formerApp } from '@/platform/formerApp/formerApp';
import { storage } from '@/platform/storage/storage';
import { resetStore } from '@/workflow/resetStore';
import { testStore } from '@/store/testStore';
import { read, registration } from '@/testing/visitor';

import { isNeedToMigrate, migrate } from './migrate';
import { MigrationSaga } from './saga';

jest.mock('@/platform/formerApp/formerApp', () => ({ formerApp: { readAll: jest.fn(), forget: jest.fn() } }));
jest.mock('@/platform/storage/storage', () => {
  const kept = new Map<string, string>();
  return {
    storage: {
      getItem: async (key: string) => kept.get(key) ?? null,
      setItem: async (key: string, value: string) => void kept.set(key, value),
      removeItem: async (key: string) => void kept.delete(key),
    },
  };
});
jest.mock('@/platform/device/device', () => ({ device: { os: 'ios', platformType: 'ios' } }));

const iphone = { auth_token: 'T', user_id: '7', name: 'Ren', sex: '0', isConfirmed: '1' };
const user = JSON.stringify({ auth_token: 'T', user_id: 7, name: 'Ren' });
const profile = JSON.stringify({ profile: { sex: 'male', age: 30, unique_key: 'k' } });

async function start(os: 'ios' | 'android', left: Record<string, unknown>) {
  device.os = os;
  jest.mocked(formerApp.readAll).mockResolvedValue(left);
  const { store } = testStore([]);
  await migrate();
  return store;
}

beforeEach(() => storage.removeItem('migration/imported'));

it.each([
  ['an iPhone', 'ios', iphone, { id: 7, gender: 'male' }],
  ['an iPhone, a woman', 'ios', { ...iphone, sex: 1 }, { id: 7, gender: 'female' }],
  ['an iPhone that knows no sex', 'ios', { ...iphone, sex: undefined }, { id: 7, gender: undefined }],
  [
    'an Android phone',
    'android',
    { UserEntity: user, UserProfileEntity: profile },
    { id: 7, gender: 'male' },
  ],
] as const)('takes over the login of %s', async (_, os, left, member) => {
  const { login, mainUserProfile } = (await start(os, left)).getState();
  expect(login.token).toBe('T');
  expect({ id: login.personalInfo?.id, gender: mainUserProfile.myProfile?.gender }).toEqual(member);
  expect(isNeedToMigrate()).toBe(false);
});

it.each([
  ['a fresh phone', {}, false],
  ['half of the former data', { UserEntity: user }, false],
  ['data that can’t be read', { UserEntity: '{', UserProfileEntity: profile }, true],
])('takes over nothing from %s', async (_, left, again) => {
  const store = await start('android', left);
  expect(store.getState().login.token).toBeUndefined();
  expect(isNeedToMigrate()).toBe(again);
});

it('doesn’t bring a login back after the member has signed out', async () => {
  const store = await start('android', { UserEntity: user, UserProfileEntity: profile });
  store.dispatch(resetStore());
  await migrate();
  expect(store.getState().login.token).toBeUndefined();
});

it('asks at each start for the key that an iPhone’s former login lacks, until it is there', async () => {
  device.os = 'ios';
  jest.mocked(formerApp.readAll).mockResolvedValue(iphone);
  let reply: { status?: number; body: unknown } = { status: 500, body: {} };
  const { store, run, settle, callsTo } = testStore([], { [read]: () => reply });
  const begin = async () => {
    run(MigrationSaga);
    await settle();
    const { uniqueKey, mobilePhone, name } = store.getState().login.personalInfo ?? {};
    return { uniqueKey, mobilePhone, name, asked: callsTo(read).length };
  };
  expect(await begin()).toMatchObject({ asked: 0 });
  await migrate();
  expect(await begin()).toEqual({ uniqueKey: '', mobilePhone: '', name: 'Ren', asked: 1 });
  reply = { body: registration };
  const whole = { uniqueKey: 'room-7', mobilePhone: '09011112222', name: 'Ren', asked: 2 };
  expect(await begin()).toEqual(whole);
  expect(await begin()).toEqual(whole);
});
