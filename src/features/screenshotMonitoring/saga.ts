import { call } from 'typed-redux-saga';

import { memberRequest } from '@/api/request';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { navigationRef } from '@/routes/navigationRef';
import { currentLogin } from '@/store/instance';
import { onLatest } from '@/workflow/watch';

import { ActionType } from './actions';

function postScreenshot() {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const { userId } = (route?.params ?? {}) as { userId?: number };
  return memberRequest({
    path: '/v1/users/logs/screenshot',
    tokenIn: 'body',
    json: { target_user_id: userId, target: route?.name },
    quiet: true,
  });
}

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
