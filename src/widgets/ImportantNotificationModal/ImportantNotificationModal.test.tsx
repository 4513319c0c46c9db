import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  fetchEmergencyNotificationsRequested,
  fetchEmergencyNotificationsSucceeded,
  resetNotifications,
} from '@/features/notification/actions';
import type { Notification } from '@/features/notification/records';
import { navigateTo } from '@/routes/navigateTo';
import { testStore } from '@/store/testStore';

import { ImportantNotificationModal } from './ImportantNotificationModal';

jest.mock('@/routes/navigateTo', () => ({ navigateTo: jest.fn() }));
let mockRoute = 'Messages';
jest.mock('@/routes/navigationRef', () => ({ currentRouteName: () => mockRoute }));

beforeEach(() => {
  jest.useFakeTimers();
  mockRoute = 'Messages';
});
afterEach(() => jest.useRealTimers());

const notice = (notificationId: number, notificationType: string) =>
  ({ notificationId, notificationType, title: `${notificationType} ${notificationId}` }) as Notification;
const passTime = () => act(() => jest.advanceTimersByTimeAsync(500));

async function open() {
  const { store } = testStore([]);
  const skipped: unknown[] = [];
  const dispatch = store.dispatch.bind(store);
  store.dispatch = ((action: { type: string }) => {
    if (action.type === 'ReadEmergencyNotificationssRequest') skipped.push(action);
    return dispatch(action);
  }) as typeof store.dispatch;
  await render(
    <Provider store={store}>
      <ImportantNotificationModal />
    </Provider>,
  );
  return {
    skipped,
    async arrive(...notifications: Notification[]) {
      await act(async () => {
        dispatch(fetchEmergencyNotificationsRequested());
        dispatch(fetchEmergencyNotificationsSucceeded({ notifications } as never));
      });
      await passTime();
    },
    forgetList: () => act(async () => void dispatch(resetNotifications())),
  };
}

it('stays until the member closes it, and only then tells the service what was seen', async () => {
  const { arrive, forgetList, skipped } = await open();
  await arrive(notice(12, 'user'), notice(30, 'user'), notice(7, 'common'));
  await arrive();
  await forgetList();
  expect(screen.getByText('user 12')).toBeTruthy();
  expect(skipped).toEqual([]);
  await fireEvent.press(screen.getByText('common 7'));
  await passTime();
  expect(screen.queryByText('user 12')).toBeNull();
  expect(skipped).toEqual([
    { type: 'ReadEmergencyNotificationssRequest', lastIdUserNotice: 30, lastIdCommonNotice: 7 },
  ]);
  expect(navigateTo).toHaveBeenCalledWith('NotificationDetail', {
    notificationId: 7,
    notificationType: 'common',
  });
});

it('leaves members alone who read their notices', async () => {
  mockRoute = 'Notification';
  const { arrive } = await open();
  await arrive(notice(1, 'common'));
  expect(screen.queryByText('common 1')).toBeNull();
  mockRoute = 'Messages';
  await arrive(notice(1, 'common'));
  expect(screen.getByText('common 1')).toBeTruthy();
});
