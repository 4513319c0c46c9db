import { call } from 'typed-redux-saga';

import { memberRequest } from '@/api/request';
import { selectProfiles } from '@/features/profileDetail/lists';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigationRef } from '@/routes/navigationRef';
import type { ProfileDetailParams } from '@/routes/params';
import { RouteName } from '@/routes/routeName';
import { currentLogin, getState } from '@/store/instance';
import { onLatest } from '@/workflow/watch';

import { ActionType } from './actions';

/** What is in front, as the service knows it: among profiles that are swiped through, each has a name of its own. */
function whatIsSeen() {
  const { name, params } = (navigationRef.isReady() && navigationRef.getCurrentRoute()) || {};
  const {
    userId,
    frontUserId = userId,
    searchResultsReducerKey: key,
    targetUserId,
  } = (params ?? {}) as Partial<ProfileDetailParams>;
  const isOneOfMany =
    name === RouteName.ProfileDetail && selectProfiles(getState(), key, targetUserId).length > 0;
  return { target_user_id: frontUserId, target: isOneOfMany ? `${name}-${frontUserId}` : name };
}

const postScreenshot = () =>
  memberRequest({ path: '/v1/users/logs/screenshot', tokenIn: 'body', json: whatIsSeen(), quiet: true });

/** The service learns what was copied, and the member that it does. */
export function* DetectedScreenshotSaga() {
  if (!currentLogin()) return;
  try {
    yield* call(postScreenshot);
  } catch {
    // The warning counts more than the report.
  }
  showAlert(t('screenshotMonitoring.alert.title'), t('screenshotMonitoring.alert.message'));
}

export function* ScreenshotMonitoringSaga() {
  yield* onLatest(ActionType.DetectedScreenshot, DetectedScreenshotSaga);
}
