import { isAxiosError } from 'axios';
import { call, fork, put } from 'typed-redux-saga';

import { isRefusal, mayAnswerLater } from '@/api/envelope';
import { askAgain } from '@/features/netInfo/askAgain';
import { getNotifications, parseFetchNotificationsResponse } from '@/features/notification/api';
import { guarded, onEvery, onLatest } from '@/workflow/watch';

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

const RefreshMyProfileSaga = () =>
  askAgain(
    () => askForMyProfile({ quiet: true }),
    // What a network between says in the service’s place ends nothing: offers wait for the profile.
    (error) => mayAnswerLater(error) || (isAxiosError(error) && !isRefusal(error)),
  );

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

export function* MyPageSaga() {
  const profileOptions = { failed: fetchMyProfileFailed };
  // Profiles keep an order of their own: others ask for them, too.
  yield* onEvery(ActionType.FetchMyProfileRequested, FetchMyProfileRequestedSaga, profileOptions);
  yield* onLatest(ActionType.RefreshMyProfile, RefreshMyProfileSaga);
  yield* onLatest(ActionType.FetchUnreadNotificationRequested, FetchUnreadNotificationRequestedSaga, {
    failed: fetchUnreadNotificationFailed,
  });
  yield* onLatest(ActionType.FetchUnreadVisitorRequested, FetchUnreadVisitorRequestedSaga, {
    failed: fetchUnreadVisitorFailed,
  });
  yield* onLatest(ActionType.FetchBannerRequested, FetchBannerRequestedSaga, { failed: fetchBannerFailed });
  yield* fork(() => guarded(FetchMyProfileRequestedSaga, fetchMyProfileRequested(), profileOptions));
}
