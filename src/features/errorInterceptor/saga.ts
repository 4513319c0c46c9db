import { buffers, eventChannel } from 'redux-saga';
import { call, delay, fork, put, race, select, take } from 'typed-redux-saga';

import { onHttpFailure, type FailureReport } from '@/api/http';
import { isUnauthorized } from '@/api/servers';
import { authTokenSelector } from '@/features/login/selectors';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { clearPinStatus } from '@/features/numberScreen/pin';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { crashReports } from '@/platform/crashReports/crashReports';
import { resetStore } from '@/workflow/resetStore';

import { axiosAuthorizationError } from './actions';
import { areAlertsTurnedOnSelector } from './selectors';
import { busyText } from './tellFailure';

/** Within this time after a failure was handled, further ones are the same trouble. */
const pauseMs = 2000;

/** Drops reports that arrive while nobody waits: a burst of failures is one event to the member. */
export const axiosResponseStatusChannel = () =>
  eventChannel<FailureReport>((emit) => onHttpFailure(emit), buffers.none());

export function* ErrorInterceptorChannelSagaDelay(milliseconds: number) {
  yield* delay(milliseconds);
}

/** Ends when the member closes the alert. */
const tell = (message: string) =>
  new Promise<void>((resolve) => {
    showAlert(undefined, message, [{ text: t('common.OK'), onPress: resolve }]);
  });

export function* ErrorInterceptorChannelSaga() {
  const failures = yield* call(axiosResponseStatusChannel);
  try {
    while (true) {
      const { status, errorCode, errorMessage, isQuiet } = yield* take(failures);
      if (!status) continue;
      let isRead = new Promise<void>(() => {});
      const token = yield* select(authTokenSelector);
      const myProfile = yield* select(myProfileSelector);
      if (token && myProfile && isUnauthorized(status, errorCode)) {
        // A passcode left behind would lock the next member out.
        void clearPinStatus();
        crashReports.setUser(undefined);
        yield* put(resetStore());
        // After the reset, so that the ban it may carry outlives it.
        yield* put(axiosAuthorizationError(status, errorCode));
      } else if (isQuiet) {
        continue;
      } else if (yield* select(areAlertsTurnedOnSelector)) {
        isRead = tell(errorMessage || busyText);
      }
      // What fails after the member has read the alert is news again.
      yield* race({ isRead: call(() => isRead), pause: call(ErrorInterceptorChannelSagaDelay, pauseMs) });
    }
  } finally {
    failures.close();
  }
}

export function* ErrorInterceptorSaga() {
  yield* fork(ErrorInterceptorChannelSaga);
}
