import { call, delay, put, race, select } from 'typed-redux-saga';

import { isRefusal, isUnclear, refusalOf } from '@/api/envelope';
import { requireSuccess, type Reply } from '@/api/reply';
import { ErrorCode } from '@/api/servers';
import { setIsNeedCheckLackOfPoints } from '@/features/billing/actions';
import { tellFailure, told } from '@/features/errorInterceptor/tellFailure';
import { ActionType as FreeLike, type freeLikeFailed } from '@/features/freeLike/actions';
import { onEvery, onFirst, onLatest } from '@/workflow/watch';

import {
  ActionType,
  fetchDailyLikeRecommendUsersFailed,
  fetchDailyLikeRecommendUsersSuccessed,
  fetchDailyPickupInfoFailed,
  fetchDailyPickupInfoSuccessed,
  fetchDailyPickupShowButtonStatusFailed,
  fetchDailyPickupShowButtonStatusSuccessed,
  fetchDailyPickupUsersFailed,
  fetchDailyPickupUsersRequested,
  fetchDailyPickupUsersSuccessed,
  postInterruptDailyPickupFailed,
  postInterruptDailyPickupSucceeded,
  postReopenDailyPickupFailed,
  postReopenDailyPickupSucceeded,
  postSkipDailyPickupFailed,
  postSkipDailyPickupSucceeded,
  type postInterruptDailyPickupRequested,
  type postReopenDailyPickupRequested,
  type postSkipDailyPickupRequested,
} from './actions';
import {
  getDailyLikeRecommend,
  getInfo,
  getShowButtonStatus,
  parseDailyPickupTargetUsers,
  parseInfoResultResponse,
  parsePhase,
  parseShowButtonStatusResultResponse,
  postDailyPickupUsers,
  postInterrupt,
  postReopen,
  postSkip,
} from './api';
import { fetchDailyPickupUserProfilesSelector } from './selectors';

type Fetch = ReturnType<typeof fetchDailyPickupUsersRequested>;

function* deal(withOpenNextPhase?: boolean) {
  const reply = yield* call(postDailyPickupUsers, withOpenNextPhase);
  return { profiles: parseDailyPickupTargetUsers(reply), phase: parsePhase(reply) };
}

/**
 * The points may be spent although no answer came, or a refusal of the call that the phone has repeated by itself: then
 * the deck shows which phase it is in.
 */
function* dealOnce(withOpenNextPhase?: boolean) {
  try {
    return yield* deal(withOpenNextPhase);
  } catch (error) {
    const isRefused = isRefusal(error);
    if (!withOpenNextPhase || !(isRefused || isUnclear(error))) throw error;
    const deck = yield* deal();
    if (isRefused && deck.phase.finishedCurrentPhase) throw error;
    return deck;
  }
}

export function* fetchDailyPickupUsersRequestedSaga(action: Fetch) {
  const { profiles, phase } = yield* dealOnce(action.withOpenNextPhase);
  yield* put(
    fetchDailyPickupUsersSuccessed(
      profiles,
      phase.pickupUserMax,
      phase.likedCount,
      phase.skippedCount,
      phase.finishedCurrentPhase,
      phase.showOpenNextPhaseAlert,
    ),
  );
  if (action.withOpenNextPhase) yield* put(setIsNeedCheckLackOfPoints('dailyPickup'));
}

/** The deck shows by itself that it couldn't be had: only the service's own words are told. */
function deckFailed(error: unknown, { onLackPointCallback }: Fetch) {
  const refusal = refusalOf(error);
  if (refusal) tellFailure(error);
  // The store has to know of the failure first.
  if (refusal?.errorCode === ErrorCode.LackPoint) setTimeout(() => onLackPointCallback?.());
  return fetchDailyPickupUsersFailed();
}

export function* postSkipDailyPickupRequestedSaga({
  targetId,
  onSuccessCallback,
}: ReturnType<typeof postSkipDailyPickupRequested>) {
  requireSuccess(yield* call(postSkip, targetId));
  yield* put(postSkipDailyPickupSucceeded(targetId));
  onSuccessCallback?.();
}

/** So long a member waits to open the deck or to leave it. */
const patienceMs = 2000;

/** Whether the service has agreed by then. The call runs on. */
function* isAgreedSoon(send: () => Promise<Reply>) {
  const sent = send().then(requireSuccess);
  try {
    const { agreed } = yield* race({ agreed: call(() => sent), limit: delay(patienceMs) });
    return agreed === true;
  } catch {
    return false;
  }
}

/** The member goes on whatever the service says. */
export function* postInterruptDailyPickupRequestedSaga({
  onCallback,
}: ReturnType<typeof postInterruptDailyPickupRequested>) {
  const isAgreed = yield* isAgreedSoon(postInterrupt);
  yield* put(isAgreed ? postInterruptDailyPickupSucceeded() : postInterruptDailyPickupFailed());
  onCallback?.();
}

export function* postReopenDailyPickupRequestedSaga({
  onCallback,
}: ReturnType<typeof postReopenDailyPickupRequested>) {
  const isAgreed = yield* isAgreedSoon(postReopen);
  yield* put(isAgreed ? postReopenDailyPickupSucceeded() : postReopenDailyPickupFailed());
  onCallback?.();
}

export function* fetchDailyPickupInfoRequestedSaga() {
  const info = parseInfoResultResponse(yield* call(getInfo));
  yield* put(fetchDailyPickupInfoSuccessed(info.needOpenPhaseRelationPoint, info.defaultDailyPickupUserMax));
}

export function* fetchDailyPickupShowButtonStatusRequestedSaga() {
  const type = parseShowButtonStatusResultResponse(yield* call(getShowButtonStatus));
  yield* put(fetchDailyPickupShowButtonStatusSuccessed(type));
}

export function* fetchDailyLikeRecommendUsersRequestedSaga() {
  const reply = yield* call(getDailyLikeRecommend);
  yield* put(fetchDailyLikeRecommendUsersSuccessed(parseDailyPickupTargetUsers(reply)));
}

/** A card that left the deck in vain comes back. */
function* dealAgainSaga(action: ReturnType<typeof freeLikeFailed>) {
  const deck = yield* select(fetchDailyPickupUserProfilesSelector);
  const ids = action.type === FreeLike.FreeLikeFailure ? action.targetUserIds : undefined;
  if (ids && !deck?.some((card) => ids.includes(card.user_id))) return;
  yield* put(fetchDailyPickupUsersRequested());
}

export function* dailyPickupSaga() {
  yield* onEvery(ActionType.PostInterruptDailyPickupRequested, postInterruptDailyPickupRequestedSaga);
  yield* onEvery(ActionType.PostSkipDailyPickupRequested, postSkipDailyPickupRequestedSaga, {
    failed: told(postSkipDailyPickupFailed),
  });
  yield* onLatest(ActionType.FetchDailyPickupUsersRequested, fetchDailyPickupUsersRequestedSaga, {
    failed: deckFailed,
    // Who opens the deck again meanwhile gets the cards that it brings, and no second offer.
    isPurchase: ({ withOpenNextPhase }) => Boolean(withOpenNextPhase),
  });
  yield* onFirst(ActionType.PostReopenDailyPickupRequested, postReopenDailyPickupRequestedSaga);
  yield* onLatest(ActionType.FetchDailyPickupInfoRequested, fetchDailyPickupInfoRequestedSaga, {
    failed: fetchDailyPickupInfoFailed,
  });
  yield* onLatest(
    ActionType.FetchDailyPickupShowButtonStatusRequested,
    fetchDailyPickupShowButtonStatusRequestedSaga,
    { failed: fetchDailyPickupShowButtonStatusFailed },
  );
  yield* onLatest(
    ActionType.FetchDailyLikeRecommendUsersRequested,
    fetchDailyLikeRecommendUsersRequestedSaga,
    {
      failed: fetchDailyLikeRecommendUsersFailed,
    },
  );
  yield* onLatest([ActionType.PostSkipDailyPickupFailed, FreeLike.FreeLikeFailure], dealAgainSaga);
}
