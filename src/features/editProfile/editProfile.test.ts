import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';

import { updateBirthday, uploadProfileImage } from './actions';
import { EditProfileSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const profile = { 'GET /v1/users/me/profile': { body: { profile: { age: 30, birthday: '1996-02-29' } } } };
const done = { body: { result: true, message: '' } };

function signedIn(replies: Replies) {
  const test = testStore([EditProfileSaga], replies);
  test.store.dispatch(loginSucceeded('T', {} as PersonalInfo));
  return test;
}

it('saves a birthday as the member’s own day, and shows what it changed', async () => {
  const path = 'POST /v1/users/me/profile/birthday/update';
  const { store, callsTo, settle } = signedIn({ ...profile, [path]: done });
  store.dispatch(updateBirthday(new Date(1996, 1, 29)));
  expect(store.getState().editProfile.updateRequesting).toBe(true);
  await settle();
  expect(callsTo(path)[0]?.body).toEqual({ birthday: '1996-02-29', edit_type: 'update' });
  expect(store.getState().editProfile).toMatchObject({ updateRequesting: false, profile: { age: 30 } });
});

it.each([
  [undefined, 'create', {}],
  [0, 'update', { target_sort_order: '0' }],
])(
  'a raw picture for place %s goes to "%s", and only one that arrived is reported',
  async (place, end, more) => {
    const path = `POST /v1/users/me/profile/images/${end}`;
    const replies = [{ body: { result: false, message: 'Too dark', error_code: 1 } }, done];
    const { store, callsTo, settle } = signedIn({ ...profile, [path]: () => replies.shift()! });
    const onSuccess = jest.fn();
    store.dispatch(uploadProfileImage('data:', place, 'Wait', true, onSuccess));
    await settle();
    expect(onSuccess).not.toHaveBeenCalled();
    expect(showAlert).toHaveBeenLastCalledWith(undefined, 'Too dark');
    store.dispatch(uploadProfileImage('data:', place, 'Wait', true, onSuccess));
    await settle();
    expect(onSuccess).toHaveBeenCalledTimes(1);
    expect(callsTo(path)[1]?.body).toEqual({ image: 'data:', is_raw: '1', ...more });
    expect(store.getState().editProfile).toMatchObject({ updateRequesting: false, uploadingText: undefined });
  },
);
