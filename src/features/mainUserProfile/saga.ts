import { actionChannel, call, fork, put, select, take } from 'typed-redux-saga';
import type { UnknownAction } from 'redux';

import { isJapan, type Country } from '@/api/servers';
import { iconNameSelector } from '@/features/editIcon/selectors';
import { credentialsSelector } from '@/features/login/selectors';
import { getNotifications, parseFetchNotificationsResponse } from '@/features/notification/api';
import { crashReports } from '@/platform/crashReports/crashReports';
import { device } from '@/platform/device/device';
import { marketing } from '@/platform/marketing/marketing';
import { answerTo } from '@/workflow/answerTo';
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
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const order = ++profileRequests;
  // Whoever has just signed in or up waits for it.
  const response = yield* answerTo(() => getMyProfile(member.token, member.country));
  const profile = parseMyProfileResponse(response);
  if (order < newestProfile) return;
  if (!profile) {
    yield* put(fetchMyProfileFailed());
    return;
  }
  newestProfile = order;
  yield* put(fetchMyProfileSuccess(profile));
  yield* call(trackIdentify, profile, member.country, yield* select(iconNameSelector));
}

export function* FetchUnreadNotificationRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const reply = parseFetchNotificationsResponse(yield* call(getNotifications, member.token, member.country));
  yield* put(
    'unreadCount' in reply
      ? fetchUnreadNotificationSuccess(reply.unreadCount)
      : fetchUnreadNotificationFailed(),
  );
}

export function* FetchUnreadVisitorRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const visitors = parseVisitorResponse(yield* call(getUnreadVisitorCount, member.token, member.country));
  yield* put(visitors ? fetchUnreadVisitorSuccess(visitors.unreadCount) : fetchUnreadVisitorFailed());
}

export function* FetchBannerRequestedSaga() {
  const member = yield* select(credentialsSelector);
  if (!member) return;
  const banners = parseBannerResponse(yield* call(getDashboardBanner, member.token, member.country));
  yield* put(banners ? fetchBannerSuccess(banners) : fetchBannerFailed());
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
