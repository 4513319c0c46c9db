import { actionChannel, call, fork, put, take } from 'typed-redux-saga';
import type { UnknownAction } from 'redux';

import { getNotifications, parseFetchNotificationsResponse } from '@/features/notification/api';
import { guarded, type Worker } from '@/workflow/watch';

import {
  ActionType,
  fetchBannerFailed,
  fetchBannerSuccess,
  fetchMyProfileFailed,
  fetchMyProfileRequested,
  fetchUnreadNotificationFailed,
  fetchUnreadNotificationSuccess,
  fetchUnreadVisitorFailed,
  fetchUnreadVisitorSuccess,
} from './actions';
import { getDashboardBanner, getUnreadVisitorCount } from './api';
import { askForMyProfile } from './askForMyProfile';
import { parseBannerResponse, parseVisitorResponse } from './parsers';

export function* FetchMyProfileRequestedSaga({ isQuiet }: ReturnType<typeof fetchMyProfileRequested>) {
  yield* askForMyProfile({ quiet: isQuiet });
}

export function* FetchUnreadNotificationRequestedSaga() {
  const notices = parseFetchNotificationsResponse(yield* call(getNotifications));
  yield* put(fetchUnreadNotificationSuccess(notices.unreadCount));
}

export function* FetchUnreadVisitorRequestedSaga() {
  const visitors = parseVisitorResponse(yield* call(getUnreadVisitorCount));
  yield* put(fetchUnreadVisitorSuccess(visitors.unreadCount));
}

export function* FetchBannerRequestedSaga() {
  const reply = yield* call(getDashboardBanner);
  yield* put(fetchBannerSuccess(parseBannerResponse(reply)));
}

const workers: Record<string, { work: Worker<never>; failed: () => UnknownAction }> = {
  [ActionType.FetchMyProfileRequested]: { work: FetchMyProfileRequestedSaga, failed: fetchMyProfileFailed },
  [ActionType.FetchUnreadNotificationRequested]: {
    work: FetchUnreadNotificationRequestedSaga,
    failed: fetchUnreadNotificationFailed,
  },
  [ActionType.FetchUnreadVisitorRequested]: {
    work: FetchUnreadVisitorRequestedSaga,
    failed: fetchUnreadVisitorFailed,
  },
  [ActionType.FetchBannerRequested]: { work: FetchBannerRequestedSaga, failed: fetchBannerFailed },
};

export function* FetchMyProfileFlowSaga(action: UnknownAction) {
  const worker = workers[action.type];
  if (worker) yield* guarded(worker.work, action as never, { failed: worker.failed });
}

export function* MyPageSaga() {
  const requests = yield* actionChannel(Object.keys(workers));
  yield* fork(FetchMyProfileFlowSaga, fetchMyProfileRequested());
  while (true) {
    const action = yield* take(requests);
    yield* fork(FetchMyProfileFlowSaga, action);
  }
}
