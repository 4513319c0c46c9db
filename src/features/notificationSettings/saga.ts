import { call, put } from 'typed-redux-saga';

import { isUnclear } from '@/api/envelope';
import { told } from '@/features/errorInterceptor/tellFailure';
import { upToDate } from '@/workflow/upToDate';
import { inTurn, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchNotificationSettingsFailed,
  fetchNotificationSettingsRequested,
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
  const ends = [ActionType.PostNotificationSettingsSuccess, ActionType.PostNotificationSettingsFailure];
  const reply = yield* upToDate(ends, getNotificationSettings);
  yield* put(fetchNotificationSettingsSucceeded(parseFetchNotificationSettingsResponse(reply)));
}

export function* postNotificationSettingsRequestedSaga({ option, id }: Change) {
  try {
    parsePostNotificationSettingsResponse(yield* call(postNotificationSetting, id, option));
    yield* put(postNotificationSettingsSucceeded(option, id));
  } catch (error) {
    // The change may have been made all the same.
    if (isUnclear(error)) yield* put(fetchNotificationSettingsRequested());
    throw error;
  }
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
