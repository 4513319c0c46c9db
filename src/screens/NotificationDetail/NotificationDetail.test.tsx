/*
 * Runs the detail screen against a test store with its real saga and scripted replies. The first
 * visit succeeds, the second fails and is retried, and in between the first notice must not
 * reappear.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { NotificationDetailSaga } from '@/features/notificationDetail/saga';
import { testStore } from '@/store/testStore';

import { NotificationDetail } from './NotificationDetail';

// Answers every setting with the same address, whichever name is read.
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));

it('never shows one notice in another’s place, and tries again after a failure', async () => {
  const content = (title: string) => ({
    body: {
      result: true,
      message: null,
      notification: { title, body: null, created_at: '2021/01/02 03:04' },
    },
  });
  const refusal = { status: 500, body: {} };
  // Taken from the front, one for each request, so the order must follow the steps below; a fourth
  // request would get undefined.
  const replies = [content('First'), refusal, content('Second')];
  const { store, settle, calls } = testStore([NotificationDetailSaga], {
    'POST /v1/users/notifications/contents': () => replies.shift()!,
  });
  store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  // Settling inside act lets the saga finish and React draw the result before the checks run.
  const open = async (notificationId: number, notificationType?: string) => {
    const route = { params: { notificationId, notificationType } } as never;
    const view = await render(
      <Provider store={store}>
        <NotificationDetail route={route} />
      </Provider>,
    );
    await act(settle);
    return view;
  };
  const { unmount } = await open(1, 'common');
  expect(screen.getByText('First')).toBeTruthy();
  expect(screen.getByText('2021/01/02 03:04')).toBeTruthy();
  await unmount();

  // Same id but no type: the store still holds the first notice, and this one must not pass for
  // it.
  await open(1);
  expect(screen.queryByText('First')).toBeNull();
  await fireEvent.press(screen.getByText('Try again'));
  await act(settle);
  expect(screen.getByText('Second')).toBeTruthy();
  // A type missing from the route goes out as null.
  expect(calls.at(-1)?.body).toEqual({ auth_token: 'T', notification_id: 1, notification_type: null });
});
