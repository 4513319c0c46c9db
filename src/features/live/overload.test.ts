import type { Replies } from '@/store/testStore';
import {
  cast,
  comment,
  connected,
  enter,
  me,
  ok,
  overloaded,
  postRoute,
  readRoute,
  refusal,
  said,
} from '@/testing/liveService';

import {
  addCommentRequest,
  fetchCommentsRequested,
  joinLiveRequested,
  postCommentRequested,
  leaveLiveRequested,
  resetLive,
  startLiveRequested,
} from './actions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

const start = startLiveRequested('A rose', 3);
const join = joinLiveRequested('hers', () => undefined);

it.each([
  ['a caster', 503, 'mine', start, []],
  ['a viewer', 503, 'hers', join, [join]],
  ['a viewer', 429, 'hers', join, [join]],
])('ends nothing for %s after a cut, with status %i', async (_, status, key, comesIn, onBack) => {
  const wayIn = connected(key, key === 'mine' ? me : undefined);
  const replies: Replies = { 'POST /v2/livecasts': wayIn, 'GET /v1/livecasts/hers': wayIn };
  const { store, live } = enter(replies);
  store.dispatch(comesIn);
  await pass(1000);
  replies['GET /v1/livecasts/hers'] = { ...overloaded, status };
  replies[`GET /v1/livecasts/${key}/comments`] = { ...overloaded, status };
  [fetchCommentsRequested(key), ...onBack].forEach(store.dispatch);
  await pass(30_000);
  expect([live().liveCast?.uniqueKey, live().terminated, said()]).toEqual([key, false, []]);

  // What is a reason counts as ever.
  replies[`GET /v1/livecasts/${key}/comments`] = refusal(5);
  store.dispatch(fetchCommentsRequested(key));
  await pass(1000);
  expect(live().terminated).toBe(true);
});

it('lets no comment be written twice that has arrived', async () => {
  const { store, live } = enter({
    [postRoute]: overloaded,
    [readRoute]: ok({ livecast_comments: [comment(9, me, 'Hello'), comment(5, 2, 'Hi')] }),
  });
  const known = { id: 5, commentType: 'comment', comment: 'Hi', profile: { userId: 2, name: 'Ren' } };
  store.dispatch(addCommentRequest(known, false));
  store.dispatch(postCommentRequested('hers', { comment: 'Hello' }));
  await pass(1000);
  expect([live().ownComments.map(({ id }) => id), live().unsent, said()]).toEqual([[9], undefined, []]);
});

it('takes no earlier gift for an equal one that never arrived', async () => {
  const gift = { liveCastGiftId: 3 };
  const answers: ((reply: { status?: number; body: unknown }) => void)[] = [];
  const { store, live } = enter({
    [postRoute]: () => new Promise((resolve) => answers.push(resolve)),
    [readRoute]: ok({ livecast_comments: [comment(9, me, null, 3), comment(5, 2, 'Hi')] }),
  });
  const known = { id: 5, commentType: 'comment', comment: 'Hi', profile: { userId: 2, name: 'Ren' } };
  store.dispatch(addCommentRequest(known, false));
  store.dispatch(postCommentRequested('hers', gift));
  store.dispatch(postCommentRequested('hers', { ...gift }));
  await pass(100);
  answers[1]?.(overloaded);
  await pass(100);
  answers[0]?.(ok({ livecast_comment: comment(9, me, null, 3), send_beg_gift: false, coin: 290 }));
  await pass(100);
  answers[1]?.(overloaded);
  await pass(100);
  expect(said()).toEqual(['Busy']);
  expect([live().ownComments.map(({ id }) => id), live().sending]).toEqual([[9], []]);
});

it('ends a live that nobody hosts, though the service has no time at first', async () => {
  let answer = (_: { body: unknown }) => {};
  const replies: Replies = {
    'POST /v2/livecasts': () => new Promise((resolve) => (answer = resolve)),
    'DELETE /v1/livecasts/mine': overloaded,
  };
  const { store, callsTo } = enter(replies);
  store.dispatch(start);
  await pass(100);
  store.dispatch(resetLive());
  answer(connected('mine', me));
  await pass(60_000);
  replies['DELETE /v1/livecasts/mine'] = ok();
  const before = callsTo('DELETE /v1/livecasts/mine').length;
  await pass(90_000);
  expect(callsTo('DELETE /v1/livecasts/mine')).toHaveLength(before + 1);
});

it.each([
  ['be ended', { 'GET /v1/livecasts': ok({ livecasts: [cast('first', me)] }) }, 1],
  ['be looked for', {}, 0],
])(
  'lets her go live again while one that began without an answer can’t %s',
  async (_, looks: Replies, ended) => {
    const starts = [overloaded];
    const replies: Replies = {
      'POST /v2/livecasts': () => starts.shift() ?? connected('second', me),
      'GET /v1/livecasts': overloaded,
      'DELETE /v1/livecasts/first': overloaded,
      ...looks,
    };
    const { store, live, callsTo } = enter(replies);
    store.dispatch(start);
    await pass(100);
    store.dispatch(resetLive());
    store.dispatch(start);
    await pass(90_000);
    // She has never seen the first one, and hears of none.
    expect([live().liveCast?.uniqueKey, said()]).toEqual(['second', []]);

    replies['DELETE /v1/livecasts/first'] = ok();
    const before = callsTo('DELETE /v1/livecasts/first').length;
    await pass(90_000);
    expect(callsTo('DELETE /v1/livecasts/first')).toHaveLength(before + ended);
  },
);

it.each([
  ['she has closed the room', 60_000, true],
  ['she waits in the room', 1000, false],
])('ends a live that began although its answer was lost, once it can: %s', async (_, outageMs, leaves) => {
  const replies: Replies = { 'DELETE /v1/livecasts/mine': ok() };
  const { store, callsTo, live } = enter(replies);
  replies['POST /v2/livecasts'] = () => {
    if (leaves) store.dispatch(resetLive());
    return overloaded;
  };
  store.dispatch(start);
  await pass(outageMs);
  replies['GET /v1/livecasts'] = ok({ livecasts: [cast('mine', me)] });
  await pass(30_000);
  expect(callsTo('DELETE /v1/livecasts/mine')).toHaveLength(1);
  expect([live().requesting, said()]).toEqual([false, leaves ? [] : ['Busy']]);
});

it('leaves no live behind that she has ended, and tells her of no trouble that passes', async () => {
  const replies: Replies = { 'DELETE /v1/livecasts/mine': overloaded };
  const { store, callsTo } = enter(replies);
  store.dispatch(leaveLiveRequested('mine', true));
  await pass(100);
  // The first call had done it all the same.
  replies['DELETE /v1/livecasts/mine'] = refusal(5);
  await pass(30_000);
  expect([callsTo('DELETE /v1/livecasts/mine').length, said()]).toEqual([2, []]);

  replies['DELETE /v1/livecasts/mine'] = overloaded;
  store.dispatch(leaveLiveRequested('mine', true));
  await pass(30_000);
  expect(said()).toEqual(['Busy']);
  let ended = 0;
  replies['DELETE /v1/livecasts/mine'] = () => {
    ended += 1;
    return ok();
  };
  await pass(60_000);
  expect([ended, said()]).toEqual([1, ['Busy']]);
});
