import { Gender } from '@/api/gender';
import { changeStatusRequested, PasscodeStatus } from '@/features/numberScreen/actions';
import { showAlert } from '@/platform/alert/alert';
import { dispatch } from '@/store/instance';
import type { Replies } from '@/store/testStore';
import { callReplies, engine, openCalls, passSeconds as pass, payReply } from '@/testing/callService';
import { refused } from '@/testing/fakeEngine';
import { resetStore } from '@/workflow/resetStore';

import {
  answerRequest,
  baseInfoRequest,
  callConfirm,
  callRequest,
  coinWarningAnswered,
  endOfCallSet,
} from './actions';
import { hangUp } from './hangUp';
import { CallsSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/realTimeEngine/realTimeEngine', () => jest.requireActual('@/testing/fakeEngine'));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
const mockStaysAwake = { now: false };
jest.mock('@/platform/keepAwake/keepAwake', () => ({
  keepAwake: () => {
    mockStaysAwake.now = true;
    return () => void (mockStaysAwake.now = false);
  },
}));

const mockRunsOn = { now: false };
jest.mock('@/platform/keepRunning/keepRunning', () => ({
  keepRunning: () => {
    mockRunsOn.now = true;
    return () => void (mockRunsOn.now = false);
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
  refused.clear();
});

const open = (gender?: Gender, replies?: Replies) => openCalls(CallsSaga, gender, replies);
const told = () => jest.mocked(showAlert).mock.calls.map(([title, message]) => [title, message]);

const lastWord = (room: string, callTime: number) =>
  endOfCallSet({ room, type: 'end_of_call', callTime, totalCallerChargeCoin: 100 });

describe('paying for a call', () => {
  it('costs each interval once, also across the lock and when the phone’s clock is set anew', async () => {
    const { talk, payments, dispatch } = await open();
    await talk();
    await pass(9.5);
    expect(payments()).toBe(0);
    await pass(0.5);
    expect(payments()).toBe(1);
    dispatch(changeStatusRequested(PasscodeStatus.Locked));
    jest.setSystemTime(Date.now() + 3_600_000);
    await pass(30);
    dispatch(changeStatusRequested(PasscodeStatus.Unlocked));
    await pass(29.5);
    expect(payments()).toBe(1);
    await pass(0.5);
    expect(payments()).toBe(2);
    hangUp();
    await pass(300);
    expect(payments()).toBe(2);
  });

  it('catches up one by one after a stall', async () => {
    const { talk, payments } = await open();
    await talk();
    const now = performance.now();
    jest.spyOn(performance, 'now').mockReturnValue(now + 140_000);
    for (const count of [1, 2, 3, 3]) {
      await pass(0.5);
      expect(payments()).toBe(count);
    }
    jest.mocked(performance.now).mockRestore();
  });

  it('goes on by the engine’s own beat while a locked phone has stopped the timers', async () => {
    const { talk, payments } = await open();
    await talk();
    const now = performance.now();
    for (const seconds of [9, 11, 69, 71]) {
      jest.spyOn(performance, 'now').mockReturnValue(now + seconds * 1000);
      engine().says('RtcStats');
      await Promise.resolve();
    }
    jest.mocked(performance.now).mockRestore();
    expect(payments()).toBe(2);
  });

  it('costs women nothing, nor anybody whose call nobody joined', async () => {
    const woman = await open(Gender.Woman);
    await woman.talk();
    await pass(100);
    expect(woman.payments()).toBe(0);
    hangUp();

    const man = await open();
    man.dispatch(callRequest('voice', 12));
    await pass(100);
    expect(man.payments()).toBe(0);
  });

  it('goes on when the prices are asked for again in vain', async () => {
    let isDown = false;
    const { talk, payments, dispatch } = await open(Gender.Man, {
      'GET /v2/calls/base_info': () =>
        isDown ? { status: 503, body: {} } : callReplies['GET /v2/calls/base_info'](),
    });
    await talk();
    isDown = true;
    dispatch(baseInfoRequest());
    await pass(10);
    expect(payments()).toBe(1);
  });

  const refusal = (error_code: number) => ({
    status: 400,
    body: { result: false, message: 'No', error_code },
  });

  it.each([
    ['lacks coins', refusal(8), 'coins'],
    ['is refused, and nobody says that the call was over', refusal(3), 'connection was lost'],
    ['may have been made, its answer being lost', { status: 504, body: '' }, 'connection was lost'],
  ])('ends the call when a payment %s, and tells it once', async (_, answer, reason) => {
    const { talk, calls } = await open(Gender.Man, { 'POST /v2/calls/placed/pay': answer });
    await talk();
    await pass(10);
    expect(calls().calls).toBeUndefined();
    expect(engine().isDestroyed).toBe(true);
    await pass(2);
    expect(told()).toEqual([['', expect.stringContaining(reason)]]);
  });

  it('blames nothing when a payment meets the end of its call', async () => {
    const { talk, dispatch } = await open(Gender.Man, { 'POST /v2/calls/placed/pay': refusal(3) });
    await talk();
    await pass(10);
    dispatch(lastWord('placed', 10));
    await pass(20);
    expect(told()).toEqual([['The call has ended', expect.stringContaining('00:10')]]);
  });

  it('takes no notice of a refusal that comes after the end', async () => {
    let refuse = (_: { status: number; body: unknown }) => {};
    const { talk, calls, dispatch } = await open(Gender.Man, {
      'POST /v2/calls/placed/pay': new Promise((resolve) => (refuse = resolve)),
    });
    await talk();
    await pass(10);
    hangUp();
    dispatch(answerRequest('ringing'));
    await pass(0);
    refuse(refusal(3));
    await pass(1);
    expect(told()).toEqual([]);
    expect(calls().calls?.callObject.uniqueKey).toBe('ringing');
  });

  it('warns once of the last coins, and again after new ones have run low', async () => {
    const low = [true, true, false, true];
    const { talk, dispatch, calls } = await open(Gender.Man, {
      'POST /v2/calls/placed/pay': () => payReply(low.shift()),
    });
    await talk();
    for (const warning of ['asked', 'answered', undefined, 'asked']) {
      await pass(60);
      expect(calls().coinWarning).toBe(warning);
      if (warning) dispatch(coinWarningAnswered());
    }
  });
});

describe('the end of a call', () => {
  it.each([
    ['the member hangs up', hangUp, undefined],
    ['the other one leaves', () => engine().says('UserOffline', 12), undefined],
    ['the line breaks', () => engine().says('Error', 1), 'connection was lost'],
  ])('comes when %s: camera and microphone are off', async (_, end, alert) => {
    const { talk, calls } = await open();
    await talk('video');
    expect([mockStaysAwake.now, mockRunsOn.now]).toEqual([true, true]);
    end();
    await pass(0);
    expect(calls().calls).toBeUndefined();
    expect(engine().asked.slice(-2)).toEqual([['leaveChannel'], ['destroy']]);
    expect([mockStaysAwake.now, mockRunsOn.now]).toEqual([false, false]);
    await pass(2);
    expect(told()).toEqual(alert ? [['', expect.stringContaining(alert)]] : []);
  });

  it('comes with the login', async () => {
    const { talk, dispatch } = await open();
    await talk();
    dispatch(resetStore());
    expect(engine().isDestroyed).toBe(true);
  });

  it.each([
    ['he hangs up', hangUp, 1],
    ['another call takes its place', () => dispatch(answerRequest('ringing')), 1],
    ['he hangs up in the channel', () => (engine().says('JoinChannelSuccess'), hangUp()), 0],
    ['the service has ended it', () => dispatch(lastWord('placed', 0)), 0],
  ])('is told the service before the channel is joined, or it would ring on: %s', async (_, end, times) => {
    const { callsTo } = await open();
    dispatch(callRequest('voice', 12));
    await pass(0);
    end();
    await pass(0);
    expect(callsTo('POST /v2/calls/placed/end')).toHaveLength(times);
  });

  it('comes at once when the channel can’t be joined, and is told', async () => {
    refused.add('joinChannel');
    const reports = jest.spyOn(console, 'warn').mockImplementation(() => {});
    const { dispatch, calls } = await open();
    dispatch(callRequest('video', 12));
    await pass(0);
    expect(calls().calls).toBeUndefined();
    expect(engine().isDestroyed).toBe(true);
    // The service only knows that the two never met.
    dispatch(lastWord('placed', 0));
    await pass(0);
    expect(told()).toEqual([['', expect.stringContaining('connect')]]);
    reports.mockRestore();
  });

  it.each([
    ['before', Gender.Man, 65, [['The call has ended', expect.stringContaining('01:05')]]],
    ['after', Gender.Man, 65, [['The call has ended', expect.stringContaining('Ren')]]],
    ['after', Gender.Woman, 65, []],
    ['before', Gender.Woman, 0, [[expect.stringContaining('Ren'), undefined]]],
  ] as const)(
    'is told once when the service speaks %s it: %s, %d seconds',
    async (when, gender, time, alerts) => {
      const { talk, dispatch, calls } = await open(gender);
      await talk();
      if (when === 'after') hangUp();
      dispatch(lastWord('placed', time));
      dispatch(lastWord('placed', time));
      await pass(0);
      expect(engine().isDestroyed).toBe(true);
      expect(calls().rememberedCall).toBeUndefined();
      expect(told()).toEqual(alerts);
    },
  );

  it.each([
    [
      'the line has broken',
      Gender.Man,
      65,
      [[expect.stringContaining('lost'), expect.stringContaining('01:05')]],
    ],
    ['the line has broken', Gender.Woman, 65, [['', expect.stringContaining('lost')]]],
    [
      'it was rejected, which closes the channel',
      Gender.Man,
      0,
      [[expect.stringContaining('Ren'), undefined]],
    ],
  ] as const)('is told in one alert when %s', async (_, gender, time, alerts) => {
    const { dispatch, talk } = await open(gender);
    if (time > 0) await talk();
    else dispatch(callRequest('voice', 12));
    await pass(1);
    engine().says('Error', 112);
    await pass(0.5);
    dispatch(lastWord('placed', time));
    await pass(20);
    expect(told()).toEqual(alerts);
  });

  it('says nothing to whoever gave up calling, unless nobody answers the next call', async () => {
    const { dispatch } = await open();
    dispatch(callRequest('voice', 12));
    await pass(1);
    hangUp();
    dispatch(lastWord('placed', 0));
    await pass(1);
    expect(told()).toEqual([]);

    dispatch(callRequest('voice', 12));
    await pass(1);
    hangUp();
    dispatch(callRequest('voice', 12));
    await pass(1);
    dispatch(lastWord('placed', 0));
    await pass(1);
    expect(told()).toHaveLength(1);
  });

  it('is told behind the lock as soon as that opens', async () => {
    const { talk, dispatch, calls } = await open();
    await talk();
    dispatch(changeStatusRequested(PasscodeStatus.Locked));
    dispatch(lastWord('placed', 65));
    await pass(1);
    expect(calls().calls).toBeUndefined();
    expect(told()).toEqual([]);
    dispatch(changeStatusRequested(PasscodeStatus.Unlocked));
    expect(told()).toHaveLength(1);
  });

  it('waits ten seconds for the service’s word, and asks for the balance without it', async () => {
    const { talk, calls, actionTypes } = await open();
    await talk();
    hangUp();
    await pass(9);
    expect(calls().rememberedCall).toBeDefined();
    await pass(1);
    expect(calls().rememberedCall).toBeUndefined();
    expect(actionTypes().at(-1)).toBe('FetchMyProfileRequested');
  });

  it('never puts the last word on one call down to the next', async () => {
    const { talk, dispatch, calls } = await open();
    await talk();
    hangUp();
    dispatch(answerRequest('ringing'));
    await pass(0);
    dispatch(lastWord('placed', 65));
    await pass(0);
    expect(told()).toEqual([]);
    expect(calls().calls?.callObject.uniqueKey).toBe('ringing');
    dispatch(lastWord('ringing', 0));
    expect(told()).toHaveLength(1);
  });

  it('leaves alone what the member has begun since', async () => {
    const { talk, dispatch, calls } = await open();
    await talk();
    hangUp();
    dispatch(callConfirm('video', 12));
    dispatch(lastWord('placed', 65));
    expect(calls().isCallConfirmVisible).toBe(true);
  });
});
