import { call, put, select } from 'typed-redux-saga';

import { mayAnswerLater } from '@/api/envelope';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { askAgain } from '@/features/netInfo/askAgain';
import { t } from '@/localization/translate';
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
import { fieldOf } from './fieldOf';
import { notificationSettingsSelector } from './selectors';

type Change = ReturnType<typeof postNotificationSettingsRequested>;

export function* fetchNotificationSettingsRequestedSaga() {
  const ends = [ActionType.PostNotificationSettingsSuccess, ActionType.PostNotificationSettingsFailure];
  // Switches that are in sight already may be wrong until there is an answer.
  const areShown = (yield* select(notificationSettingsSelector)) !== undefined;
  const reply = yield* askAgain(
    () => upToDate(ends, getNotificationSettings),
    (error) => areShown && mayAnswerLater(error),
  );
  yield* put(fetchNotificationSettingsSucceeded(parseFetchNotificationSettingsResponse(reply)));
}

export function* postNotificationSettingsRequestedSaga({ option, id }: Change) {
  yield* makeSure<true>(
    function* () {
      return parsePostNotificationSettingsResponse(yield* call(postNotificationSetting, id, option));
    },
    function* () {
      try {
        const { notify } = parseFetchNotificationSettingsResponse(yield* call(getNotificationSettings));
        return notify[fieldOf(id)] === option || undefined;
      } catch (error) {
        yield* put(fetchNotificationSettingsRequested());
        throw error;
      }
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
