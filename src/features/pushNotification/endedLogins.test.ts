/** Whoever has signed out gets no more pushes on this phone, whatever happened to the line. */
import { http } from '@/api/http';
import { ErrorInterceptorSaga } from '@/features/errorInterceptor/saga';
import { approveLogoutRequest, loginSucceeded, logoutRequested } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { LoginSaga } from '@/features/login/saga';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { networkOnline } from '@/features/netInfo/actions';
import { saveCountryRequested } from '@/features/welcome/actions';
import { countryData } from '@/features/welcome/countries';
import { showAlert } from '@/platform/alert/alert';
import { crashReports } from '@/platform/crashReports/crashReports';
import { testStore, type Replies } from '@/store/testStore';
import { lost } from '@/testing/lostAnswer';

import { storeDeviceTokenRequest, updateDeviceTokenRequested } from './actions';
import { pushNotificationSaga } from './saga';

const mockSecrets = new Map<string, string>();
jest.mock('@/platform/secrets/secrets', () => ({
  secrets: {
    get: async (key: string) => mockSecrets.get(key) ?? null,
    set: async (key: string, value: string) => void mockSecrets.set(key, value),
    remove: async (key: string) => void mockSecrets.delete(key),
  },
}));
jest.mock('@/platform/push/push', () => ({ push: { isEnabled: async () => false } }));
const mockReturns: (() => void)[] = [];
jest.mock('@/platform/appState/inFront', () => ({
  nextReturn: () => new Promise<void>((resolve) => mockReturns.push(resolve)),
}));
jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/device/device', () => ({ device: { os: 'ios', platformType: 'ios' } }));
jest.mock('@/platform/settings/settings', () => ({
  settings: { MAIN_API_URL: 'https://quorel.example/api', MAIN_API_ID_URL: 'https://quorel.example/id/api' },
}));
jest.mock('@/platform/crashReports/crashReports', () => ({
  crashReports: { report: jest.fn(), setUser: jest.fn() },
}));

const route = 'POST /v1/users/update_device_token';
const done = { body: { result: true, message: '' } };
type Answer = Replies[string];
/** One after the other; then all goes well. */
const inOrder =
  (...answers: Exclude<Answer, (...call: never[]) => unknown>[]): Answer =>
  () =>
    answers.shift() ?? done;

beforeEach(() => mockSecrets.clear());

/** One run of the client on this phone, whose push token is "phone". */
function client(answer?: Answer) {
  const replies: Replies = answer ? { [route]: answer } : {};
  const run = testStore([ErrorInterceptorSaga, LoginSaga, pushNotificationSaga], replies);
  const { store, settle, callsTo } = run;
  store.dispatch(storeDeviceTokenRequest('phone'));
  return {
    ...run,
    /** From now on the service answers so; a moment later, the phone hears that its line is back. */
    async online(next: Answer) {
      replies[route] = next;
      store.dispatch(networkOnline());
      await settle();
    },
    async comeBack() {
      mockReturns.splice(0).forEach((tell) => tell());
      await settle();
    },
    async signIn(token: string, country: 'JP' | 'ID' = 'JP') {
      store.dispatch(saveCountryRequested(countryData()[country]));
      store.dispatch(loginSucceeded(token, { id: 7 } as PersonalInfo));
      store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
      store.dispatch(updateDeviceTokenRequested('phone'));
      await settle();
    },
    async signOut() {
      store.dispatch(logoutRequested());
      store.dispatch(approveLogoutRequest());
      await settle();
      expect(store.getState().login.token).toBeUndefined();
    },
    /** Whose push token the service was told, in order. */
    told: () =>
      callsTo(route).map(
        ({ query, body }) => `${query.auth_token}: ${(body as { device_token: string }).device_token}`,
      ),
  };
}

it('tells the service of a sign-out once there is a line, also after a restart, in the member’s own country', async () => {
  const first = client();
  await first.signIn('aoi', 'ID');
  await first.signOut();
  expect(first.told()).toEqual(['aoi: phone', 'aoi: ']);
  expect(JSON.stringify(first.store.getState())).not.toContain('aoi');

  const addresses: (string | undefined)[] = [];
  const listening = http.interceptors.request.use((call) => (addresses.push(call.url), call));
  const second = client();
  await second.online(done);
  expect(second.told()).toEqual(['aoi: ']);
  expect(addresses).toEqual([expect.stringContaining('quorel.example/id/api/')]);
  http.interceptors.request.eject(listening);
  expect(mockSecrets.size).toBe(0);

  await second.online(done);
  expect(second.told()).toHaveLength(1);
});

it('tells it before the phone’s own token, however long the answer takes', async () => {
  const { signIn, signOut, told, online, settle } = client(done);
  await signIn('aoi');
  let answer = () => {};
  await online(new Promise((resolve) => (answer = () => resolve(done))));
  await signOut();
  await signIn('aoi again');
  expect(told()).toEqual(['aoi: phone', 'aoi: ']);
  answer();
  await settle();
  expect(told().slice(2)).toEqual(['aoi again: phone']);
});

it('waits for the phone’s own token that is still on its way', async () => {
  let answer = () => {};
  const { signIn, signOut, told, settle } = client(new Promise((resolve) => (answer = () => resolve(done))));
  await signIn('aoi');
  await signOut();
  expect(told()).toEqual(['aoi: phone']);
  expect(mockSecrets.size).toBe(1);
  answer();
  await settle();
  expect(told()).toEqual(['aoi: phone', 'aoi: ']);
  expect(mockSecrets.size).toBe(0);
});

it.each([
  ['that the login has ended', { status: 401, body: { result: false, message: '', error_code: 1 } }, false],
  ['no', { body: { result: false, message: '', error_code: 3 } }, false],
  ['nothing', lost, true],
  ['that it has no time', { status: 429, body: '' }, true],
  ['that it is overloaded', { status: 503, body: { result: false, message: '', error_code: 99 } }, true],
  ['what a hotel’s network puts in its place', { body: '<html>' }, true],
  ['that a hotel’s network asks for the room number', { status: 403, body: 'Room number?' }, true],
])('leaves the next member alone when the service says %s', async (_, answer, isKept) => {
  let toEmpty: { status?: number; body: unknown } = lost;
  const { store, signIn, signOut, told, comeBack } = client(({ body }) =>
    (body as { device_token: string }).device_token ? done : toEmpty,
  );
  await signIn('aoi');
  await signOut();
  toEmpty = answer;
  await signIn('ren');
  expect(told()).toEqual(['aoi: phone', 'aoi: ', 'aoi: ', 'ren: phone']);
  expect(store.getState().login.token).toBe('ren');
  expect(mockSecrets.size).toBe(isKept ? 1 : 0);

  toEmpty = done;
  await comeBack();
  await comeBack();
  // Both may be the same member, so the phone's own token has to come last.
  expect(told().slice(4)).toEqual(isKept ? ['aoi: ', 'ren: phone'] : []);
  expect(mockSecrets.size).toBe(0);
  // But for the question before the sign-out.
  expect(showAlert).toHaveBeenCalledTimes(1);
});

it('sends the phone’s own token again when it got lost after an empty one that came late', async () => {
  const { signIn, signOut, told, comeBack } = client(inOrder(done, lost, done, lost));
  await signIn('aoi');
  await signOut();
  // The same member: the empty token took her pushes away.
  await signIn('aoi again');
  await comeBack();
  await comeBack();
  expect(told().slice(2)).toEqual(['aoi: ', 'aoi again: phone', 'aoi: ', 'aoi again: phone']);
  expect(mockSecrets.size).toBe(0);
});

it('tells it of the second sign-out, too, where both logins have the same token', async () => {
  let answer = () => {};
  const slow = new Promise<typeof done>((resolve) => (answer = () => resolve(done)));
  const { signIn, signOut, told, settle } = client(inOrder(done, lost, done, slow));
  await signIn('aoi');
  await signOut();
  await signIn('aoi');
  await signOut();
  answer();
  await settle();
  expect(told().slice(2)).toEqual(['aoi: ', 'aoi: phone', 'aoi: ']);
  expect(mockSecrets.size).toBe(0);
});

it('tells it of each login that ended without a word', async () => {
  const { signIn, signOut, told, online } = client({ status: 503, body: '' });
  for (const token of ['aoi', 'ren']) {
    await signIn(token);
    await signOut();
  }
  const before = told().length;
  await online(done);
  expect(told().slice(before)).toEqual(['aoi: ', 'ren: ']);
  expect(mockSecrets.size).toBe(0);
});

it('goes on without secure storage, and reports no login', async () => {
  const locked = jest.spyOn(mockSecrets, 'set').mockImplementation(() => {
    throw new Error('Locked');
  });
  const { signIn, signOut, told, online } = client();
  await signIn('aoi');
  await signOut();
  await online(done);
  expect(told().at(-1)).toBe('aoi: ');
  locked.mockRestore();
  expect(JSON.stringify(jest.mocked(crashReports.report).mock.calls)).not.toContain('aoi');
});

it('sends the phone’s own token again when it got lost at the sign-in', async () => {
  const { signIn, told, comeBack, online } = client(inOrder({ status: 403, body: 'Room number?' }, lost));
  await signIn('aoi');
  await comeBack();
  await online(done);
  await comeBack();
  expect(told()).toEqual(['aoi: phone', 'aoi: phone', 'aoi: phone']);
});
