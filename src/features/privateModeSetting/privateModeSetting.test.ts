import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { MyPageSaga } from '@/features/mainUserProfile/saga';
import { showAlert } from '@/platform/alert/alert';
import { testStore } from '@/store/testStore';
import { lost } from '@/testing/lostAnswer';
import { ownProfileReply } from '@/testing/ownProfile';

import { changePrivateModeSettingRequested } from './actions';
import { ChangePrivateModeSettingSaga } from './saga';
import { isPrivateSelector, requestingSelector } from './selectors';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

it('shows what the service last confirmed, and says so when a change came to nothing', async () => {
  const replies = [
    { body: { result: true, message: 'Saved' } },
    { body: { result: false, message: 'Not now', error_code: 5 } },
  ];
  const { store, settle, calls } = testStore([ChangePrivateModeSettingSaga], {
    'POST /v1/users/update_private': () => replies.shift()!,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ isPrivate: false } as MyProfile));
  const isPrivate = () => isPrivateSelector(store.getState());

  store.dispatch(changePrivateModeSettingRequested(true));
  expect(isPrivate()).toBe(true);
  await settle();
  expect(showAlert).toHaveBeenLastCalledWith('Saved');

  // The profile still holds the old value, which isn't the last one that was confirmed.
  store.dispatch(changePrivateModeSettingRequested(false));
  expect(isPrivate()).toBe(false);
  await settle();
  expect(isPrivate()).toBe(true);
  expect(showAlert).toHaveBeenLastCalledWith(undefined, 'Not now');
  expect(requestingSelector(store.getState())).toBe(false);
  expect(calls.map(({ body }) => body)).toEqual([{ enabled: '1' }, { enabled: '0' }]);

  store.dispatch(fetchMyProfileSuccess({ isPrivate: false } as MyProfile));
  expect(isPrivate()).toBe(false);
});

it('tells a change whose answer was lost neither as failed nor as unmade', async () => {
  jest.mocked(showAlert).mockClear();
  const { store, settle } = testStore([ChangePrivateModeSettingSaga], {
    'POST /v1/users/update_private': lost,
    'GET /v1/users/me/profile': { body: { ...ownProfileReply, is_private: true } },
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  store.dispatch(changePrivateModeSettingRequested(true));
  await settle();
  expect(isPrivateSelector(store.getState())).toBe(true);
  expect(showAlert).not.toHaveBeenCalled();
});

it('asks on how it stands when nobody can tell', async () => {
  const answers = [{ body: { ...ownProfileReply, is_private: true } }, lost, lost];
  const { store } = testStore([MyPageSaga, ChangePrivateModeSettingSaga], {
    'POST /v1/users/update_private': lost,
    'GET /v1/users/me/profile': () => answers.pop()!,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  jest.useFakeTimers();
  store.dispatch(changePrivateModeSettingRequested(true));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(isPrivateSelector(store.getState())).toBe(true);
  jest.useRealTimers();
});
