/*
 * Sends a request for research on a member and sees it through to its outcome. A success settles
 * the slice and then shows an alert. An error first has the member's profile fetched again, then
 * goes on to the watcher, which turns it into the failure action.
 */
import { call, put } from 'typed-redux-saga';

import { requireSuccess } from '@/api/reply';
import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { refreshProfileRequested } from '@/features/profileDetail/actions';
import { provenBy } from '@/features/profileDetail/provenBy';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { onFirst } from '@/workflow/watch';

import { ActionType, researchUserFailed, researchUserSucceeded, type researchUserRequested } from './actions';
import { postResearch } from './api';

export function* ResearchUserRequestSaga({ userId, isFree }: ReturnType<typeof researchUserRequested>) {
  try {
    yield* makeSure<unknown>(
      function* () {
        // Throws unless the reply reports success, so a refusal takes the same way as a failed
        // call.
        return requireSuccess(yield* call(postResearch, userId));
      },
      // The free one is used up by it. One that was paid for leaves no trace.
      isFree ? () => provenBy(userId, ({ isResearchFree }) => !isResearchFree) : undefined,
      { costs: true, where: t('unsure.where.Points') },
    );
  } catch (error) {
    // Whether one is still free, only the service knows.
    yield* put(refreshProfileRequested(userId));
    // Without this, the saga would run on to the success action below.
    throw error;
  }
  yield* put(researchUserSucceeded(userId));
  showAlert(t('profileDetail.research.alert.success.Header'), t('profileDetail.research.alert.success.Body'));
}

export function* ResearchSaga() {
  yield* onFirst(ActionType.ResearchUserRequest, ResearchUserRequestSaga, {
    // Requests are told apart by member: a second one on 8 is dropped while the first runs, but
    // one on 9 goes ahead.
    key: ({ userId }) => userId,
    failed: told((_, { userId }) => researchUserFailed(userId)),
  });
}
