import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';

import { ManagePointsSaga } from './saga';

const like = { key: 'like', name: null, point: 3 };

async function start(reply: Replies[string]) {
  const { store, run, settle } = testStore([], { 'GET /v1/others/get_manage_points': reply });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  run(ManagePointsSaga);
  await settle();
  return store.getState().managePoints;
}

it('holds the service’s amounts, each in its place', async () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(await start({ body: { manage_points: [{ key: 'x' }, like] } })).toEqual({
    requesting: false,
    managePoints: [undefined, like],
  });
  complaints.mockRestore();
});

it.each([
  ['a reply without amounts', { body: {} }, true],
  ['a refusal', { status: 400, body: { result: false, message: 'No', error_code: 3 } }, { errorCode: 3 }],
])('keeps what it had after %s', async (_, reply, error) => {
  const state = await start(reply);
  expect(state).toMatchObject({ requesting: false, managePoints: [], error });
});
