/** The workflow of Talk beside a service with some conversations. */
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import * as actions from '@/features/messages/actions';
import type { MessageFilterType } from '@/features/messages/lists';
import { messagesSaga } from '@/features/messages/saga';
import { dataSetSelector, pinnedSelector } from '@/features/messages/selectors';
import type { SocketMessageType } from '@/realtime/records';
import { testStore, type Replies } from '@/store/testStore';

import { talkService } from './talk';

/**
 * Starts the saga with a logged-in member and returns readers that look into the store at the time
 * of each call, so a test can ask again after every step.
 */
export function startTalk(lists: Parameters<typeof talkService>[0], replies: Replies = {}) {
  const service = talkService(lists);
  // Given replies win over the service's, even for the route of the conversation lists.
  const test = testStore([messagesSaga], { ...service.replies, ...replies });
  const { store } = test;
  store.dispatch(loginSucceeded('T', { id: 1 } as PersonalInfo));
  const set = (type: MessageFilterType) => dataSetSelector(type)(store.getState());
  return {
    ...test,
    ...service,
    set,
    ids: (type: MessageFilterType) => set(type).messages.map(({ match }) => match.id),
    pinned: () => pinnedSelector(store.getState()).messages.map(({ match }) => match.id),
    // Dispatches everything in one go, with no wait in between, then moves the clock by 150 ms and
    // lets pending promises run. Jest's fake timers have to be on.
    async does(...all: Parameters<typeof store.dispatch>[0][]) {
      all.forEach((action) => store.dispatch(action));
      await jest.advanceTimersByTimeAsync(150);
    },
    // The list requests in the order they were made, each as match type and page: the second page
    // of a type `x` reads "x 2".
    asked: () => test.callsTo('GET /v5/users/matchs').map(({ query }) => `${query.match_type} ${query.page}`),
  };
}

/**
 * The timestamp is in seconds, hence the division. It lies a day, or 1440 minutes, after the base
 * time of `conversation`, which adds one minute per id, so by default this message is newer than
 * conversations with ids below 1440.
 */
const socketMessage = (matchId: number, fields: Partial<SocketMessageType> = {}): SocketMessageType => ({
  content: 'Hello',
  created_at: '',
  fromID: matchId,
  id: 1,
  image_url: null,
  is_blur: false,
  message_type: 'text',
  option_id: null,
  timedays: null,
  timestamp: Date.UTC(2026, 0, 2) / 1000,
  match_id: matchId,
  gift_id: null,
  ...fields,
});
/** The service tells of a message. */
export const heard = (...message: Parameters<typeof socketMessage>) =>
  actions.refreshWithoutLoadingMessageList(socketMessage(...message), 1);
