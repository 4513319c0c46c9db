import { actionChannel, call, fork, put, select, take } from 'typed-redux-saga';
import type { UnknownAction } from 'redux';

import { isJapan, type Country } from '@/api/servers';
import { iconNameSelector } from '@/features/editIcon/selectors';
import { getNotifications, parseFetchNotificationsResponse } from '@/features/notification/api';
import { countrySelector } from '@/features/welcome/selectors';
import { crashReports } from '@/platform/crashReports/crashReports';
import { device } from '@/platform/device/device';
import { marketing } from '@/platform/marketing/marketing';
import { guarded, type Worker } from '@/workflow/watch';

import {
  ActionType,
  fetchBannerFailed,
  fetchBannerSuccess,
  fetchMyProfileFailed,
  fetchMyProfileRequested,
  fetchMyProfileSuccess,
  fetchUnreadNotificationFailed,
  fetchUnreadNotificationSuccess,
  fetchUnreadVisitorFailed,
  fetchUnreadVisitorSuccess,
} from './actions';
import { getDashboardBanner, getMyProfile, getUnreadVisitorCount } from './api';
import { parseBannerResponse, parseMyProfileResponse, parseVisitorResponse } from './parsers';
import type { MyProfile } from './records';

/** Tells the marketing service who the member is. Its troubles are none of the profile's. */
async function trackIdentify(profile: MyProfile, country: Country, icon: string): Promise<void> {
  try {
    await marketing.identify({
      user_id: isJapan(country) ? profile.userId : `${country?.country_code}_${profile.userId}`,
      is_paid: profile.normalChargingMember ? 1 : 0,
      is_gold: profile.goldChargingMember ? 1 : 0,
      is_centurion: profile.isVip ? 1 : 0,
      app_version: device.appVersion,
      app_icon: icon,
    });
  } catch (error) {
    crashReports.report(error, { service: 'marketing' });
  }
}

/** The start of the request whose profile is held: a reply to an older one knows less. */
let newestProfile = 0;
let profileRequests = 0;

export function* FetchMyProfileRequestedSaga() {
  const order = ++profileRequests;
  const reply = yield* call(getMyProfile);
  if (order < newestProfile) return;
  const profile = parseMyProfileResponse(reply);
  newestProfile = order;
  yield* put(fetchMyProfileSuccess(profile));
  yield* call(trackIdentify, profile, yield* select(countrySelector), yield* select(iconNameSelector));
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

const workers: Record<string, { work: Worker<UnknownAction>; failed: () => UnknownAction }> = {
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
  if (worker) yield* guarded(worker.work, action, { failed: worker.failed });
}

export function* MyPageSaga() {
  const requests = yield* actionChannel(Object.keys(workers));
  yield* fork(FetchMyProfileFlowSaga, fetchMyProfileRequested());
  while (true) {
    const action = yield* take(requests);
    yield* fork(FetchMyProfileFlowSaga, action);
  }
}
