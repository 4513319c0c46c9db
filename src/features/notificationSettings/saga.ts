import { call, put } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { t } from '@/localization/translate';
import { upToDate } from '@/workflow/upToDate';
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
import { fieldOf } from './fieldOf';

type Change = ReturnType<typeof postNotificationSettingsRequested>;

export function* fetchNotificationSettingsRequestedSaga() {
  const ends = [ActionType.PostNotificationSettingsSuccess, ActionType.PostNotificationSettingsFailure];
  const reply = yield* upToDate(ends, getNotificationSettings);
  yield* put(fetchNotificationSettingsSucceeded(parseFetchNotificationSettingsResponse(reply)));
}

export function* postNotificationSettingsRequestedSaga({ option, id }: Change) {
  yield* makeSure<true>(
    function* () {
      return parsePostNotificationSettingsResponse(yield* call(postNotificationSetting, id, option));
    },
    function* () {
      const { notify } = parseFetchNotificationSettingsResponse(yield* call(getNotificationSettings));
      return notify[fieldOf(id)] === option || undefined;
    },
    { where: t('unsure.where.Setting') },
  );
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
