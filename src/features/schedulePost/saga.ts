import { call, put, select } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { userIdSelector } from '@/features/login/selectors';
import { fetchScheduleSucceeded } from '@/features/schedule/actions';
import { findSchedule } from '@/features/schedule/findSchedule';
import { questionSelector } from '@/features/schedule/selectors';
import { t } from '@/localization/translate';
import { onFirst } from '@/workflow/watch';

import { saveScheduleFailed, saveScheduleSucceeded } from './actions';
import { isLeftAloneSelector } from './selectors';
import { questionAbout, writeOf, writeTypes, type WriteAction } from './writes';

/** Whoever has asked while a change was under way may have got the answer from before it. */
function* lookAgain() {
  const question = yield* select(questionSelector);
  if (!question) return;
  try {
    yield* put(fetchScheduleSucceeded(yield* findSchedule(question), question));
  } catch {
    // What was to be done has been done.
  }
}

export function* SaveScheduleRequestSaga(action: WriteAction) {
  const { send, isDone, completionStatus } = writeOf(action);
  const question = yield* select(questionSelector);
  const me = yield* select(userIdSelector);
  yield* makeSure(
    function* () {
      requireSuccess(yield* call(send, action));
      return true;
    },
    function* () {
      const schedule = yield* findSchedule(questionAbout(action));
      if (isDone(schedule, action, me)) return true;
      // The other one was quicker: the screen follows.
      yield* put(fetchScheduleSucceeded(schedule, question));
      return undefined;
    },
    { isOnce: true, where: t('unsure.where.Chat') },
  );
  const isLeftAlone = yield* select(isLeftAloneSelector);
  yield* put(saveScheduleSucceeded(completionStatus));
  if (isLeftAlone) yield* lookAgain();
}

export function* SchedulePostSaga() {
  // One change at a time: a second tap neither sends it again nor overturns it.
  yield* onFirst<WriteAction>(writeTypes, SaveScheduleRequestSaga, {
    failed: (error) => {
      tellFailure(error);
      return saveScheduleFailed();
    },
  });
}
