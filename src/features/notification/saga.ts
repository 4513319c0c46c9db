import { call, put, select } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { fetchUnreadNotificationRequested } from '@/features/mainUserProfile/actions';
import { t } from '@/localization/translate';
import { onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchEmergencyNotificationsFailed,
  fetchEmergencyNotificationsSucceeded,
  fetchNotificationsFailed,
  fetchNotificationsRequested,
  fetchNotificationsSucceeded,
  notificationAllReadFailed,
  notificationAllReadSucceeded,
  refreshNotifications,
  type readEmergencyNotificationssRequested,
} from './actions';
import {
  getEmergencyNotifications,
  getNotifications,
  parseAllReadResponse,
  parseFetchNotificationsResponse,
  postAllRead,
  postEmergencySkip,
} from './api';
import { pageNumberSelector } from './selectors';

export function* fetchNotificationsRequestedSaga() {
  const page = yield* select(pageNumberSelector);
  const reply = yield* call(getNotifications, page);
  yield* put(fetchNotificationsSucceeded(parseFetchNotificationsResponse(reply)));
}

export function* allReadRequestedSaga() {
  yield* makeSure<true>(
    function* () {
      return parseAllReadResponse(yield* call(postAllRead));
    },
    function* () {
      return parseFetchNotificationsResponse(yield* call(getNotifications)).unreadCount === 0 || undefined;
    },
    { where: t('unsure.where.Notices') },
  );
  yield* put(notificationAllReadSucceeded());
  // A page on its way may still call them unread.
  const { isRequestingNotifications, refreshing } = yield* select(({ notification }) => notification);
  if (isRequestingNotifications) yield* put(fetchNotificationsRequested());
  if (refreshing) yield* put(refreshNotifications());
  yield* put(fetchUnreadNotificationRequested());
}

export function* FetchEmergencyNotificationsRequestedSaga() {
  const reply = yield* call(getEmergencyNotifications);
  yield* put(fetchEmergencyNotificationsSucceeded(parseFetchNotificationsResponse(reply)));
}

/** If it doesn't arrive, the member is shown them once more. */
export function* ReadEmergencyNotificationsRequestSaga(
  seen: ReturnType<typeof readEmergencyNotificationssRequested>,
) {
  yield* call(postEmergencySkip, seen);
}

export function* NotificationsSaga() {
  yield* onLatest(
    [ActionType.NotificationRequest, ActionType.RefreshNotifications],
    fetchNotificationsRequestedSaga,
    { failed: fetchNotificationsFailed },
  );
  yield* onFirst(ActionType.NotificationAllReadRequest, allReadRequestedSaga, {
    failed: told(notificationAllReadFailed),
  });
  yield* onLatest(ActionType.EmergencyNotificationRequest, FetchEmergencyNotificationsRequestedSaga, {
    failed: fetchEmergencyNotificationsFailed,
  });
  yield* onEvery(ActionType.ReadEmergencyNotificationsRequest, ReadEmergencyNotificationsRequestSaga);
}
