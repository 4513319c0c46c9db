import { call, delay, put } from 'typed-redux-saga';

import { ActionType as Likes, unreadLikesCountRequested } from '@/features/likes/actions';
import { ActionType as MyPage, fetchUnreadVisitorRequested } from '@/features/mainUserProfile/actions';
import { ActionType as Messages, unreadMessageCountRequested } from '@/features/messages/actions';
import { nextReturn } from '@/platform/appState/inFront';
import { onLatest } from '@/workflow/watch';

/** A line that was cut asks for all counts once it is back, which takes a moment. */
const lineMs = 1000;

const counts = [
  {
    ask: unreadLikesCountRequested,
    failed: Likes.UnreadLikesCountRequestFailed,
    others: [Likes.UnreadLikesCountRequested, Likes.SetUnreadLikesCount],
  },
  {
    ask: unreadMessageCountRequested,
    failed: Messages.UnreadMessageCountFailed,
    others: [
      Messages.UnreadMessageCountRequested,
      Messages.UnreadMessageCountSucceeded,
      Messages.SetUnreadMessageCount,
    ],
  },
  {
    ask: fetchUnreadVisitorRequested,
    failed: MyPage.FetchUnreadVisitorFailure,
    others: [MyPage.FetchUnreadVisitorRequested, MyPage.SetUnreadVisitorCount],
  },
];

/**
 * Asks again for a count that couldn't be had, as the member comes back to the client: unless somebody else has asked
 * by then, or the service has told it. All other counts are kept true by `useCounters`.
 */
export function* UnreadCountsSaga() {
  for (const { ask, failed, others } of counts)
    yield* onLatest([failed, ...others], function* ({ type }) {
      if (type !== failed) return;
      yield* call(nextReturn);
      yield* delay(lineMs);
      yield* put(ask());
    });
}
