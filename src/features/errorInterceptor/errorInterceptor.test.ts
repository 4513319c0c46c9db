import { request } from '@/api/request';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { showAlert } from '@/platform/alert/alert';
import { secrets } from '@/platform/secrets/secrets';
import { testStore, type Replies } from '@/store/testStore';

import { turnOffHttpAlerts } from './actions';
import { ErrorInterceptorSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/secrets/secrets', () => ({ secrets: { remove: jest.fn(async () => {}) } }));

const refusal = (status: number, error_code: number, message = '') => ({
  status,
  body: { result: false, message, error_code },
});

/** A signed-in member whose client makes one call that fails as given, `times` at once. */
async function afterFailure(reply: Replies[string] | undefined, { times = 1, quiet = false } = {}) {
  const service = testStore([ErrorInterceptorSaga], reply ? { 'GET /v1/x': reply } : {});
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(fetchMyProfileSuccess({ userId: 7 } as MyProfile));
  const results = await Promise.allSettled(
    Array.from({ length: times }, () => request({ path: '/v1/x', quiet })),
  );
  await service.settle();
  expect(results.every(({ status }) => status === 'rejected')).toBe(true);
  return service;
}

it.each([
  ['401 ends the login', refusal(401, 2), { token: undefined, isBanned: false }],
  ['code 1 ends it with any status', refusal(400, 1), { token: undefined, isBanned: false }],
  ['401 with code 9 bans the member too', refusal(401, 9), { token: undefined, isBanned: true }],
  ['code 9 with another status does neither', refusal(403, 9), { token: 'T', isBanned: false }],
  [
    'a call that asks for no alert ends it, too',
    refusal(401, 2),
    { token: undefined, isBanned: false },
    true,
  ],
])('%s', async (_, reply, login, quiet = false) => {
  const { store } = await afterFailure(reply, { quiet });
  const { token, isBanned } = store.getState().login;
  expect({ token, isBanned }).toEqual(login);
});

it('signs out once, however many calls a dead token failed', async () => {
  const { actionTypes } = await afterFailure(refusal(401, 1), { times: 10 });
  expect(actionTypes().filter((type) => type === 'ResetStore')).toHaveLength(1);
  expect(secrets.remove).toHaveBeenCalledWith('passcode');
  expect(showAlert).not.toHaveBeenCalled();
});

it('leaves a member in peace whose phone still gets refusals of the last one’s calls', async () => {
  let refuse = () => {};
  const reply = new Promise<ReturnType<typeof refusal>>((resolve) => {
    refuse = () => resolve(refusal(401, 1));
  });
  const { store, settle } = testStore([ErrorInterceptorSaga], { 'GET /v1/x': reply });
  store.dispatch(loginSucceeded('old', { id: 7 } as PersonalInfo));
  const failed = request({ path: '/v1/x' }).catch(() => {});
  await settle();
  store.dispatch(loginSucceeded('new', { id: 8 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId: 8 } as MyProfile));
  refuse();
  await failed;
  await settle();
  expect(store.getState().login.token).toBe('new');
  expect(showAlert).not.toHaveBeenCalled();
});

it.each([
  ['the service’s own words', refusal(500, 6, 'もう一度'), 'もう一度'],
  ['a fixed text where it has none', refusal(500, 6), expect.stringMatching(/^ただいま.*\n恐れ入り/)],
  [
    'a fixed text where the reply is no JSON',
    { status: 502, body: '<html>' },
    expect.stringMatching(/^ただいま/),
  ],
])('shows one alert for a burst of failures: %s', async (_, reply, text) => {
  await afterFailure(reply, { times: 5 });
  expect(jest.mocked(showAlert).mock.calls).toEqual([[undefined, text, [expect.anything()]]]);
});

it('says so again when something fails after the member has read the alert', async () => {
  const { settle } = await afterFailure(refusal(422, 3, 'Wrong'));
  const failAgain = async () => {
    await request({ path: '/v1/x' }).catch(() => {});
    await settle();
  };
  await failAgain();
  expect(showAlert).toHaveBeenCalledTimes(1);
  jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  await settle();
  await failAgain();
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('says nothing without a connection', async () => {
  await afterFailure(undefined);
  expect(showAlert).not.toHaveBeenCalled();
});

it('says nothing of a call that asks for no alert', async () => {
  await afterFailure(refusal(500, 6, 'No'), { quiet: true });
  expect(showAlert).not.toHaveBeenCalled();
});

it('says nothing on a screen that speaks for itself', async () => {
  const service = testStore([ErrorInterceptorSaga], { 'GET /v1/x': refusal(500, 6, 'No') });
  service.store.dispatch(turnOffHttpAlerts());
  await request({ path: '/v1/x' }).catch(() => {});
  await service.settle();
  expect(showAlert).not.toHaveBeenCalled();
});
