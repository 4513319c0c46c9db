import { call, put } from 'typed-redux-saga';

import { onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchNotificationDetailFailed,
  fetchNotificationDetailSucceeded,
  type fetchNotificationDetailRequested,
} from './actions';
import { parseFetchNotificationDetailResponse, postNotificationContents } from './api';

export function* fetchNotificationDetailRequestedSaga({
  notificationId,
  notificationType,
}: ReturnType<typeof fetchNotificationDetailRequested>) {
  const reply = yield* call(postNotificationContents, notificationId, notificationType);
  yield* put(fetchNotificationDetailSucceeded(parseFetchNotificationDetailResponse(reply)));
}

export function* NotificationDetailSaga() {
  yield* onLatest(ActionType.NotificationDetailRequest, fetchNotificationDetailRequestedSaga, {
    failed: fetchNotificationDetailFailed,
  });
}
