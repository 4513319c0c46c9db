import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';

import {
  fetchEmergencyNotificationsRequested,
  fetchNotificationsRequested,
  markNotificationAsReadRequested,
  notificationAllReadRequested,
  readEmergencyNotificationssRequested,
  refreshNotifications,
} from './actions';
import { NotificationsSaga } from './saga';

const notice = (notification_id: number, fields: object = {}) => ({
  notification_id,
  title: `${notification_id}`,
  notice_type: 'normal',
  created_at: null,
  notification_type: 'common',
  read: false,
  ...fields,
});
const page = (notifications: object[]) => ({
  body: {
    result: true,
    message: '',
    unread_count: 0,
    loaded_page_index: 1,
    badge_count: 0,
    notifications,
  },
});
const full = (from: number, broken?: object) => [
  ...Array.from({ length: broken ? 19 : 20 }, (_, index) => notice(from + index)),
  ...(broken ? [broken] : []),
];

function open(replies: Replies) {
  const service = testStore([NotificationsSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const state = () => service.store.getState().notification;
  return {
    ...service,
    state,
    unread: () => state().notifications.flatMap(({ read, notificationId }) => (read ? [] : notificationId)),
    async does(...actions: Parameters<typeof service.store.dispatch>[0][]) {
      actions.forEach((action) => service.store.dispatch(action));
      await service.settle();
    },
  };
}
const listPath = 'GET /v1/users/notifications';

it('goes on after a page with an unreadable notice, and begins anew whatever is under way', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let answerLate = (_: ReturnType<typeof page>) => {};
  const replies = [
    page(full(1, notice(99, { from_system: null }))),
    new Promise<ReturnType<typeof page>>((resolve) => (answerLate = resolve)),
    page([notice(50)]),
  ];
  const { does, state, callsTo, settle } = open({ [listPath]: () => replies.shift()! });
  await does(fetchNotificationsRequested());
  expect(state()).toMatchObject({ isFinishedPaging: false, pageNumber: 2 });
  await does(fetchNotificationsRequested());
  await does(refreshNotifications());
  answerLate(page(full(21)));
  await settle();
  expect(state().notifications.map(({ notificationId }) => notificationId)).toEqual([50]);
  expect(callsTo(listPath).map(({ query }) => query.page)).toEqual(['1', '2', '1']);
});

it('marks the notice that was opened, of two with one number, and asks for the next page all the same', async () => {
  const replies = [
    page([notice(1), notice(1, { notification_type: 'user' }), ...full(2).slice(2)]),
    page([]),
  ];
  const { does, state, callsTo } = open({ [listPath]: () => replies.shift()! });
  await does(fetchNotificationsRequested());
  await does(fetchNotificationsRequested(), markNotificationAsReadRequested(1, 'user'));
  const read = state().notifications.filter((one) => one.read);
  expect(read.map(({ notificationType }) => notificationType)).toEqual(['user']);
  expect(callsTo(listPath)).toHaveLength(2);
  expect(state().isRequestingNotifications).toBe(false);
});

it.each([
  ['a page', fetchNotificationsRequested()],
  ['a refresh', refreshNotifications()],
])('reads all of %s, too, that was on its way', async (_, request) => {
  let answerLate = (_: ReturnType<typeof page>) => {};
  const late = new Promise<ReturnType<typeof page>>((resolve) => (answerLate = resolve));
  const replies = [late, page([notice(1, { read: true })])];
  const { does, settle, state, unread } = open({
    [listPath]: () => replies.shift()!,
    'POST /v1/users/notifications/read_all': { status: 201, body: { result: true } },
  });
  await does(request, notificationAllReadRequested());
  answerLate(page([notice(1)]));
  await settle();
  expect([state().notifications.length, unread()]).toEqual([1, []]);
});

it('reads all that are there, none that come later, and says no more than the service does', async () => {
  const pages = [page([notice(1), notice(2)]), page([notice(3), notice(1, { read: true })])];
  const refusal = { body: { result: false, message: 'No', error_code: 1 } };
  const readAll = [refusal, { status: 201, body: { result: true } }];
  const { does, unread } = open({
    [listPath]: () => pages.shift() ?? page([]),
    'POST /v1/users/notifications/read_all': () => readAll.shift()!,
  });
  await does(fetchNotificationsRequested());
  await does(notificationAllReadRequested());
  expect(unread()).toEqual([1, 2]);
  await does(notificationAllReadRequested());
  expect(unread()).toEqual([]);
  await does(refreshNotifications());
  expect(unread()).toEqual([3]);
});

it('brings nothing back that the member has closed', async () => {
  let answer = (_: ReturnType<typeof page>) => {};
  const { does, state, calls, settle } = open({
    'GET /v1/users/emergency_notifications': new Promise<ReturnType<typeof page>>(
      (resolve) => (answer = resolve),
    ),
    'POST /v1/users/emergency_notifications/mark_skip': { body: {} },
  });
  await does(fetchEmergencyNotificationsRequested());
  await does(readEmergencyNotificationssRequested({ lastIdCommonNotice: 7 }));
  answer(page([notice(7)]));
  await settle();
  expect(state().emergencyNotifications).toEqual([]);
  expect(calls.at(-1)?.body).toEqual({ auth_token: 'T', last_id_common_notice: 7 });
});
