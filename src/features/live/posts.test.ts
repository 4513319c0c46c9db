import type { Replies } from '@/store/testStore';
import {
  comment,
  connected,
  enter,
  me,
  ok,
  postRoute,
  readRoute,
  refusal,
  said,
} from '@/testing/liveService';

import { addCommentRequest, joinLiveRequested, postCommentRequested, resetLive } from './actions';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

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
