/** How her own live begins, and how it ends, be it one that she has never seen. */
import { call, select, spawn } from 'typed-redux-saga';

import { mayAnswerLater, refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { ErrorCode } from '@/api/servers';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { myProfileSelector } from '@/features/mainUserProfile/selectors';
import { askAgain } from '@/features/netInfo/askAgain';
import { t } from '@/localization/translate';
import { getState } from '@/store/instance';
import { turns, withinLogin } from '@/workflow/watch';

import { startLiveSucceeded, type startLiveRequested } from './actions';
import { fetchLiveCasts, leaveLiveCast, startLiveCast } from './api';
import { duringVisit } from './duringVisit';
import { parseConnectedLive, parseFetchLiveCastsResponse } from './parsers';
import { requestingSelector } from './selectors';

export function* endOwnLive(uniqueKey: string) {
  try {
    requireSuccess(yield* call(leaveLiveCast, uniqueKey));
  } catch (error) {
    // One that is over already is what she wants.
    if (refusalOf(error)?.errorCode !== ErrorCode.Error404) throw error;
  }
}

/**
 * She has never seen it, and hears nothing of it. Where it can't be ended at once, that goes on in the background, or her next
 * start would wait for it without end.
 */
function* endUnseenLive(uniqueKey: string) {
  try {
    yield* endOwnLive(uniqueKey);
  } catch {
    yield* spawn(withinLogin, function* () {
      try {
        yield* askAgain(() => endOwnLive(uniqueKey), mayAnswerLater);
      } catch {
        // Refused: the service ends it once it notices that nobody hosts it.
      }
    });
  }
}

/** After a lost answer her live may run without her: it is ended before she may start again. */
function* endForgottenLive(isOver: () => boolean) {
  const me = yield* select(myProfileSelector);
  const liveCasts = parseFetchLiveCastsResponse(yield* call(fetchLiveCasts));
  const own = liveCasts.find(({ profile }) => profile.userId === me?.userId);
  if (own) yield* (isOver() ? endUnseenLive : endOwnLive)(own.uniqueKey);
  return undefined;
}

/** So many vain tries to end her live later, she hears that it may go on. */
export const quietTries = 5;

/** Whether she waits for another live by now. */
const isNextAwaited = () => requestingSelector(getState());

/** One start waits for the last one, which may still have to end a live that nobody hosts. */
const startInTurn = turns();

export const startLiveRequestedSaga = duringVisit(
  ({ begContent, begGiftId }: ReturnType<typeof startLiveRequested>, isOver) =>
    startInTurn('', function* () {
      if (isOver()) return undefined;
      // Nobody would host this live, and once she has closed the room she couldn't end it.
      const goesOn = (error: unknown, failures: number) =>
        mayAnswerLater(error) && (failures < quietTries || (isOver() && !isNextAwaited()));
      const { liveCast, liveCastConnection } = yield* makeSure(
        function* () {
          return parseConnectedLive(yield* call(startLiveCast, begContent, begGiftId));
        },
        () => askAgain(() => endForgottenLive(isOver), goesOn),
        { where: t('unsure.where.LiveList') },
      );
      if (!isOver()) return startLiveSucceeded(liveCast, liveCastConnection);
      yield* endUnseenLive(liveCast.uniqueKey);
      return undefined;
    }),
);
