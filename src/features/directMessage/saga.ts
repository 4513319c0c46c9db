import { call, put } from 'typed-redux-saga';

import { makeSure } from '@/features/errorInterceptor/makeSure';
import { told } from '@/features/errorInterceptor/tellFailure';
import { Karte } from '@/features/karte/karte';
import { showRelation } from '@/features/like/showRelation';
import { provenBy } from '@/features/profileDetail/provenBy';
import { t } from '@/localization/translate';
import { onFirst } from '@/workflow/watch';

import {
  ActionType,
  sendDirectMessageFailed,
  sendDirectMessageSucceeded,
  type sendDirectMessageRequested,
} from './actions';
import { parseSuccessResponse, postDirectMessage } from './api';

/** Gives the room of the new chat. */
function* send(action: ReturnType<typeof sendDirectMessageRequested>) {
  return yield* makeSure(
    function* () {
      return parseSuccessResponse(yield* call(postDirectMessage, action)).roomId;
    },
    function* () {
      const profile = yield* provenBy(action.targetUserId, ({ roomId }) => Boolean(roomId));
      return profile?.roomId ?? undefined;
    },
    { costs: true, isOnce: true, where: t('unsure.where.Profile') },
  );
}

export function* SendDirectMessageRequestedSaga(action: ReturnType<typeof sendDirectMessageRequested>) {
  const { targetUserId, genreId } = action;
  const roomId = yield* send(action);
  yield* put(sendDirectMessageSucceeded(roomId, targetUserId));
  Karte.Track.Event.directMessage({ target_user_id: targetUserId, genre_id: genreId });
  yield* showRelation(targetUserId, { outgoingLike: true, incomingLike: true, roomId });
}

export function* DirectMessageSaga() {
  // It costs points: each runs to its end, and a second tap doesn't send it again.
  yield* onFirst(ActionType.SendDirectMessageRequest, SendDirectMessageRequestedSaga, {
    key: ({ targetUserId }) => targetUserId,
    failed: told((refusal, { targetUserId }) => sendDirectMessageFailed(refusal, targetUserId)),
  });
}
