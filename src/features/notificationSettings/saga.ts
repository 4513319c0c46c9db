import { call, put } from 'typed-redux-saga';

import { told } from '@/features/errorInterceptor/tellFailure';
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchNotificationSettingsFailed,
  fetchNotificationSettingsSucceeded,
  postNotificationSettingsFailed,
  postNotificationSettingsSucceeded,
  type postNotificationSettingsRequested,
} from './actions';
import {
  getNotificationSettings,
  parseFetchNotificationSettingsResponse,
  parsePostNotificationSettingsResponse,
  postNotificationSetting,
} from './api';

type Change = ReturnType<typeof postNotificationSettingsRequested>;

export function* fetchNotificationSettingsRequestedSaga() {
  const reply = yield* call(getNotificationSettings);
  yield* put(fetchNotificationSettingsSucceeded(parseFetchNotificationSettingsResponse(reply)));
}

export function* postNotificationSettingsRequestedSaga({ option, id }: Change) {
  parsePostNotificationSettingsResponse(yield* call(postNotificationSetting, id, option));
  yield* put(postNotificationSettingsSucceeded(option, id));
}

export default function* NotificationSettingsSaga() {
  yield* onLatest(ActionType.FetchNotificationSettingsRequest, fetchNotificationSettingsRequestedSaga, {
    failed: fetchNotificationSettingsFailed,
  });
  yield* inTurn<Change>(ActionType.PostNotificationSettingsRequest, postNotificationSettingsRequestedSaga, {
    key: ({ id }) => id,
    failed: told((_, { id }) => postNotificationSettingsFailed(id)),
  });
}
