import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { goBackFrom } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { resetStore } from '@/workflow/resetStore';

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
  ['a status', { [route]: { status: 422, body: {} } }, 0],
  ['its envelope', { [route]: { body: { result: false, message: 'No' } } }, 1],
  ['silence', {}, 1],
])('stays where it is after a refusal by %s', async (_, replies: Replies, alerts) => {
  const { slice } = await change(replies);
  expect(slice).toEqual({ requesting: false, failed: true, succeeded: false });
  expect(goBackFrom).not.toHaveBeenCalled();
  // A status is told by the general alert.
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});

it.each([
  ['had worked', 'new secret', true],
  ['had not', 'another', false],
])('finds out after a lost answer whether the change %s', async (_, inForce, succeeded) => {
  let isLost = true;
  const { calls, store, settle } = testStore([ChangePasswordSaga], {
    [route]: ({ body }) => {
      if (isLost) return { status: 502, body: '<html>' };
      const { current_password: current } = body as Record<string, string>;
      return current === inForce ? { body: { result: true } } : { status: 422, body: { message: 'Wrong' } };
    },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(updatePasswordRequestAction('old secret', 'new secret'));
  await settle();
  isLost = false;
  store.dispatch(updatePasswordRequestAction('old secret', 'new secret'));
  await settle();
  expect(store.getState().changePassword).toMatchObject({ succeeded, failed: !succeeded });
  expect(calls.map(({ body }) => (body as Record<string, string>).current_password)).toEqual([
    'old secret',
    'old secret',
    'new secret',
  ]);
  // The phone's next member starts without it.
  store.dispatch(resetStore());
  store.dispatch(loginSucceeded('T2', { id: 8 } as PersonalInfo));
  store.dispatch(updatePasswordRequestAction('other secret', 'new secret'));
  await settle();
  expect(calls).toHaveLength(4);
});
