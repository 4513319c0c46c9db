import type { Action } from 'redux';
import { call, put, race, select, take } from 'typed-redux-saga';

import { liveCastSelector, requestingSelector } from '@/features/live/selectors';
import { ActionType as LiveListActionType, type removeLiveCast } from '@/features/liveList/actions';
import { getProfile, parseProfileResponse } from '@/features/profileDetail/api';
import { onLatest } from '@/workflow/watch';

import { ActionType, startLiveNotification, type announceLive } from './actions';

const isEndOf = (userId: number) => (action: Action) => {
  const end = action as ReturnType<typeof removeLiveCast>;
  return end.type === LiveListActionType.RemoveLiveCast && end.userId === userId;
};

/**
 * Whoever watches a live isn't called away from it. Asks for the caster's profile by itself: in the store it would
 * close what the member has open about her.
 */
function* AnnounceLiveSaga({ info }: ReturnType<typeof announceLive>) {
  const { userId } = info;
  const { reply } = yield* race({
    reply: call(getProfile, { userId, isBulletinBoards: false }),
    ended: take(isEndOf(userId)),
  });
  if (!reply) return;
  const { isBlock, incomingBlock } = parseProfileResponse(reply);
  const isWatching = Boolean((yield* select(liveCastSelector)) ?? (yield* select(requestingSelector)));
  if (!isBlock && !incomingBlock && !isWatching) yield* put(startLiveNotification(info));
}

export function* StartLiveNotificationSaga() {
  // News of one caster doesn't silence that of another, who may have blocked the member.
  yield* onLatest(ActionType.AnnounceLive, AnnounceLiveSaga, { key: ({ info }) => info.userId });
}
