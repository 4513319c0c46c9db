/** What members read when a call is over. However it ended, and whoever hears of it first: one alert at most. */
import { delay, put, race, select, take } from 'typed-redux-saga';

import { Gender } from '@/api/gender';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { whenUnlocked } from '@/features/numberScreen/whenUnlocked';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { getState } from '@/store/instance';

import { callsReset, endOfCallReason, type endOfCallSet } from './actions';
import type { EndOfCallReason } from './records';
import { endOfCallReasonSelector, rememberedCallSelector } from './selectors';
import { getTimeText } from './timeText';

/** So long trouble waits to be told with what the call cost. */
const soonMs = 1500;
/** So long the call's room is still heard after the call. */
const patienceMs = 10_000;

const troubles: Partial<Record<EndOfCallReason, string>> = {
  unpaid: 'calls.payErrorAlert.Message',
  lost: 'calls.connectionAlert.Lost',
  failed: 'calls.connectionAlert.Failed',
};
const troubleOf = (reason: EndOfCallReason | undefined) => {
  const key = reason && troubles[reason];
  return key && t(key);
};

/** The service's last word: tells a man what the call cost, and the caller that there was none. */
export function* EndOfCallSaga({ payload: { endOfCall } }: ReturnType<typeof endOfCallSet>) {
  const { callTime, totalCallerChargeCoin: totalChargeCoin, room } = endOfCall;
  const last = yield* select(rememberedCallSelector);
  // Of the call before, it comes too late.
  if (last?.uniqueKey !== room) return;
  const isMan = (yield* select(myProfileGenderSelector)) === Gender.Man;
  const reason = yield* select(endOfCallReasonSelector);
  yield* put(callsReset());
  const name = last.oppositeUserName;
  const trouble = troubleOf(reason);
  if (callTime > 0 && isMan) {
    const cost = { name, callTime: getTimeText(callTime * 1000), totalChargeCoin };
    const title = trouble ?? t('calls.endOfCallAlert.calls.Title');
    yield* whenUnlocked(() => showAlert(title, t('calls.endOfCallAlert.calls.Message', cost)));
  } else if (callTime === 0 && (reason === undefined || reason === 'refused' || reason === 'lost')) {
    // Whoever still waits alone when the service closes the channel has lost no line.
    yield* whenUnlocked(() => showAlert(t('calls.endOfCallAlert.noCalls.Title', { name })));
  } else if (trouble) yield* whenUnlocked(() => showAlert('', trouble));
}

/** After the call. Without the service's last word, trouble is told alone, and at least the balance is true again. */
export function* waitForLastWord(uniqueKey: string) {
  const isKnown = () => rememberedCallSelector(getState())?.uniqueKey !== uniqueKey;
  const soon = yield* race({ told: take(isKnown), isLate: delay(soonMs) });
  if (!soon.isLate) return;
  const reason = yield* select(endOfCallReasonSelector);
  // Whoever is refused, and isn't told that the call is over, has no line to hear it.
  const trouble = troubleOf(reason === 'refused' ? 'lost' : reason);
  if (trouble) {
    yield* put(endOfCallReason('terminate_from_myself'));
    // Who is offline has been told so.
    yield* whenUnlocked(() => getState().netInfo.isConnected && showAlert('', trouble));
  }
  const { isSilent } = yield* race({ told: take(isKnown), isSilent: delay(patienceMs - soonMs) });
  if (!isSilent) return;
  yield* put(callsReset());
  yield* put(fetchMyProfileRequested(true));
}
