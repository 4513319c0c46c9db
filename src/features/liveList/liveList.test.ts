import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { testStore, type Replies } from '@/store/testStore';
import { casterSent } from '@/testing/liveCast';

import { fetchLiveCastsRequested, removeLiveCast } from './actions';
import { LiveListSaga } from './saga';

const route = 'GET /v1/livecasts';

const cast = (userId: number) => ({
  id: userId,
  unique_key: `live ${userId}`,
  start_at: '2026-01-01',
  end_at: '2026-01-01',
  profile: casterSent(userId),
});
const listOf = (...userIds: number[]) => ({
  body: { result: true, message: '', livecasts: userIds.map(cast) },
});

function start(replies: Replies) {
  const service = testStore([LiveListSaga], replies);
  service.store.dispatch(loginSucceeded('T', { id: 7 } as PersonalInfo));
  const state = () => service.store.getState().liveList;
  return { ...service, state, ids: () => state().liveCasts.map(({ profile }) => profile.userId) };
}

it('lists who is live, and leaves out who can’t be read', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const wished = { ...cast(2), beg: { id: 1, content: 'A rose', livecast_gift_id: 3 } };
  const { store, settle, state, ids } = start({
    [route]: {
      body: { result: true, message: '', livecasts: [cast(1), wished, { ...cast(3), end_at: null }] },
    },
  });
  store.dispatch(fetchLiveCastsRequested());
  await settle();
  expect(ids()).toEqual([1, 2]);
  expect(state().liveCasts[0]).toMatchObject({ beg: null, profile: { blacklistAges: [] } });
  expect(state().liveCasts[1]?.beg).toEqual({ id: 1, content: 'A rose', liveCastGiftId: 3 });
});

it('keeps the list when a later fetch fails', async () => {
  let reply: { status?: number; body: unknown } = listOf(1);
  const { store, settle, state, ids } = start({ [route]: () => reply });
  store.dispatch(fetchLiveCastsRequested());
  await settle();
  reply = { body: { result: false, message: 'No', error_code: 99 } };
  store.dispatch(fetchLiveCastsRequested());
  await settle();
  expect(ids()).toEqual([1]);
  expect(state()).toMatchObject({ requesting: false, failed: true });
});

it('never brings back a live that ended while the list was on its way', async () => {
  const answers: ((reply: { body: unknown }) => void)[] = [];
  const { store, settle, ids } = start({ [route]: () => new Promise((resolve) => answers.push(resolve)) });
  store.dispatch(fetchLiveCastsRequested());
  await settle();
  store.dispatch(removeLiveCast(1));
  answers[0]?.(listOf(1, 2));
  await settle();
  expect(ids()).toEqual([]);
  answers[1]?.(listOf(2));
  await settle();
  expect(ids()).toEqual([2]);
});
