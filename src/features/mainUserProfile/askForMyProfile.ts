import { put, select } from 'typed-redux-saga';

import { isJapan, type Country } from '@/api/servers';
import { ActionType as ChatActionType } from '@/features/chat/actions';
import { iconNameSelector } from '@/features/editIcon/selectors';
import { ActionType as ExchangeActionType } from '@/features/exchangeOfLikes/actions';
import { Karte } from '@/features/karte/karte';
import { ActionType as LiveActionType } from '@/features/live/actions';
import { ActionType as PrivateModeActionType } from '@/features/privateModeSetting/actions';
import { countrySelector } from '@/features/welcome/selectors';
import { crashReports } from '@/platform/crashReports/crashReports';
import { device } from '@/platform/device/device';
import { upToDate } from '@/workflow/upToDate';

import { ActionType, fetchMyProfileSuccess, refreshMyProfile } from './actions';
import { getMyProfile } from './api';
import { parseMyProfileResponse } from './parsers';
import type { MyProfile } from './records';
import { myProfileSelector } from './selectors';

/** Tells the marketing service who the member is. Its troubles are none of the profile's. */
async function trackIdentify(profile: MyProfile, country: Country, icon: string): Promise<void> {
  try {
    await Karte.Track.Event.trackIdentify({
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

/**
 * What changes the profile without asking for it anew. A message or a live's comment may be a gift, which costs coins; and
 * whoever asks for a refresh may have bought something.
 */
const changes = [
  ActionType.RefreshMyProfile,
  ActionType.UpdateCallAllow,
  ChatActionType.PostChatMessageSucceeded,
  LiveActionType.PostCommentsSucceeded,
  ExchangeActionType.ExchangeWithPointsSuccess,
  PrivateModeActionType.ChangePrivateModeSettingSuccess,
];

/** The start of the request whose profile is held: a reply to an older one knows less. */
let newestProfile = 0;
let profileRequests = 0;

/** Brings the newest own profile into the store. Gives the reply to whoever reads more out of it. */
export function* askForMyProfile({ quiet = false } = {}) {
  let order = 0;
  const reply = yield* upToDate(changes, () => {
    order = ++profileRequests;
    return getMyProfile(quiet);
  });
  if (order < newestProfile) return reply;
  const profile = parseMyProfileResponse(reply);
  newestProfile = order;
  yield* put(fetchMyProfileSuccess(profile));
  void trackIdentify(profile, yield* select(countrySelector), yield* select(iconNameSelector));
  return reply;
}

/** To see what became of a change. Where nobody can tell yet, what is in sight may be wrong until the next answer. */
export function* lookAtMyProfile() {
  try {
    yield* askForMyProfile({ quiet: true });
  } catch (error) {
    yield* put(refreshMyProfile());
    throw error;
  }
  return yield* select(myProfileSelector);
}
