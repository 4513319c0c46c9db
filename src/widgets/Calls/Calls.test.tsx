import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text, TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { Gender } from '@/api/gender';
import { OneAtATime, useTurn } from '@/components/Overlay/OneAtATime';
import { SceneContainer } from '@/components/SceneContainer/SceneContainer';
import {
  baseInfoRequest,
  callConfirm,
  callConfirmForList,
  callRequest,
  incomingCallSet,
} from '@/features/calls/actions';
import { checkCallsPermissions } from '@/features/calls/checkCallsPermissions';
import { CallsSaga } from '@/features/calls/saga';
import { showPurchaseCoinAlert } from '@/features/chat/alerts';
import { fetchProfileSucceeded } from '@/features/profileDetail/actions';
import type { Profile } from '@/features/profileDetail/records';
import { onBackButton } from '@/platform/backButton/backButton';
import { showAlert } from '@/platform/alert/alert';
import { testStore, type Replies } from '@/store/testStore';
import { callReplies, callReply, payReply, prices, ringing, signIn } from '@/testing/callService';
import { engines } from '@/testing/fakeEngine';
import { conversation } from '@/testing/talk';

import { BelowCallBar } from './CallBar';
import { CallsModal } from './CallsModal';
import { IncomingCallNotification } from './IncomingCallNotification';
import { StartOfCallModal } from './StartOfCallModal';
import { StartOfCallModalForList } from './StartOfCallModalForList';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/backButton/backButton', () => ({ onBackButton: jest.fn(() => () => undefined) }));
jest.mock('@/platform/keepAwake/keepAwake', () => ({ keepAwake: () => () => undefined }));
jest.mock('@/platform/realTimeEngine/realTimeEngine', () => jest.requireActual('@/testing/fakeEngine'));
jest.mock('@/platform/settings/settings', () => ({
  settings: new Proxy({}, { get: () => 'https://quorel.example/api' }),
}));
const mockDrawn: { pictures: number; last?: string | null } = { pictures: 0 };
jest.mock('@/components/ProfileImage/Portrait', () => ({
  Portrait: ({ imageUrl }: { imageUrl: { uri?: string | null } }) => {
    mockDrawn.pictures += 1;
    mockDrawn.last = imageUrl.uri;
    return null;
  },
}));
jest.mock('@/features/chat/alerts', () => ({ showPurchaseCoinAlert: jest.fn() }));
jest.mock('@/features/calls/checkCallsPermissions', () => ({ checkCallsPermissions: jest.fn() }));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 24, bottom: 0 }),
}));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(checkCallsPermissions).mockResolvedValue(true);
});
afterEach(() => jest.useRealTimers());

const pass = (ms = 1500) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass();
};

async function open(view: ReactElement, gender: Gender, coin = 250, replies: Replies = {}) {
  const test = testStore([CallsSaga], {
    ...callReplies,
    'POST /v1/calls/ringing/answer': callReply('ringing', 'subscriber', 'video'),
    'POST /v2/calls/ringing/end': { body: { result: true, message: '' } },
    ...replies,
  });
  signIn(test, gender, coin);
  test.store.dispatch(baseInfoRequest());
  test.store.dispatch(fetchProfileSucceeded({ userId: 12, name: 'Ren', gender: 'male', age: 31 } as Profile));
  await render(<Provider store={test.store}>{view}</Provider>);
  await pass();
  const tell = async (action: Parameters<typeof test.store.dispatch>[0]) => {
    await act(async () => void test.store.dispatch(action));
    await pass();
  };
  return { ...test, tell, placed: () => test.callsTo('POST /v2/calls').map(({ body }) => body) };
}

describe('the question before a call', () => {
  it.each([
    [Gender.Man, 250, 1],
    [Gender.Man, 150, 0],
    [Gender.Woman, 0, 1],
  ])('from a chat: a %s with %d coins places %d video calls', async (gender, coin, calls) => {
    const { tell, placed, store } = await open(<StartOfCallModal />, gender, coin);
    await tell(callConfirm('video', 12));
    expect(screen.queryAllByText(String(coin))).toHaveLength(gender === Gender.Man ? 1 : 0);
    await press('Call');
    expect(placed()).toHaveLength(calls);
    expect(showPurchaseCoinAlert).toHaveBeenCalledTimes(1 - calls);
    expect(store.getState().calls.isCallConfirmVisible).toBe(false);
  });

  const match = { ...conversation(12, {}, { name: 'Ren' }), voice_call_allow: true };
  it.each([
    ['what she takes', 'Voice call', 250, 'placed'],
    ['what she doesn’t take', 'Video call, not available', 250, 'refused'],
    ['what he can’t pay, though she doesn’t take it', 'Video call, not available', 150, 'poor'],
  ])('from the Talk tab: he chooses %s', async (_, button, coin, end) => {
    const { tell, placed, store } = await open(<StartOfCallModalForList />, Gender.Man, coin);
    await tell(callConfirmForList(match));
    await press(button);
    expect(placed()).toHaveLength(end === 'placed' ? 1 : 0);
    expect(showAlert).toHaveBeenCalledTimes(end === 'refused' ? 1 : 0);
    expect(showPurchaseCoinAlert).toHaveBeenCalledTimes(end === 'poor' ? 1 : 0);
    expect(store.getState().calls.isCallConfirmVisibleForList).toBe(end === 'refused');
  });
});

describe('an incoming call', () => {
  const banner = <IncomingCallNotification />;

  it('comes down, tells a man its price, and goes up when the caller gives up', async () => {
    const { tell } = await open(banner, Gender.Man);
    expect(screen.queryByRole('alert')).toBeNull();
    await tell(incomingCallSet(ringing('ringing')));
    screen.getByText('Voice call from Ren');
    screen.getByText('100 coins every 60 seconds');
    await tell(incomingCallSet(ringing('ringing', false)));
    expect(screen.queryByText('Voice call from Ren')).toBeNull();
  });

  it.each([
    ['a man without coins', Gender.Man, 0, true, 'end'],
    ['a woman without coins', Gender.Woman, 0, true, 'answer'],
    ['a man with coins', Gender.Man, 1, true, 'answer'],
    ['a woman who shuts the microphone', Gender.Woman, 0, false, undefined],
  ] as const)('is answered by %s', async (_, gender, coin, isAllowed, sent) => {
    jest.mocked(checkCallsPermissions).mockResolvedValue(isAllowed);
    const { tell, calls } = await open(banner, gender, coin);
    await tell(incomingCallSet(ringing('ringing')));
    await press('Answer');
    expect(calls.map(({ route }) => route.split('/ringing/')[1]).filter(Boolean)).toEqual(sent ? [sent] : []);
    expect(screen.queryAllByText('Voice call from Ren')).toHaveLength(sent ? 0 : 1);
    expect(showPurchaseCoinAlert).toHaveBeenCalledTimes(sent === 'end' ? 1 : 0);
  });
});

const priced = (voice_call_coin: number) => ({
  body: { result: true, message: '', ...prices, caller_info: { ...prices.caller_info, voice_call_coin } },
});
const failed = { status: 500, body: {} };
const silence = new Promise<never>(() => {});
const asking = 'Checking the price…';

it.each([
  ['the new price, if it has changed', priced(100), priced(150), priced(150), /^150 coins/, /^150 coins/],
  ['the former price, if no word of it comes for long', priced(100), silence, silence, asking, /^100 coins/],
  ['a price, if there was none for a while', failed, failed, priced(150), asking, /^150 coins/],
  ['no price, for as long as there is none', failed, failed, failed, asking, asking],
])('a man answers %s', async (_, before, ringingNow, later, soon, atLast) => {
  let reply: typeof before | typeof silence = before;
  const replies = { 'GET /v2/calls/base_info': () => reply };
  const { tell } = await open(<IncomingCallNotification />, Gender.Man, 250, replies);
  const reads = (price: string | RegExp) => {
    screen.getByText(price);
    const isDisabled = screen.getByRole('button', { name: 'Answer' }).props.accessibilityState?.disabled;
    expect(Boolean(isDisabled)).toBe(price === asking);
    expect(screen.getByRole('button', { name: 'Decline' })).toBeEnabled();
  };
  reply = ringingNow;
  await tell(incomingCallSet(ringing('ringing')));
  reads(soon);
  reply = later;
  await pass(5000);
  reads(atLast);
});

it('shows a man the price on a line so slow that it has been asked for again meanwhile', async () => {
  const slow = Promise.withResolvers<ReturnType<typeof priced>>();
  const replies = [failed, slow.promise];
  const { tell } = await open(<IncomingCallNotification />, Gender.Man, 250, {
    'GET /v2/calls/base_info': () => replies.shift() ?? silence,
  });
  await tell(incomingCallSet(ringing('ringing')));
  await pass(5000);
  expect(replies).toHaveLength(0);
  slow.resolve(priced(150));
  await pass(0);
  screen.getByText(/^150 coins/);
});

it('tells who has answered on a slow line that it takes no second press', async () => {
  const silence = new Promise<never>(() => {});
  const replies = { 'POST /v1/calls/ringing/answer': silence };
  const { tell } = await open(<IncomingCallNotification />, Gender.Woman, 0, replies);
  await tell(incomingCallSet(ringing('ringing')));
  await press('Answer');
  expect(screen.getByRole('button', { name: 'Connecting…' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Decline' })).toBeDisabled();
});

it('shows whoever answers a video call how to end it before the other one can be seen', async () => {
  const { tell, store } = await open(
    <>
      <CallsModal />
      <IncomingCallNotification />
    </>,
    Gender.Woman,
  );
  await tell(incomingCallSet({ ...ringing('ringing'), callType: 'video' }));
  await press('Answer');
  const { profile } = ringing('another');
  await tell(
    incomingCallSet({ ...ringing('another'), profile: { ...profile, userId: 13, profileImage: 'hers' } }),
  );
  screen.getByText('Ren');
  expect(mockDrawn.last).not.toBe('hers');
  screen.getByText('Video call');
  const [goBack] = jest.mocked(onBackButton).mock.lastCall!;
  expect(goBack()).toBe(true);
  await act(async () => engines.at(-1)?.says('UserJoined', 12));
  await pass(3000);
  screen.getByText('00:03');
  screen.getByText('Connecting…');
  await fireEvent(screen.getByTestId('remoteVideo 12'), 'layout');
  expect(screen.queryByText('Connecting…')).toBeNull();
  await press('End call');
  expect(store.getState().calls.calls).toBeUndefined();
  expect(screen.queryByTestId('remoteVideo 12')).toBeNull();
});

it('keeps away what comes unasked from the moment in which the call is placed', async () => {
  const Celebration = () => useTurn(true) && <Text>Somebody likes you</Text>;
  const views = (
    <>
      <CallsModal />
      <OneAtATime>
        <Celebration />
      </OneAtATime>
    </>
  );
  const { tell } = await open(views, Gender.Woman, 0, { 'POST /v2/calls': new Promise(() => {}) });
  screen.getByText('Somebody likes you');
  await tell(callRequest('voice', 12));
  expect(screen.queryByText('Somebody likes you')).toBeNull();
});

it('warns of the last coins for as long as the call goes on', async () => {
  const { tell } = await open(<CallsModal />, Gender.Man, 250, {
    'POST /v2/calls/placed/pay': payReply(true),
  });
  await tell(callRequest('voice', 12));
  await act(async () => engines.at(-1)?.says('UserJoined', 12));
  await pass(12_000);
  screen.getByRole('button', { name: 'Get coins' });
  await act(async () => engines.at(-1)?.says('UserOffline', 12));
  await pass(1000);
  expect(screen.queryByText('Get coins')).toBeNull();
  expect(showAlert).not.toHaveBeenCalled();
});

it('draws the clock anew, and nothing around it', async () => {
  const { tell } = await open(<CallsModal />, Gender.Woman);
  await tell(callRequest('voice', 12));
  await act(async () => engines.at(-1)?.says('UserJoined', 12));
  await pass(1000);
  const { pictures } = mockDrawn;
  await pass(3000);
  screen.getByText('00:04');
  expect(mockDrawn.pictures).toBe(pictures);
});

it('can be ended over a screen that covers it, where nobody reads with whom it is and nothing typed is lost', async () => {
  const { tell, store } = await open(
    <BelowCallBar isOverOthers={false}>
      <SceneContainer testID="scene">
        <TextInput aria-label="Memo" />
      </SceneContainer>
    </BelowCallBar>,
    Gender.Woman,
  );
  const field = screen.getByLabelText('Memo');
  const spaceForStatusBar = () => screen.getByTestId('scene').props.edges.top;
  expect(spaceForStatusBar()).toBe('additive');
  await tell(callRequest('voice', 12));
  expect(spaceForStatusBar()).toBe('off');
  expect(screen.getByLabelText('Memo')).toBe(field);
  screen.getByText('Voice call');
  expect(screen.queryByText(/Ren/)).toBeNull();
  await press('End call');
  expect(store.getState().calls.calls).toBeUndefined();
  expect(screen.queryByText('Voice call')).toBeNull();
  expect(screen.getByLabelText('Memo')).toBe(field);
});
