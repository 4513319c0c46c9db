import { call } from 'typed-redux-saga';

import { memberRequest } from '@/api/request';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigationRef } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { currentLogin } from '@/store/instance';
import { onLatest } from '@/workflow/watch';

import { ActionType } from './actions';

/** What is in front, as the service knows it: a profile by the member whom its pages have been swiped to. */
function whatIsSeen() {
  const { name, params } = (navigationRef.isReady() && navigationRef.getCurrentRoute()) || {};
  const { userId, frontUserId = userId } = (params ?? {}) as { userId?: number; frontUserId?: number };
  const isProfile = name?.includes(RouteName.ProfileDetail) && frontUserId !== undefined;
  return {
    target_user_id: frontUserId,
    target: isProfile ? `${RouteName.ProfileDetail}-${frontUserId}` : name,
  };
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
