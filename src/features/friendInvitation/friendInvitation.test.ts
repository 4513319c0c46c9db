import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import { acceptFriendInvitationRequested, showFriendInvitation } from './actions';
import { FriendInvitationSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/crashReports/crashReports', () => ({ crashReports: { report: jest.fn() } }));

const route = 'POST /v1/users/friend_invites';

function prompted(replies: Replies) {
  jest.mocked(showAlert).mockClear();
  const service = testStore([FriendInvitationSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  service.store.dispatch(showFriendInvitation());
  return service;
}

it('sends a code once, and closes the prompt only when the answer has been read', async () => {
  const { store, calls, settle } = prompted({ [route]: { body: { result: true, message: '10 points!' } } });
  store.dispatch(acceptFriendInvitationRequested('ABCD1234'));
  store.dispatch(acceptFriendInvitationRequested('ABCD1234'));
  expect(store.getState().friendInvitation.requesting).toBe(true);
  await settle();
  expect(calls).toEqual([{ route, query: { auth_token: 'T' }, body: { invite_code: 'ABCD1234' } }]);
  expect(store.getState().friendInvitation).toEqual({ requesting: false, show: true });

  const [title, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(title).toBe('10 points!');
  buttons?.[0]?.onPress?.();
  expect(store.getState().friendInvitation.show).toBe(false);
});

const refusal = { result: false, message: 'No such code', error_code: 3 };

it.each([
  ['refused', { body: refusal }, 'No such code', { ...refusal, errorCode: 3, error_code: undefined }],
  ['refused without a reason', { body: { result: false } }, expect.any(String), true],
  [
    'refused by its status',
    { status: 422, body: refusal },
    'No such code',
    expect.objectContaining({ errorCode: 3 }),
  ],
  ['lost on the way', undefined, expect.any(String), true],
])('keeps the prompt open for another try when the code is %s', async (_, reply, text, error) => {
  const { store, settle } = prompted(reply ? { [route]: reply } : {});
  store.dispatch(acceptFriendInvitationRequested('ABCD1234'));
  await settle();
  expect(store.getState().friendInvitation).toEqual({ requesting: false, show: true, error });
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toEqual(text);
});
