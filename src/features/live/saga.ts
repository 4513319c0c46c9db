import type { UnknownAction } from 'redux';
import { call, put, race, select, take } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { ErrorCode } from '@/api/servers';
import { ActionType as CallsActionType } from '@/features/calls/actions';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { closeRoute } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { inTurn, onEvery, onFirst, onLatest, type Worker } from '@/workflow/watch';

import {
  ActionType,
  blockLiveSucceeded,
  fetchCommentsSucceeded,
  fetchGiftsFailed,
  fetchGiftsSucceeded,
  joinLiveFailed,
  joinLiveSucceeded,
  leaveLiveRequested,
  postCommentFailed,
  postCommentSucceeded,
  startLiveFailed,
  startLiveSucceeded,
  terminateLive,
  updateBegSucceeded,
  type blockLiveRequested,
  type fetchCommentsRequested,
  type joinLiveRequested,
  type Post,
  type postCommentRequested,
  type startLiveRequested,
  type updateBegRequested,
} from './actions';
import { tellFailedJoin, tellRefusedPost } from './alerts';
import {
  blockLiveCast,
  fetchComments,
  fetchGifts,
  fetchLiveCasts,
  joinLiveCast,
  leaveLiveCast,
  postComments,
  startLiveCast,
  updateLiveCastBeg,
} from './api';
import {
  parseConnectedLive,
  parseFetchGiftsResponse,
  parseFetchLiveCastsResponse,
  parseFetchLiveCommentsResponse,
  parsePostCommentResponse,
  parseUpdateBegResponse,
} from './parsers';
import type { Comment } from './records';
import { begGiftIdSelector, commentsSelector, liveCastSelector, visitSelector } from './selectors';

/** A worker whose outcome counts within its own visit: afterwards it neither changes nor says anything. */
const duringVisit = <A extends UnknownAction>(
  work: (action: A) => Generator<unknown, UnknownAction>,
): Worker<A> =>
  function* (action) {
    const visit = yield* select(visitSelector);
    const isOver = () => visitSelector(getState()) !== visit;
    try {
      const outcome = yield* work(action);
      if (!isOver()) yield* put(outcome);
    } catch (error) {
      if (!isOver()) throw error;
    }
  };

export const fetchGiftRequestedSaga = duringVisit(function* () {
  return fetchGiftsSucceeded(parseFetchGiftsResponse(yield* call(fetchGifts)));
});

export const fetchCommentsRequestedSaga = duringVisit(function* ({
  uniqueKey,
}: ReturnType<typeof fetchCommentsRequested>) {
  return fetchCommentsSucceeded(parseFetchLiveCommentsResponse(yield* call(fetchComments, uniqueKey)));
});

/** After a lost answer her live may run without her: it is ended before she may start again. */
function* endForgottenLive() {
  const me = yield* select(myProfileSelector);
  const liveCasts = parseFetchLiveCastsResponse(yield* call(fetchLiveCasts));
  const own = liveCasts.find(({ profile }) => profile.userId === me?.userId);
  if (own) requireSuccess(yield* call(leaveLiveCast, own.uniqueKey));
  return undefined;
}

export function* startLiveRequestedSaga({ begContent, begGiftId }: ReturnType<typeof startLiveRequested>) {
  const visit = yield* select(visitSelector);
  const isOver = () => visitSelector(getState()) !== visit;
  try {
    const { liveCast, liveCastConnection } = yield* makeSure(
      function* () {
        return parseConnectedLive(yield* call(startLiveCast, begContent, begGiftId));
      },
      endForgottenLive,
      { where: t('unsure.where.LiveList') },
    );
    // She has closed the room meanwhile: nobody would host this live.
    if (isOver()) yield* put(leaveLiveRequested(liveCast.uniqueKey));
    else yield* put(startLiveSucceeded(liveCast, liveCastConnection));
  } catch (error) {
    if (!isOver()) throw error;
  }
}

export function* joinLiveRequestedSaga({ uniqueKey }: ReturnType<typeof joinLiveRequested>) {
  const { reply } = yield* race({
    reply: call(joinLiveCast, uniqueKey),
    // The leave that follows waits for this one.
    left: take(ActionType.ResetLive),
  });
  if (!reply) return;
  const { liveCast, liveCastConnection } = parseConnectedLive(reply);
  yield* put(joinLiveSucceeded(liveCast, liveCastConnection));
}

export function* leaveLiveRequestedSaga({ uniqueKey }: ReturnType<typeof leaveLiveRequested>) {
  requireSuccess(yield* call(leaveLiveCast, uniqueKey));
}

/**
 * What the service holds of a post whose answer was lost. An equal older one proves nothing: only an own comment that is
 * newer than all that were known.
 */
function* findPost(uniqueKey: string, { comment, liveCastGiftId }: Post, newestKnown: number | undefined) {
  const me = yield* select(myProfileSelector);
  const held = parseFetchLiveCommentsResponse(yield* call(fetchComments, uniqueKey));
  const shown = (yield* select(commentsSelector)).map(({ id }) => id);
  // Whoever is asked to look at the comments has to see them all.
  const isHere = (yield* select(liveCastSelector))?.uniqueKey === uniqueKey;
  if (isHere) yield* put(fetchCommentsSucceeded(held));
  const equal = held.filter(
    (other) =>
      other.profile?.userId === me?.userId &&
      (liveCastGiftId ? other.liveCastGiftId === liveCastGiftId : other.comment === comment),
  );
  if (equal.length === 0) return undefined;
  if (newestKnown === undefined) throw new Error('Nobody knows which of them is new.');
  const found = equal.find(({ id }) => id > newestKnown && !shown.includes(id));
  const wished = yield* select(begGiftIdSelector);
  return found && { comment: found, sendBegGift: Boolean(wished) && wished === liveCastGiftId };
}

export const postCommentRequestedSaga = duringVisit(function* ({
  uniqueKey,
  post,
}: ReturnType<typeof postCommentRequested>) {
  const known = (yield* select(commentsSelector)).map(({ id }) => id);
  const newestKnown = known.length > 0 ? Math.max(...known) : undefined;
  const posted = yield* makeSure<{ comment: Comment; sendBegGift: boolean; coin?: number }>(
    function* () {
      return parsePostCommentResponse(yield* call(postComments, uniqueKey, post));
    },
    () => findPost(uniqueKey, post, newestKnown),
    { costs: true, where: t('unsure.where.Comments') },
  );
  return postCommentSucceeded(posted.comment, posted.sendBegGift, posted.coin);
});

export const updateBegRequestedSaga = duringVisit(function* ({
  uniqueKey,
  begContent,
  begGiftId,
}: ReturnType<typeof updateBegRequested>) {
  const reply = yield* call(updateLiveCastBeg, uniqueKey, begContent, begGiftId);
  return updateBegSucceeded(parseUpdateBegResponse(reply));
});

export const blockRequestedSaga = duringVisit(function* ({
  uniqueKey,
  blockTargetUserId,
  blockReason,
}: ReturnType<typeof blockLiveRequested>) {
  requireSuccess(yield* call(blockLiveCast, uniqueKey, blockTargetUserId, blockReason));
  return blockLiveSucceeded(blockTargetUserId);
});

const told = (error: unknown) => void tellFailure(error);

export function* LiveSaga() {
  yield* onLatest(ActionType.FetchGiftsRequested, fetchGiftRequestedSaga, { failed: fetchGiftsFailed });
  // Asked for after a cut: whoever is refused has no live any more, and no answer changes nothing.
  yield* onLatest(ActionType.FetchCommentsRequested, fetchCommentsRequestedSaga, {
    failed: (error) => (refusalOf(error) ? terminateLive() : undefined),
  });
  yield* onFirst(ActionType.StartLiveRequested, startLiveRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return startLiveFailed();
    },
  });
  // A leave follows the joining that it takes back, and a new visit of the same live waits for both.
  yield* inTurn<ReturnType<typeof joinLiveRequested | typeof leaveLiveRequested>>(
    [ActionType.JoinLiveRequested, ActionType.LeaveLiveRequested],
    function* (action) {
      if (action.type === ActionType.JoinLiveRequested) yield* joinLiveRequestedSaga(action);
      else yield* leaveLiveRequestedSaga(action);
    },
    {
      key: ({ uniqueKey }) => uniqueKey,
      failed: (error, action) => {
        if (action.type === ActionType.LeaveLiveRequested) {
          // One that is over already is what she wants.
          const isGone = refusalOf(error)?.errorCode === ErrorCode.Error404;
          return action.isEnd && !isGone ? told(error) : undefined;
        }
        if (liveCastSelector(getState())) return refusalOf(error) ? terminateLive() : undefined;
        tellFailedJoin(error, action.onPressAlertButton);
        return joinLiveFailed();
      },
    },
  );
  yield* onEvery(ActionType.PostCommentsRequested, postCommentRequestedSaga, {
    failed: (error, { post, showPurchaseCoinAlert }) => {
      tellRefusedPost(error, showPurchaseCoinAlert);
      return postCommentFailed(post);
    },
  });
  yield* onLatest(ActionType.UpdateLiveBegRequested, updateBegRequestedSaga, { failed: told });
  yield* onEvery(ActionType.BlockLiveRequested, blockRequestedSaga, { failed: told });
  // The phone has one engine, and a call needs it.
  yield* onEvery([CallsActionType.CallRequest, CallsActionType.AnswerRequest], function* () {
    yield* call(closeRoute, RouteName.Live);
  });
}
