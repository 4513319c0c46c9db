import type { UnknownAction } from 'redux';
import { call, delay, put, race, select, take } from 'typed-redux-saga';

import { isRefusal, mayAnswerLater } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { ActionType as CallsActionType } from '@/features/calls/actions';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure, told } from '@/features/errorInterceptor/tellFailure';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { askAgain } from '@/features/netInfo/askAgain';
import { t } from '@/localization/translate';
import { closeRoute } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { upToDate } from '@/workflow/upToDate';
import { inTurn, onEvery, onFirst, onLatest, turns } from '@/workflow/watch';

import {
  ActionType,
  blockLiveSucceeded,
  fetchCommentsRequested,
  fetchCommentsSucceeded,
  fetchGiftsFailed,
  fetchGiftsSucceeded,
  joinLiveFailed,
  joinLiveSucceeded,
  postCommentFailed,
  postCommentSucceeded,
  startLiveFailed,
  terminateLive,
  updateBegSucceeded,
  type blockLiveRequested,
  type joinLiveRequested,
  type leaveLiveRequested,
  type Post,
  type postCommentRequested,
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
  updateLiveCastBeg,
} from './api';
import { duringVisit, visitNow } from './duringVisit';
import { endOwnLive, quietTries, startLiveRequestedSaga } from './ownLive';
import {
  parseConnectedLive,
  parseFetchGiftsResponse,
  parseFetchLiveCastsResponse,
  parseFetchLiveCommentsResponse,
  parsePostCommentResponse,
  parseUpdateBegResponse,
} from './parsers';
import type { Comment } from './records';
import { commentViewMaxCount, isLike } from './reducer';
import {
  answeredSelector,
  begGiftIdSelector,
  commentsSelector,
  liveCastSelector,
  ownCommentsSelector,
} from './selectors';

/** What the room lacks comes by itself, once the service answers again. */
const askDuringVisit = <R>(ask: () => Generator<unknown, R>, isOver: () => boolean) =>
  askAgain(ask, (error) => mayAnswerLater(error) && !isOver());

export const fetchGiftRequestedSaga = duringVisit((_, isOver) =>
  askDuringVisit(function* () {
    try {
      return fetchGiftsSucceeded(parseFetchGiftsResponse(yield* call(fetchGifts)));
    } catch (error) {
      // Whoever looks at them meanwhile needn't wait for the next time.
      if (!isOver()) yield* put(fetchGiftsFailed());
      throw error;
    }
  }, isOver),
);

/** The service's comments in place of the shown ones, after what has arrived meanwhile: that is too new for them. */
function* askForComments(uniqueKey: string) {
  const known = yield* select(commentsSelector);
  const fetched = parseFetchLiveCommentsResponse(yield* call(fetchComments, uniqueKey));
  const news = (yield* select(commentsSelector)).filter(
    ({ id }) => !known.concat(fetched.rows).some((other) => other.id === id),
  );
  return { ...fetched, shown: fetchCommentsSucceeded([...news, ...fetched.rows]) };
}

/** His own gift may be among what he has missed. */
export const fetchCommentsRequestedSaga = duringVisit(
  ({ uniqueKey }: ReturnType<typeof fetchCommentsRequested>, isOver) =>
    askDuringVisit(function* () {
      return (yield* askForComments(uniqueKey)).shown;
    }, isOver),
);

/** A leave follows the joining that it takes back, and a new visit of the same live waits for both. */
const inTurnAtDoor = turns();
/** So long a leave waits for the way in that it takes back. */
const patienceMs = 3000;

/** Whoever was inside already keeps asking: his line will be back. */
const findWayIn = (uniqueKey: string) =>
  askAgain(
    function* () {
      // Viewers pay for her wish: a new one may overtake the answer.
      const reply = yield* upToDate(ActionType.UpdateLiveBegSucceeded, () => joinLiveCast(uniqueKey));
      return parseConnectedLive(reply);
    },
    (error) => !isRefusal(error) && Boolean(liveCastSelector(getState())),
  );

export const joinLiveRequestedSaga = duringVisit(
  ({ uniqueKey }: ReturnType<typeof joinLiveRequested>, isOver) =>
    inTurnAtDoor(uniqueKey, function* () {
      if (isOver()) return undefined;
      const { wayIn } = (yield* race({
        wayIn: call(findWayIn, uniqueKey),
        left: call(function* () {
          yield* take(ActionType.ResetLive);
          yield* delay(patienceMs);
        }),
      })) as { wayIn?: ReturnType<typeof parseConnectedLive> };
      return wayIn && joinLiveSucceeded(wayIn.liveCast, wayIn.liveCastConnection);
    }),
);

export const leaveLiveRequestedSaga = ({ uniqueKey, isEnd }: ReturnType<typeof leaveLiveRequested>) =>
  inTurnAtDoor(uniqueKey, function* () {
    const goesOn = (error: unknown, failures: number) => {
      if (!mayAnswerLater(error)) return false;
      if (failures === quietTries) tellFailure(error);
      return true;
    };
    if (isEnd) yield* askAgain(() => endOwnLive(uniqueKey), goesOn);
    else requireSuccess(yield* call(leaveLiveCast, uniqueKey));
  });

/**
 * What has become of a post whose answer was lost: an own comment that is newer than all that were known, and isn't what
 * another post has become. The room tells of it. Where it couldn't, the list of comments may.
 */
function* findPost(uniqueKey: string, post: Post, newestKnown: number) {
  const wished = yield* select(begGiftIdSelector);
  const found = (own: readonly Comment[]) => {
    const answered = answeredSelector(getState());
    const comment = own.find(
      (other) => other.id > newestKnown && isLike(post, other) && !answered.includes(other.id),
    );
    return comment && { comment, sendBegGift: Boolean(wished) && wished === post.liveCastGiftId };
  };
  const told = () => found(ownCommentsSelector(getState()));
  if (told()) return told();

  const me = yield* select(myProfileSelector);
  // Whoever is asked to look at the comments has to see them all.
  const show = function* (comments: UnknownAction) {
    if ((yield* select(liveCastSelector))?.uniqueKey === uniqueKey) yield* put(comments);
  };
  let held;
  try {
    held = yield* askForComments(uniqueKey);
  } catch (error) {
    if (told()) return told();
    yield* show(fetchCommentsRequested(uniqueKey));
    throw error;
  }
  const { rows, sent, shown } = held;
  yield* show(shown);
  const listed = found(rows.filter(({ profile }) => profile?.userId === me?.userId));
  // Where none was known, an equal one may be of an earlier visit.
  const proof = told() ?? (newestKnown > 0 ? listed : undefined);
  // It is missing only in a list that reaches back to the time before it.
  const isWhole = sent < commentViewMaxCount || rows.some(({ id }) => id <= newestKnown);
  if (!proof && (listed || !isWhole)) throw new Error('Nobody knows whether it is among them.');
  return proof;
}

/** Of two equal ones on their way, nobody could tell which one has arrived. */
const equalInTurn = turns();

export const postCommentRequestedSaga = duringVisit(
  ({ uniqueKey, post }: ReturnType<typeof postCommentRequested>) =>
    equalInTurn(`${uniqueKey} ${post.liveCastGiftId ?? post.comment}`, function* () {
      const known = [...(yield* select(commentsSelector)), ...(yield* select(ownCommentsSelector))];
      const newestKnown = Math.max(0, ...known.map(({ id }) => id));
      const posted = yield* makeSure<{ comment: Comment; sendBegGift: boolean; coin?: number }>(
        function* () {
          return parsePostCommentResponse(yield* call(postComments, uniqueKey, post));
        },
        () => findPost(uniqueKey, post, newestKnown),
        // Coins may be lacking for a gift because the phone has sent it twice by itself.
        { costs: true, isOnce: Boolean(post.liveCastGiftId), where: t('unsure.where.Comments') },
      );
      return postCommentSucceeded(post, posted.comment, posted.sendBegGift, posted.coin);
    }),
);

/** Her wish as the service holds it, if that is the one she has asked for. */
function* findWish({ uniqueKey, begContent, begGiftId }: ReturnType<typeof updateBegRequested>) {
  const liveCasts = parseFetchLiveCastsResponse(yield* call(fetchLiveCasts));
  const beg = liveCasts.find((live) => live.uniqueKey === uniqueKey)?.beg;
  if (!beg || beg.content !== (begContent ?? beg.content)) return undefined;
  return beg.liveCastGiftId === (begGiftId ?? beg.liveCastGiftId) ? beg : undefined;
}

export const updateBegRequestedSaga = duringVisit(function* (action: ReturnType<typeof updateBegRequested>) {
  const { uniqueKey, begContent, begGiftId } = action;
  const beg = yield* makeSure(
    function* () {
      return parseUpdateBegResponse(yield* call(updateLiveCastBeg, uniqueKey, begContent, begGiftId));
    },
    () => findWish(action),
    {},
  );
  return updateBegSucceeded(beg);
});

/** The room hears of each block, often before its answer comes, and also where that gets lost. */
export const blockRequestedSaga = duringVisit(function* (action: ReturnType<typeof blockLiveRequested>) {
  const { uniqueKey, blockTargetUserId: id, blockReason } = action;
  const isNews = (news: { type: string; blockTargetUserId?: number }) =>
    news.type === ActionType.RemoveBlockedUserComment && news.blockTargetUserId === id;
  const block = () => blockLiveCast(uniqueKey, id, blockReason).then(requireSuccess);
  yield* makeSure<unknown>(
    () => race({ answer: call(block), news: take(isNews) }),
    function* () {
      const { news } = yield* race({ news: take(isNews), limit: delay(3000) });
      if (!news) throw new Error('Nobody knows whether he is blocked.');
      return news;
    },
    { where: t('unsure.where.Comments') },
  );
  return blockLiveSucceeded(id);
});

export function* LiveSaga() {
  yield* onLatest(ActionType.FetchGiftsRequested, fetchGiftRequestedSaga, { failed: fetchGiftsFailed });
  // Asked for after a cut: whoever is refused has no live any more, and no answer changes nothing.
  yield* onLatest(ActionType.FetchCommentsRequested, fetchCommentsRequestedSaga, {
    failed: (error) => (isRefusal(error) ? terminateLive() : undefined),
  });
  yield* onFirst(ActionType.StartLiveRequested, startLiveRequestedSaga, {
    key: visitNow,
    failed: told(startLiveFailed),
  });
  // Engine and room may both lose their line, and one way back is enough.
  yield* onFirst(ActionType.JoinLiveRequested, joinLiveRequestedSaga, {
    key: visitNow,
    failed: (error, { onPressAlertButton }) => {
      // Only a refusal ends the wait of somebody who was inside.
      if (liveCastSelector(getState())) return terminateLive();
      tellFailedJoin(error, onPressAlertButton);
      return joinLiveFailed();
    },
  });
  yield* onEvery(ActionType.LeaveLiveRequested, leaveLiveRequestedSaga, {
    failed: (error, { isEnd }) => {
      if (isEnd) tellFailure(error);
      return undefined;
    },
  });
  yield* onEvery(ActionType.PostCommentsRequested, postCommentRequestedSaga, {
    failed: (error, { post, showPurchaseCoinAlert }) => {
      tellRefusedPost(error, showPurchaseCoinAlert);
      return postCommentFailed(post);
    },
  });
  // Her viewers pay for the wish that arrives last.
  yield* inTurn(ActionType.UpdateLiveBegRequested, updateBegRequestedSaga, { failed: told() });
  yield* onEvery(ActionType.BlockLiveRequested, blockRequestedSaga, { failed: told() });
  // The phone has one engine, and a call waits for it. One that is over when it is answered needs none.
  yield* onEvery([CallsActionType.CallSucceeded, CallsActionType.AnswerSucceeded], function* () {
    yield* call(closeRoute, RouteName.Live);
  });
}
