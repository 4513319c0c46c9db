import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { isAlreadyLikedSelector } from '@/features/mainUserProfile/selectors';
import { testStore, type Replies } from '@/store/testStore';

import { likeRequested } from './actions';
import { LikeSaga } from './saga';

const route = 'POST /v2/users/outcomming/relations/create';

function signedIn(replies: Replies) {
  const test = testStore([LikeSaga], replies);
  test.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  return test;
}

it('sends a like once, however often the button is tapped', async () => {
  const { store, callsTo, settle } = signedIn({
    [route]: { body: { result: true, message: 'OK', room_id: 'room' } },
  });
  store.dispatch(likeRequested(7, 'Hello', 0));
  store.dispatch(likeRequested(7));
  store.dispatch(likeRequested(8));
  await settle();
  expect(callsTo(route).map(({ body }) => body)).toEqual([
    { target_user_id: '7', message: 'Hello' },
    { target_user_id: '8' },
  ]);
  expect(store.getState().like).toMatchObject({ requesting: false, roomId: 'room', targetUserId: 8 });
  expect(isAlreadyLikedSelector(store.getState())).toBe(true);
});

it.each([
  [
    'a refusal',
    { status: 422, body: { result: false, message: 'No points left', error_code: 12 } },
    { result: false, message: 'No points left', errorCode: 12 },
  ],
  ['an answer that is no success', { body: { result: true, room_id: null } }, true],
])('reports %s as a failure', async (_, reply, error) => {
  const complaints = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { store, settle } = signedIn({ [route]: reply });
  store.dispatch(likeRequested(7));
  await settle();
  expect(store.getState().like).toEqual({ requesting: false, targetUserId: 7, error });
  complaints.mockRestore();
});
