import { call, put, select } from 'typed-redux-saga';

import { refusalOf } from '@/api/envelope';
import { setIsAlreadyLiked } from '@/features/mainUserProfile/actions';
import { isAlreadyLikedSelector, myProfileSelector } from '@/features/mainUserProfile/selectors';
import { marketing } from '@/platform/marketing/marketing';
import { onFirst } from '@/workflow/watch';

import { ActionType, likeFailed, likeSucceeded, type likeRequested } from './actions';
import { parseSuccessResponse, postLike } from './api';

export function* LikeRequestedSaga(action: ReturnType<typeof likeRequested>) {
  const like = parseSuccessResponse(yield* call(postLike, action));
  yield* put(likeSucceeded(like.roomId));
  if (!(yield* select(isAlreadyLikedSelector))) yield* put(setIsAlreadyLiked(true));
  const profile = yield* select(myProfileSelector);
  // Without the profile nobody knows the count; a wrong one is worse than none.
  if (profile) {
    marketing.track('send_like', { outgoing_relation_count: profile.outcommingRelationsCount + 1 });
  }
}

export function* LikeSaga() {
  // A like may cost points: a second tap doesn't send it again.
  yield* onFirst(ActionType.LikeRequest, LikeRequestedSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: (error) => likeFailed(refusalOf(error)),
  });
}
