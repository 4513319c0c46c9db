import { eventChannel } from 'redux-saga';
import { call, fork, put, take } from 'typed-redux-saga';

import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { onReachabilityChange } from '@/platform/reachability/reachability';
import { onLatest } from '@/workflow/watch';

import { ActionType, networkOffline, networkOnline } from './actions';

interface Report {
  /** Absent while the platform doesn't know yet. */
  connected?: boolean;
}

export const monitoringNetworkChannel = () =>
  eventChannel<Report>((emit) => onReachabilityChange((connected) => emit({ connected })));

export function* startWatchingNetworkConnectivity() {
  const reports = yield* call(monitoringNetworkChannel);
  try {
    while (true) {
      const { connected } = yield* take(reports);
      if (connected === undefined) continue;
      yield* put(connected ? networkOnline() : networkOffline());
    }
  } finally {
    reports.close();
  }
}

export function* NetworkOfflineSaga() {
  yield* call(showAlert, t('netInfo.ErrorTitle'), t('netInfo.OfflineDescription'));
}

export function* NetInfoSaga() {
  yield* fork(startWatchingNetworkConnectivity);
  yield* onLatest(ActionType.Offline, NetworkOfflineSaga);
}
