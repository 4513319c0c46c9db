import { fork } from 'typed-redux-saga';

import { Gender } from '@/api/gender';
import { LiveSaga } from '@/features/live/saga';
import { fetchProfileSucceeded, updateProfile } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { showAlert } from '@/platform/alert/alert';
import { closeRoute } from '@/routes/navigateTo';
import { testStore, type Replies } from '@/store/testStore';
import { openCalls, passSeconds as pass, ringing, signIn } from '@/testing/callService';
import { engines } from '@/testing/fakeEngine';
import { conversation, talkService } from '@/testing/talk';

import {
  answerRequest,
  baseInfoRequest,
  callableUserChosen,
  callCancel,
  callConfirm,
  callRequest,
  endOfCallRequest,
  fetchCallableUsersRequest,
  incomingCallSet,
  refreshCallableUsersRequest,
} from './actions';
import { CallsSaga } from './saga';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/realTimeEngine/realTimeEngine', () => jest.requireActual('@/testing/fakeEngine'));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
jest.mock('@/routes/navigateTo', () => ({ closeRoute: jest.fn() }));
jest.mock('@/platform/keepAwake/keepAwake', () => ({ keepAwake: () => () => undefined }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const open = (gender?: Gender, replies?: Replies) => openCalls(CallsSaga, gender, replies);
const told = () => jest.mocked(showAlert).mock.calls.map(([title, message]) => [title, message]);

describe('what goes on side by side', () => {
  it('places a call once, however often it is pressed, although prices are asked for meanwhile', async () => {
    const { dispatch, calls, callsTo } = await open();
    dispatch(callRequest('voice', 12));
    dispatch(callRequest('voice', 12));
    dispatch(baseInfoRequest());
    await pass(0);
    expect(callsTo('POST /v2/calls')).toHaveLength(1);
    expect(calls()).toMatchObject({
      isCallRequesting: false,
      calls: { callObject: { uniqueKey: 'placed' } },
    });
    expect(engines.filter(({ isDestroyed }) => !isDestroyed)).toHaveLength(1);
  });

  it('takes the newer of two calls that begin at once', async () => {
    const { dispatch, calls } = await open();
    dispatch(callRequest('voice', 12));
    dispatch(answerRequest('ringing'));
    await pass(1);
    expect(calls().calls?.callObject.uniqueKey).toBe('ringing');
    expect(engines.filter(({ isDestroyed }) => !isDestroyed)).toHaveLength(1);
  });

  it('of two callers, silences only the one who gives up or is rejected', async () => {
    const { dispatch, calls } = await open(Gender.Man, {
      'POST /v2/calls/first/end': { body: { result: true } },
    });
    const rings = () => calls().incomingCall?.enabled && calls().incomingCall?.uniqueKey;
    dispatch(incomingCallSet(ringing('first')));
    dispatch(incomingCallSet(ringing('ringing')));
    dispatch(incomingCallSet(ringing('first', false)));
    dispatch(endOfCallRequest('first'));
    await pass(0);
    expect(rings()).toBe('ringing');
    dispatch(answerRequest('ringing'));
    await pass(0);
    dispatch(incomingCallSet(ringing('ringing', false)));
    expect(calls().calls?.callObject.uniqueKey).toBe('ringing');
    expect(rings()).toBe(false);
  });

  it('rings for a minute at most, counted for each call', async () => {
    const { dispatch, calls } = await open();
    dispatch(incomingCallSet(ringing('first')));
    await pass(40);
    dispatch(incomingCallSet(ringing('second')));
    await pass(59);
    expect(calls().incomingCall?.enabled).toBe(true);
    await pass(1);
    expect(calls().incomingCall?.enabled).toBe(false);
  });

  it('ends a live for a call that she answers, but not for one that was over by then', async () => {
    const bothWorkflows = function* () {
      yield* fork(CallsSaga);
      yield* fork(LiveSaga);
    };
    const { dispatch, callsTo } = await openCalls(bothWorkflows, Gender.Woman, {
      'POST /v1/calls/over/answer': { status: 400, body: { result: false, message: 'Over', error_code: 3 } },
    });
    dispatch(answerRequest('over'));
    await pass(0);
    expect(callsTo('POST /v1/calls/over/answer')).toHaveLength(1);
    expect(closeRoute).not.toHaveBeenCalled();
    dispatch(answerRequest('ringing'));
    await pass(0);
    expect(closeRoute).toHaveBeenCalledWith('Live');
  });

  it('asks nothing over a call that has begun since the press', async () => {
    const { dispatch, calls, talk } = await open();
    await talk();
    dispatch(callConfirm('voice', 12));
    expect(calls().isCallConfirmVisible).toBe(false);
  });

  it('asks for the coins with the prices: the member may have bought some just now', async () => {
    const { dispatch, actionTypes } = await open();
    dispatch(callConfirm('voice', 12));
    await pass(0);
    expect(actionTypes()).toContain('FetchMyProfileRequested');
  });

  it('closes the question before a call when nobody can say what it costs', async () => {
    const test = testStore([CallsSaga]);
    signIn(test, Gender.Man);
    test.store.dispatch(callConfirm('voice', 12));
    await pass(0);
    expect(test.store.getState().calls.isCallConfirmVisible).toBe(false);
    expect(told()).toHaveLength(1);
  });
});

it('keeps the strip while it is asked for anew, and knows its end', async () => {
  const service = talkService({ '': [1, 2, 3, 4].map((id) => conversation(id)) });
  const { dispatch, calls, callsTo } = await open(Gender.Man, {
    'GET /v1/calls/callable_users': service.replies['GET /v5/users/matchs'],
  });
  const shown = () => calls().callableUsers.matches.map(({ match }) => match.id);
  dispatch(refreshCallableUsersRequest());
  await pass(0);
  dispatch(fetchCallableUsersRequest());
  await pass(0);
  expect(shown()).toEqual([1, 2, 3, 4]);
  expect(calls().callableUsers.isFinishedPaging).toBe(true);

  service.lists[''] = [conversation(9), conversation(1)];
  dispatch(refreshCallableUsersRequest());
  expect(shown()).toEqual([1, 2, 3, 4]);
  await pass(0);
  expect(shown()).toEqual([9, 1]);
  expect(callsTo('GET /v1/calls/callable_users').map(({ query }) => query.page)).toEqual(['1', '2', '1']);
});

it('asks about a call from the strip once it knows the member, and tells when it can’t', async () => {
  const { dispatch, calls, store } = await open();
  const [ren, aoi] = [conversation(12), conversation(13)];
  store.dispatch(fetchProfileSucceeded({ userId: 12, name: 'Ren' } as Profile));
  dispatch(callableUserChosen(ren));
  await pass(0);
  expect(calls().isCallConfirmVisibleForList).toBe(true);
  dispatch(callCancel());
  // Of her, only that she was liked is known.
  dispatch(updateProfile(13, { hasOutgoingLike: true }));
  dispatch(callableUserChosen(aoi));
  expect(calls().requestingUserProfile).toBe(true);
  await pass(0);
  expect(calls()).toMatchObject({ requestingUserProfile: false, isCallConfirmVisibleForList: false });
  expect(told()).toHaveLength(1);
});
