import { call, put } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { requireSuccess } from '@/api/reply';
import { tellFailure } from '@/features/errorInterceptor/tellFailure';
import { showRelation } from '@/features/like/showRelation';
import { whatWasDone } from '@/features/like/whatWasDone';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  lookAtMeFailed,
  lookAtMeSucceeded,
  lookAtMeSummaryFailed,
  lookAtMeSummarySucceeded,
  type lookAtMeRequested,
  type lookAtMeSummaryRequested,
} from './actions';
import { parseSuccessResponse, postSuperLike, putSuperLikes } from './api';

export function* LookAtMeRequestedSaga(action: ReturnType<typeof lookAtMeRequested>) {
  const { targetUserId } = action;
  try {
    parseSuccessResponse(yield* call(postSuperLike, action));
  } catch (error) {
    yield* whatWasDone(error, targetUserId, (profile) => profile.hasOutgoingSuperLike);
  }
  yield* put(lookAtMeSucceeded(targetUserId));
  yield* showRelation(targetUserId, { outgoingSuperLike: true });
}

export function* LookAtMeSummaryRequestedSaga(action: ReturnType<typeof lookAtMeSummaryRequested>) {
  requireSuccess(yield* call(putSuperLikes, action));
  yield* put(lookAtMeSummarySucceeded());
}

export function* LookAtMeSaga() {
  // They cost points: each runs to its end, and a second tap doesn't send it again.
  yield* onFirst(ActionType.LookAtMeRequest, LookAtMeRequestedSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: (error, { targetUserId }) => {
      tellFailure(error);
      return lookAtMeFailed(refusalOf(error), targetUserId);
    },
  });
  yield* onFirst(ActionType.LookAtMeSummaryRequest, LookAtMeSummaryRequestedSaga, {
    failed: (error) => {
      tellFailure(error);
      return lookAtMeSummaryFailed(refusalOf(error));
    },
  });
}
