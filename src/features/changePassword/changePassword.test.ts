import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { networkOffline, networkOnline } from '@/features/netInfo/actions';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';

import { updatePasswordRequestAction } from './actions';
import { ChangePasswordSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/routes/navigateTo', () => ({ goBackFrom: jest.fn() }));

const route = 'POST /v2/users/update_registration';

async function change(replies: Replies) {
  const { store, calls, settle } = testStore([ChangePasswordSaga], replies);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(updatePasswordRequestAction('old secret', 'new secret'));
  expect(JSON.stringify(store.getState())).not.toContain('secret');
  await settle();
  return { calls, slice: store.getState().changePassword };
}

it('changes the password and leaves only its own screen', async () => {
  const { calls, slice } = await change({ [route]: { body: { result: true } } });
  expect(calls).toEqual([
    { route, query: {}, body: { auth_token: 'T', current_password: 'old secret', password: 'new secret' } },
  ]);
  expect(slice).toEqual({ requesting: false, failed: false, succeeded: true });
  expect(showAlert).toHaveBeenCalledWith('Password updated', '', [{ text: 'OK' }]);
  expect(goBackFrom).toHaveBeenCalledWith('ChangePassword');
});

it.each([
  ['a status', { [route]: { status: 422, body: {} } }, 1],
  ['its envelope', { [route]: { body: { result: false, message: 'No' } } }, 1],
  ['silence', {}, 1],
])('stays where it is after a refusal by %s', async (_, replies: Replies, alerts) => {
  const { slice } = await change(replies);
  expect(slice).toMatchObject({ requesting: false, failed: true, succeeded: false });
  expect(goBackFrom).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

/** A service that keeps the password, and whose answers get lost while `isLost`. */
function keeper(held: string) {
  const service = { held, isLost: true };
  const replies: Replies = {
    [route]: ({ body }) => {
      const { current_password: current, password } = body as Record<string, string>;
      if (current !== service.held)
        return { status: 422, body: { result: false, message: 'Wrong', error_code: 3 } };
      service.held = password!;
      const wasLost = service.isLost;
      service.isLost = false;
      return wasLost ? { status: 502, body: '<html>' } : { body: { result: true } };
    },
  };
  return { service, replies };
}

it.each([
  ['made', 'old secret', true],
  ['refused', 'another', false],
])('tells what became of a change that was %s', async (_, held, succeeded) => {
  const { service, replies } = keeper(held);
  const { slice } = await change(replies);
  expect(slice).toMatchObject({ succeeded, failed: !succeeded });
  expect(service.held).toBe(succeeded ? 'new secret' : held);
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith(
    ...(succeeded ? ['Password updated', '', [{ text: 'OK' }]] : [undefined, 'Wrong']),
  );
});

it('finds at the next press that the new password is in force, where nobody could tell before', async () => {
  const { service, replies } = keeper('old secret');
  let isOnline = true;
  let isBusy = false;
  const { store, settle, callsTo } = testStore([ChangePasswordSaga], {
    [route]: (sent) => {
      if (isBusy) return { status: 429, body: '' };
      const answer = (replies[route] as (call: typeof sent) => { status?: number; body: unknown })(sent);
      if (answer.status === 502) isOnline = false;
      return isOnline ? answer : { status: 502, body: '<html>' };
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const press = async () => {
    store.dispatch(updatePasswordRequestAction('old secret', 'new secret'));
    await settle();
  };
  await press();
  expect([service.held, store.getState().changePassword.succeeded]).toEqual(['new secret', false]);
  isOnline = true;
  // A try that nobody has looked into doesn't end the doubt.
  isBusy = true;
  await press();
  isBusy = false;
  await press();
  expect(store.getState().changePassword.succeeded).toBe(true);
  expect(callsTo(route)).toHaveLength(5);
});

it('calls no password wrong while the new one may be in force', async () => {
  const { service, replies } = keeper('old secret');
  let isLookLost = true;
  const { store, settle } = testStore([ChangePasswordSaga], {
    [route]: (sent) => {
      const { current_password: current, password } = sent.body as Record<string, string>;
      if (current === password && isLookLost) return { status: 502, body: '<html>' };
      return (replies[route] as (call: typeof sent) => { status?: number; body: unknown })(sent);
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const press = async () => {
    store.dispatch(updatePasswordRequestAction('old secret', 'new secret'));
    await settle();
  };
  await press();
  await press();
  expect(service.held).toBe('new secret');
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(showAlert).not.toHaveBeenCalledWith(undefined, 'Wrong');
  isLookLost = false;
  await press();
  expect(store.getState().changePassword.succeeded).toBe(true);
});

it('calls no password wrong where the new one came into force later than anybody looked', async () => {
  const { service, replies } = keeper('old secret');
  service.isLost = false;
  let isFirst = true;
  const { store, settle } = testStore([ChangePasswordSaga], {
    [route]: (sent) => {
      if (!isFirst)
        return (replies[route] as (call: typeof sent) => { status?: number; body: unknown })(sent);
      isFirst = false;
      return { status: 504, body: '<html>' };
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const press = async () => {
    store.dispatch(updatePasswordRequestAction('old secret', 'new secret'));
    await settle();
  };
  await press();
  service.held = 'new secret';
  await press();
  expect(showAlert).not.toHaveBeenCalledWith(undefined, 'Wrong');
  expect(store.getState().changePassword.succeeded).toBe(true);
});

it('passes on the service’s own words however often it has no time', async () => {
  const busy = { status: 429, body: { result: false, message: 'Too many tries', error_code: 3 } };
  const { store, settle } = testStore([ChangePasswordSaga], { [route]: busy });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  for (const tries of [1, 2]) {
    store.dispatch(updatePasswordRequestAction('old secret', 'new secret'));
    await settle();
    expect(jest.mocked(showAlert).mock.calls).toEqual(Array(tries).fill([undefined, 'Too many tries']));
  }
});

it('takes no wrong password for more than one wrong try after a press without a line', async () => {
  const { service, replies } = keeper('old secret');
  service.isLost = false;
  const { store, settle, callsTo } = testStore([ChangePasswordSaga], replies);
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const press = async () => {
    store.dispatch(updatePasswordRequestAction('mistyped', 'new secret'));
    await settle();
  };
  const answer = replies[route];
  delete replies[route];
  store.dispatch(networkOffline());
  await press();
  replies[route] = answer!;
  store.dispatch(networkOnline());
  const before = callsTo(route).length;
  await press();
  expect(callsTo(route)).toHaveLength(before + 1);
  expect(showAlert).toHaveBeenLastCalledWith(undefined, 'Wrong');
});
