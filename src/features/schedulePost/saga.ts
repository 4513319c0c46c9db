/*
 * Carries out one change of a date at a time. The table of writes gives the request and the test
 * for its success, `makeSure` runs both steps, and the outcome goes to the store as a success or,
 * through `told`, as a failure.
 */
import { call, put, select } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { userIdSelector } from '@/features/login/selectors';
import { fetchScheduleSucceeded, refreshSchedule } from '@/features/schedule/actions';
import { findSchedule } from '@/features/schedule/findSchedule';
import { questionSelector } from '@/features/schedule/selectors';
import { t } from '@/localization/translate';
import { onFirst } from '@/workflow/watch';

import { draftKeyOf, saveScheduleFailed, saveScheduleSucceeded } from './actions';
import { isLeftAloneSelector } from './selectors';
import { questionAbout, writeOf, writeTypes, type WriteAction } from './writes';

function* SaveScheduleRequestSaga(action: WriteAction) {
  const { send, isDone, completionStatus } = writeOf(action);
  // Read before anything is sent, so that a date found later is stored with the question that
  // stood when the change began.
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
  // Has to be read before the success is put: the reducer answers that with its initial state,
  // where `isLeftAlone` is false, and the refresh below would never run.
  const isLeftAlone = yield* select(isLeftAloneSelector);
  yield* put(saveScheduleSucceeded(completionStatus, draftKeyOf(action)));
  // Whoever has asked meanwhile may have got the answer from before it.
  if (isLeftAlone) yield* put(refreshSchedule());
}

export function* SchedulePostSaga() {
  // One change at a time: a second tap neither sends it again nor overturns it.
  yield* onFirst<WriteAction>(writeTypes, SaveScheduleRequestSaga, {
    failed: told(saveScheduleFailed),
  });
}
