import type { UnknownAction } from 'redux';

import { fetchMyProfileSuccess } from '@/features/mainUserProfile/actions';
import type { MyProfile } from '@/features/mainUserProfile/records';
import { loginSucceeded } from '@/features/login/actions';
import type { PersonalInfo } from '@/features/login/records';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { casterSent } from '@/testing/liveCast';

import {
  addCommentRequest,
  blockLiveRequested,
  fetchCommentsRequested,
  fetchGiftsRequested,
  joinLiveRequested,
  leaveLiveRequested,
  postCommentRequested,
  resetLive,
  startLiveRequested,
  terminateLive,
  updateBegRequested,
} from './actions';
import { LiveSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const cast = (key: string, userId = 1) => ({
  id: 5,
  unique_key: key,
  start_at: '',
  end_at: '',
  beg: { id: 1, content: 'A rose', livecast_gift_id: 3 },
  profile: casterSent(userId),
});
const ok = (fields: object = {}) => ({ body: { result: true, message: '', ...fields } });
const refusal = (error_code: number, message = 'No') => ({ body: { result: false, message, error_code } });
const connected = (key: string, userId?: number) =>
  ok({ livecast: cast(key, userId), livecast_connection: { id: 1, role: '', token: 'T', app_id: 'A' } });
const comment = (id: number, userId: number, text: string | null, gift: number | null = null) => ({
  id,
  comment_type: gift ? 'gift' : 'comment',
  comment: text,
  livecast_gift_id: gift,
  profile: casterSent(userId),
});

const me = 7;
const postRoute = 'POST /v1/livecasts/hers/comments';
const readRoute = 'GET /v1/livecasts/hers/comments';

function enter(replies: Replies) {
  const service = testStore([LiveSaga], replies);
  const { store } = service;
  store.dispatch(loginSucceeded('T', { id: me } as PersonalInfo));
  store.dispatch(fetchMyProfileSuccess({ userId: me, coin: 300 } as MyProfile));
  store.dispatch(resetLive());
  const live = () => store.getState().live;
  const does = async (...actions: UnknownAction[]) => {
    actions.forEach((action) => store.dispatch(action));
    await service.settle();
  };
  return { ...service, live, does };
}
const said = () => jest.mocked(showAlert).mock.calls.map(([title, message]) => title || message);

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
    replies['GET /v1/livecasts/hers'] = refusal(5);
    await jest.advanceTimersByTimeAsync(7000);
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

it('brings the comments that he is told to look at as soon as the service answers again', async () => {
  const replies: Replies = { 'GET /v1/livecasts/hers': connected('hers') };
  const { does, live, callsTo } = enter(replies);
  await does(joinLiveRequested('hers', () => undefined));
  jest.useFakeTimers();
  const passTime = (ms: number) => jest.advanceTimersByTimeAsync(ms);
  void does(postCommentRequested('hers', { liveCastGiftId: 3 }));
  await passTime(1000);
  expect(said()).toEqual([expect.stringContaining('the comments')]);
  replies[readRoute] = ok({ livecast_comments: [comment(40, me, '@@gift@@', 3)] });
  await passTime(4000);
  expect(live().comments.map(({ id }) => id)).toEqual([40]);
  expect(callsTo(postRoute)).toHaveLength(1);
  jest.useRealTimers();
});

describe('a post', () => {
  it('shows at the top, and brings the new balance', async () => {
    const posted = ok({
      livecast_comment: comment(9, me, '@@gift@@', 3),
      coin: 200,
      send_beg_gift: true,
    });
    const { does, live, store, calls } = enter({ [postRoute]: posted });
    const other = { id: 8, commentType: 'comment', comment: 'Hi', profile: { userId: 2, name: 'Ren' } };
    await does(addCommentRequest(other, false), postCommentRequested('hers', { liveCastGiftId: 3 }));
    expect(calls.find(({ route }) => route === postRoute)?.body).toEqual({ comment_type: 1, gift_id: 3 });
    expect(live().comments.map(({ id }) => id)).toEqual([9, 8]);
    expect([live().fulfilments, store.getState().mainUserProfile.myProfile?.coin]).toEqual([1, 200]);
  });

  it.each([
    [
      'arrived, since a new one is there',
      [comment(9, me, null, 3), comment(4, me, null, 3)],
      1,
      0,
      undefined,
    ],
    ['didn’t, since all are older', [comment(4, me, null, 3)], 0, 1, undefined],
    ['didn’t, since there is none', [comment(9, 2, null, 3)], 0, 1, undefined],
    ['arrived, though the phone’s own second call was refused', [comment(9, me, null, 3)], 1, 0, refusal(8)],
    ['didn’t, since it was refused', [], 0, 1, refusal(7)],
  ])('whose answer was lost %s', async (_, livecast_comments, fulfilments, alerts, second) => {
    const { does, live, callsTo } = enter({
      // What the phone hears to a call that it has repeated by itself.
      ...(second && { [postRoute]: second }),
      [readRoute]: ok({ livecast_comments }),
      'GET /v1/livecasts/hers': connected('hers'),
    });
    await does(joinLiveRequested('hers', () => undefined));
    const known = { id: 5, commentType: 'comment', comment: 'Hi', profile: { userId: 2, name: 'Ren' } };
    await does(addCommentRequest(known, false), postCommentRequested('hers', { liveCastGiftId: 3 }));
    expect([live().fulfilments, said().length]).toEqual([fulfilments, alerts]);
    expect(callsTo(postRoute)).toHaveLength(1);
  });

  const rose = { id: 40, commentType: 'gift', comment: '@@gift@@', liveCastGiftId: 3 };
  const own = addCommentRequest({ ...rose, profile: { userId: me, name: 'Me' } }, true, true);

  it.each(['the room', 'its reply'])('counts once, also when %s tells of it first', async (first) => {
    let answer: (reply: { body: unknown }) => void = () => undefined;
    const { does, live } = enter({ [postRoute]: () => new Promise((resolve) => (answer = resolve)) });
    const reply = ok({ livecast_comment: comment(40, me, '@@gift@@', 3), coin: 200, send_beg_gift: true });
    await does(postCommentRequested('hers', { liveCastGiftId: 3 }));
    if (first === 'its reply') answer(reply);
    await does();
    await does(own);
    const seen = () => [live().comments.length, live().sending.length, live().fulfilments];
    expect(seen()).toEqual([1, 0, 1]);
    answer(reply);
    await does();
    expect(seen()).toEqual([1, 0, 1]);
  });

  it.each([
    ['arrived, since the room has told of it', true, []],
    ['may have arrived', false, [expect.stringContaining('the comments')]],
  ])('of a busy live whose answer was lost %s', async (_, isTold, alerts) => {
    const others = Array.from({ length: 30 }, (__, place) => comment(80 - place, 2, 'Hi'));
    let answer: (reply: { status: number; body: unknown }) => void = () => undefined;
    const { does, live } = enter({
      [postRoute]: () => new Promise((resolve) => (answer = resolve)),
      [readRoute]: ok({ livecast_comments: others }),
    });
    const known = { id: 5, commentType: 'comment', comment: 'Hi', profile: { userId: 2, name: 'Ren' } };
    await does(addCommentRequest(known, false), postCommentRequested('hers', { liveCastGiftId: 3 }));
    if (isTold) await does(own);
    answer({ status: 502, body: '' });
    await does();
    expect(said()).toEqual(alerts);
    expect([live().fulfilments, live().unsent !== undefined]).toEqual(isTold ? [1, false] : [0, true]);
  });

  it('says that nobody knows where an equal one may be of an earlier visit, and shows what there is', async () => {
    const { does, live } = enter({
      [readRoute]: ok({ livecast_comments: [comment(4, me, 'Hi')] }),
      'GET /v1/livecasts/hers': connected('hers'),
    });
    await does(joinLiveRequested('hers', () => undefined));
    await does(postCommentRequested('hers', { comment: 'Hi' }));
    expect(said()).toEqual([expect.stringContaining('the comments')]);
    expect(live().comments.map(({ id }) => id)).toEqual([4]);
  });

  it.each([
    ['lacks coins', refusal(8), false],
    ['has rude words', refusal(10), true],
    ['is refused', refusal(7, 'Not here'), true],
  ])('that %s gives its text back and one message', async (_, reply, isAlert) => {
    const { does, live } = enter({ [postRoute]: reply });
    const offerCoins = jest.fn();
    await does(postCommentRequested('hers', { comment: 'Hi' }, offerCoins));
    expect(live().unsent).toEqual({ comment: 'Hi' });
    expect([said().length, offerCoins.mock.calls.length]).toEqual(isAlert ? [1, 0] : [0, 1]);
  });

  it('of an earlier visit changes and says nothing', async () => {
    const { does, live } = enter({ [postRoute]: refusal(7) });
    await does(postCommentRequested('hers', { comment: 'Hi' }), resetLive());
    expect([live().unsent, said()]).toEqual([undefined, []]);
  });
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
