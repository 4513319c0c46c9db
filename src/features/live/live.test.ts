import type { UnknownAction } from 'redux';

import { networkOnline } from '@/features/netInfo/actions';
import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import type { Replies } from '@/store/testStore';
import {
  cast,
  comment,
  connected,
  enter,
  me,
  ok,
  overloaded,
  readRoute,
  refusal,
  said,
} from '@/testing/liveService';

import {
  addCommentRequest,
  blockLiveRequested,
  fetchCommentsRequested,
  fetchGiftsRequested,
  joinLiveRequested,
  leaveLiveRequested,
  postCommentRequested,
  removeBlockedUserComment,
  resetLive,
  startLiveRequested,
  terminateLive,
  updateBegRequested,
  updateBegSucceeded,
} from './actions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

it('leaves a live whose start was answered after she had closed the room', async () => {
  let answer: (reply: { body: unknown }) => void = () => undefined;
  const { does, live, callsTo } = enter({
    'POST /v2/livecasts': () => new Promise((resolve) => (answer = resolve)),
    'DELETE /v1/livecasts/mine': ok(),
  });
  await does(startLiveRequested('A coffee', 1), resetLive());
  answer(connected('mine', me));
  await does();
  expect(live().liveCast).toBeUndefined();
  expect(callsTo('DELETE /v1/livecasts/mine')).toHaveLength(1);
  expect(said()).toEqual([]);
});

it('ends a live that began although the answer was lost, before she may start again', async () => {
  const { does, live, callsTo } = enter({
    'GET /v1/livecasts': ok({ livecasts: [cast('hers'), cast('mine', me)] }),
    'DELETE /v1/livecasts/mine': ok(),
  });
  await does(startLiveRequested('A coffee', 1));
  expect(callsTo('DELETE /v1/livecasts/mine')).toHaveLength(1);
  expect(live().requesting).toBe(false);
  expect(said()).toHaveLength(1);
});

it('lets her start anew while the answer to an earlier start is still open', async () => {
  const answers: ((reply: { body: unknown }) => void)[] = [];
  const { does, live, callsTo } = enter({
    'POST /v2/livecasts': () => new Promise((resolve) => answers.push(resolve)),
    'DELETE /v1/livecasts/first': ok(),
  });
  const start = startLiveRequested('A coffee', 1);
  await does(start, start);
  await does(resetLive(), start);
  expect(answers).toHaveLength(1);
  answers[0]?.(connected('first', me));
  await does();
  expect(callsTo('DELETE /v1/livecasts/first')).toHaveLength(1);
  answers[1]?.(connected('second', me));
  await does();
  expect([live().liveCast?.uniqueKey, live().requesting]).toEqual(['second', false]);
  expect(answers).toHaveLength(2);
});

it('lets her start anew while an earlier live that she never saw can’t be ended', async () => {
  const answers: ((reply: { body: unknown }) => void)[] = [];
  const { does, live } = enter({
    'POST /v2/livecasts': () => new Promise((resolve) => answers.push(resolve)),
    'DELETE /v1/livecasts/first': overloaded,
  });
  const start = startLiveRequested('A coffee', 1);
  await does(start);
  await does(resetLive(), start);
  answers[0]?.(connected('first', me));
  await does();
  answers[1]?.(connected('second', me));
  await does();
  expect(live().liveCast?.uniqueKey).toBe('second');
});

it('keeps what was said twice in one live out of the next one, which waits for none of it', async () => {
  const answers: ((reply: { body: unknown }) => void)[] = [];
  const { does, live, callsTo } = enter({
    'GET /v1/livecasts/first': connected('first'),
    'GET /v1/livecasts/second': connected('second'),
    'POST /v1/livecasts/first/comments': () => new Promise((resolve) => answers.push(resolve)),
    'POST /v1/livecasts/second/comments': () => new Promise(() => undefined),
  });
  const hello = (key: string) => postCommentRequested(key, { comment: 'Hello' }, () => undefined);
  await does(joinLiveRequested('first', () => undefined));
  await does(hello('first'), hello('first'));
  await does(
    resetLive(),
    joinLiveRequested('second', () => undefined),
  );
  await does(hello('second'));
  expect(callsTo('POST /v1/livecasts/second/comments')).toHaveLength(1);
  for (const place of [0, 1]) {
    answers[place]?.(refusal(7));
    await does();
  }
  expect([live().sending, live().unsent]).toEqual([[{ comment: 'Hello' }], undefined]);
  expect(said()).toEqual([]);
});

describe('the way in', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const join = (key: string) => joinLiveRequested(key, () => undefined);

  /** Each answer takes a second. */
  function door() {
    const order: string[] = [];
    const reply = (name: string, body: { body: unknown }) => async () => {
      order.push(name);
      await new Promise((resolve) => setTimeout(resolve, 1000));
      order.push(`${name}!`);
      return body;
    };
    const { store, live } = enter({
      'GET /v1/livecasts/hers': reply('join', connected('hers')),
      'DELETE /v1/livecasts/hers': reply('leave', ok()),
      'GET /v1/livecasts/another': connected('another'),
    });
    const does = async (ms: number, ...actions: UnknownAction[]) => {
      actions.forEach((action) => store.dispatch(action));
      await jest.advanceTimersByTimeAsync(ms);
    };
    return { order, live, does };
  }
  const leave = [resetLive(), leaveLiveRequested('hers'), resetLive()];

  it('is asked for once, taken back once it is known, and the same live entered anew only then', async () => {
    const { order, live, does } = door();
    await does(500, join('hers'), join('hers'), ...leave, join('hers'));
    expect(order).toEqual(['join']);
    await does(5000);
    expect(order).toEqual(['join', 'join!', 'leave', 'leave!', 'join', 'join!']);
    expect(live().liveCast?.uniqueKey).toBe('hers');
  });

  it('into a live that he has left leads into no other one', async () => {
    const { live, does } = door();
    await does(500, join('hers'), ...leave, join('hers'), ...leave, join('another'));
    expect(live().liveCast?.uniqueKey).toBe('another');
    await does(10_000);
    expect(live().liveCast?.uniqueKey).toBe('another');
  });

  it('holds nobody up for long who has left before it came', async () => {
    const replies: Replies = { 'GET /v1/livecasts/hers': new Promise(() => undefined) };
    const { store, callsTo } = enter(replies);
    [join('hers'), ...leave].forEach((action) => store.dispatch(action));
    await jest.advanceTimersByTimeAsync(4000);
    expect(callsTo('DELETE /v1/livecasts/hers')).toHaveLength(1);
  });

  it('is asked for anew when her new wish overtakes the answer', async () => {
    const { order, does } = door();
    await does(500, join('hers'));
    await does(400, updateBegSucceeded({ id: 2, content: 'A coffee', liveCastGiftId: 1 }));
    expect(order).toEqual(['join', 'join']);
  });

  it('is looked for again and again by whoever was inside, until the service says no', async () => {
    const replies: Replies = { 'GET /v1/livecasts/hers': connected('hers') };
    const { store, live, callsTo } = enter(replies);
    const does = async (action: UnknownAction) => {
      store.dispatch(action);
      await jest.advanceTimersByTimeAsync(7000);
    };
    await does(join('hers'));
    delete replies['GET /v1/livecasts/hers'];
    await does(join('hers'));
    expect(callsTo('GET /v1/livecasts/hers').length).toBeGreaterThan(2);
    expect([live().terminated, said()]).toEqual([false, []]);

    // An overloaded service is asked less and less, one that can be reached again at once.
    await jest.advanceTimersByTimeAsync(60_000);
    const before = callsTo('GET /v1/livecasts/hers').length;
    await jest.advanceTimersByTimeAsync(60_000);
    expect(callsTo('GET /v1/livecasts/hers').length - before).toBeLessThanOrEqual(4);
    replies['GET /v1/livecasts/hers'] = refusal(5);
    store.dispatch(networkOnline());
    await jest.advanceTimersByTimeAsync(0);
    expect([live().terminated, said()]).toEqual([true, []]);
  });
});

it('leads out of a room that can’t be entered, also without an answer', async () => {
  const leave = jest.fn();
  const { does, live } = enter({});
  await does(joinLiveRequested('hers', leave));
  jest.mocked(showAlert).mock.lastCall?.[2]?.[0]?.onPress?.();
  expect(leave).toHaveBeenCalledTimes(1);
  expect(live().requesting).toBe(false);
});

it('learns after a cut what it has missed, or that the live is over, and takes no answer for no news', async () => {
  let answer: (reply: { body: unknown }) => void = () => undefined;
  const replies: Replies = {};
  const { does, live } = enter(replies);
  await does(fetchCommentsRequested('hers'));
  expect(live().terminated).toBe(false);
  replies[readRoute] = () => new Promise((resolve) => (answer = resolve));
  const arrived = { id: 9, commentType: 'comment', comment: 'Hi', profile: { userId: 2, name: 'Ren' } };
  await does(addCommentRequest({ ...arrived, id: 3 }, false), fetchCommentsRequested('hers'));
  await does(addCommentRequest(arrived, false));
  answer(ok({ livecast_comments: [comment(8, 2, 'Missed')] }));
  await does();
  expect(live().comments.map(({ id }) => id)).toEqual([9, 8]);
  replies[readRoute] = refusal(5);
  await does(fetchCommentsRequested('hers'));
  expect([live().terminated, said()]).toEqual([true, []]);
});

it('brings the gifts by itself once the service answers again, and says meanwhile that they are missing', async () => {
  const replies: Replies = {};
  const { does, live } = enter(replies);
  jest.useFakeTimers();
  void does(fetchGiftsRequested());
  await jest.advanceTimersByTimeAsync(1000);
  expect(live().giftsFailed).toBe(true);
  const rose = { id: 3, name: 'Rose', image: { image: { url: 'rose' } }, point: 100, effect: null };
  replies['GET /v1/livecasts/gifts'] = ok({ gifts: [rose] });
  await jest.advanceTimersByTimeAsync(4000);
  expect(live()).toMatchObject({ giftsFailed: false, gifts: [{ id: 3 }] });
  jest.useRealTimers();
});

it('keeps the reason of an end that is told twice', async () => {
  const { does, live } = enter({});
  await does(terminateLive('Rules'), terminateLive());
  expect(live().forceTerminatedWarnMessage).toBe('Rules');
});

it('tells only a caster that her leave failed, and not when her live is over already', async () => {
  const replies: Replies = { 'DELETE /v1/livecasts/mine': refusal(5) };
  const { does } = enter(replies);
  await does(leaveLiveRequested('mine', true));
  replies['DELETE /v1/livecasts/mine'] = refusal(99, 'Busy');
  await does(leaveLiveRequested('mine'));
  expect(said()).toEqual([]);
  await does(leaveLiveRequested('mine', true));
  expect(said()).toEqual(['Busy']);
});

it('says whom a block was about, and tells when it or a new wish failed', async () => {
  const replies: Replies = { 'POST /v1/livecasts/mine/blocks': ok() };
  const { does, store } = enter(replies);
  await does(blockLiveRequested('mine', 2, 'offensive_comments'));
  expect(store.getState().block.completion).toEqual({ targetUserId: 2, operator: 'Block' });
  replies['POST /v1/livecasts/mine/blocks'] = refusal(99, 'Busy');
  await does(blockLiveRequested('mine', 3, 'offensive_comments'));
  replies['PATCH /v1/livecasts/mine/begs'] = refusal(10, 'Rude');
  await does(updateBegRequested('mine', 'A rose'));
  expect(said()).toEqual(['Busy', 'Rude']);
});

it('tells a block whose answer was lost as done once the room has heard of it, and else as unsure', async () => {
  let lose = (_: { status: number; body: unknown }) => {};
  const { does, store } = enter({
    'POST /v1/livecasts/mine/blocks': () => new Promise((resolve) => (lose = resolve)),
  });
  jest.useFakeTimers();
  const block = async (id: number, ...news: UnknownAction[]) => {
    void does(blockLiveRequested('mine', id, 'offensive_comments'));
    await jest.advanceTimersByTimeAsync(100);
    lose({ status: 504, body: '' });
    await jest.advanceTimersByTimeAsync(100);
    void does(...news);
    await jest.advanceTimersByTimeAsync(5000);
  };
  await block(2, removeBlockedUserComment(2));
  expect([store.getState().block.completion?.targetUserId, said()]).toEqual([2, []]);
  await block(3, removeBlockedUserComment(2));
  expect(store.getState().block.completion?.targetUserId).toBe(2);
  expect(said()).toEqual([t('unsure.Message', { where: t('unsure.where.Comments') })]);
  jest.useRealTimers();
});

it('sends her new wishes one after the other, so that the last one stands', async () => {
  const wish = 'PATCH /v1/livecasts/mine/begs';
  let answer = (_: { body: unknown }) => {};
  const { does, callsTo } = enter({ [wish]: () => new Promise((resolve) => (answer = resolve)) });
  await does(updateBegRequested('mine', undefined, 1), updateBegRequested('mine', undefined, 2));
  expect(callsTo(wish)).toHaveLength(1);
  answer(refusal(99));
  await does();
  expect(callsTo(wish).map(({ query }) => query)).toMatchObject([{ beg_gift_id: '1' }, { beg_gift_id: '2' }]);
});
