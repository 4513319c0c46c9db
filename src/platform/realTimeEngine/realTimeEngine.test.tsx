/*
 * Drives the phone's engine against a mocked Agora module. What reaches the native side is logged
 * in `mockPhone.asked`, and native events are fired by hand through `mockPhone.events`, which the
 * engine fills in when it registers its handler. The tests share this mock and the module's chain
 * of released engines, so each test has to destroy the engines it creates; otherwise the next
 * test's engine would wait forever to begin.
 */
import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { createEngine, LocalVideo, RemoteVideo } from './realTimeEngine';

/** The phone's engine: there is one, whoever asks. */
const mockPhone = {
  asked: [] as unknown[][],
  answer: 0,
  events: {} as Record<string, (...about: unknown[]) => void>,
};
// Jest lifts this call above the imports, so the factory may use outer variables only if their
// names begin with `mock`, and has to require React Native by itself. `mockPhone` is read when the
// engine is used, by which time it exists.
jest.mock('react-native-agora', () => {
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  const engine = new Proxy(
    {},
    {
      get: (_, name: string) => {
        // Resolving a promise with an object looks up its `then`. Were a logging function found
        // there, `begun` would never resolve and the queued operations would hang.
        if (name === 'then') return undefined; // It is no promise.
        if (name === 'registerEventHandler') return (events: never) => void (mockPhone.events = events);
        return (...fields: unknown[]) => {
          mockPhone.asked.push([name, ...fields]);
          // Beginning succeeds even while a test has the phone refuse, so that the refusal hits
          // single operations and not the whole engine.
          return name === 'initialize' ? 0 : mockPhone.answer;
        };
      },
    },
  );
  const view = (kind: string) => (props: object) => <View testID={kind} {...props} />;
  // Members that are left out come out as undefined, which does no harm here. The contrast object
  // must exist even though it is empty, because its members are read as soon as the module loads.
  return {
    ChannelProfileType: { ChannelProfileLiveBroadcasting: 1 },
    ClientRoleType: { ClientRoleAudience: 2 },
    LighteningContrastLevel: {},
    RenderModeType: { RenderModeHidden: 1 },
    RtcSurfaceView: view('surface'),
    RtcTextureView: view('texture'),
    createAgoraRtcEngine: () => engine,
  };
});

const mockClient = { state: 'active', tell: () => {} };
// Holds one listener, the latest engine's, so the test that moves the client between states
// creates a single engine.
jest.mock('../appState/appState', () => ({
  currentAppState: () => mockClient.state,
  onAppStateChange: (listener: () => void) => {
    mockClient.tell = listener;
    return () => void (mockClient.tell = () => {});
  },
}));

// The app state and the registered events aren't reset here: a test that changes the state has to
// put it back.
beforeEach(() => {
  mockPhone.asked.length = 0;
  mockPhone.answer = 0;
});
const names = () => mockPhone.asked.map(([name]) => name);

it('asks the phone in order, tells refusals, and sets the speaker once more in the channel', async () => {
  const engine = createEngine('app');
  const heard: unknown[] = [];
  for (const name of ['JoinChannelSuccess', 'UserJoined', 'UserOffline', 'Error'] as const) {
    engine.addListener(name, (about?: unknown) => void heard.push([name, about]));
  }
  // Operations are queued and begin after the synchronous code, so these two meet the -3 as well.
  // Their refusals don't stop the queue: what is asked for later still runs.
  void engine.setChannelProfile('LiveBroadcasting');
  void engine.setClientRole('Audience');
  mockPhone.answer = -3;
  await expect(engine.switchCamera()).rejects.toThrow('-3');
  // Resolves although the phone still answers -3, because the engine keeps the wish and asks again
  // on `onJoinChannelSuccess`. That is the second `setEnableSpeakerphone` at the end of the list.
  await engine.setEnableSpeakerphone(false);
  mockPhone.answer = 0;
  await engine.joinChannel('token', 'live', null, 12);
  mockPhone.events.onJoinChannelSuccess?.({}, 80);
  mockPhone.events.onUserJoined?.({}, 7, 90);
  mockPhone.events.onUserOffline?.({}, 7, 0);
  mockPhone.events.onConnectionLost?.({});
  expect(mockPhone.asked).toEqual([
    ['initialize', { appId: 'app' }],
    ['setChannelProfile', 1],
    ['setClientRole', 2],
    ['switchCamera'],
    ['setEnableSpeakerphone', false],
    ['joinChannel', 'token', 'live', 12, {}],
    ['setEnableSpeakerphone', false],
  ]);
  expect(heard).toEqual([
    ['JoinChannelSuccess', undefined],
    ['UserJoined', 7],
    ['UserOffline', 7],
    ['Error', 112],
  ]);
  await engine.destroy();
  // The native handler can still be called after the end, but the listeners are gone, so `heard`
  // stays at four.
  mockPhone.events.onUserJoined?.({}, 7, 90);
  expect(heard).toHaveLength(4);
});

it('begins when all engines before it are released, and does nothing after its end', async () => {
  const [first, never, next] = [createEngine('first'), createEngine('never'), createEngine('next')];
  await first.enableAudio();
  const joined = next.enableVideo();
  await never.destroy();
  // Gives waiting promises time to settle, so that an engine beginning too early would show up in
  // the log.
  await new Promise((resolve) => setTimeout(resolve, 5));
  // `never` ended before its turn and so never touches the phone; its end doesn't let `next` in
  // while `first` still holds the engine.
  expect(names()).toEqual(['initialize', 'enableAudio']);
  await first.destroy();
  // The second call finds the engine destroyed and does nothing: the log has one `leaveChannel`
  // and one `release`.
  await first.destroy();
  await joined;
  await first.switchCamera();
  expect(names()).toEqual([
    'initialize',
    'enableAudio',
    'leaveChannel',
    'release',
    'initialize',
    'enableVideo',
  ]);
  await next.destroy();
});

it('films nobody on Android while the client isn’t in front, and an audience never', async () => {
  const move = async (state: string) => {
    mockClient.state = state;
    mockClient.tell();
    await new Promise((resolve) => setTimeout(resolve, 5));
  };
  const engine = createEngine('app');
  mockClient.state = 'background';
  await engine.enableVideo();
  // The first `background` repeats the state the client is already in and so asks for nothing;
  // each later one changes it and closes or opens the camera.
  for (const state of ['background', 'active', 'background', 'active']) await move(state);
  // Whose preview was stopped isn't filmed again by coming back to the client alone.
  await move('background');
  await engine.stopPreview();
  await move('active');
  // Marks the place in the log that shows that coming to the front opened no camera before
  // `startPreview` asked for it.
  mockPhone.asked.push(['back']);
  await engine.startPreview();
  await engine.setClientRole('Audience');
  await move('background');
  await move('active');
  await engine.destroy();
  await move('background');
  const shut = ['enableLocalVideo', false];
  const opened = [
    ['enableLocalVideo', true],
    ['updateChannelMediaOptions', { publishCameraTrack: true }],
  ];
  const asked = mockPhone.asked.filter(([name]) => /LocalVideo|MediaOptions|Preview|back/.test(String(name)));
  const [back, stopped, started] = [['back'], ['stopPreview'], ['startPreview']];
  expect(asked).toEqual(
    Platform.OS === 'android'
      ? [shut, ...opened, shut, ...opened, shut, stopped, back, ...opened, started]
      : [stopped, back, started],
  );
  // Leaves the shared state as the following tests expect it.
  await move('active');
});

it('draws pictures once the engine has begun', async () => {
  const engine = createEngine('app');
  const { getAllByTestId } = await render(
    <>
      <LocalVideo engine={engine} />
      <RemoteVideo engine={engine} userId={7} />
    </>,
  );
  // Waits until the engine has begun, and lets React draw the views that were empty until then.
  await act(() => engine.enableVideo());
  const views = getAllByTestId(/surface|texture/).map(({ props }) => [props.testID, props.canvas.uid]);
  expect(views).toEqual([
    [Platform.OS === 'android' ? 'texture' : 'surface', 0],
    ['surface', 7],
  ]);
  await engine.destroy();
});

it('tells the first frame of a picture, also to a view that comes after it', async () => {
  const engine = createEngine('app');
  await engine.enableVideo();
  const onFirstFrame = jest.fn();
  const show = (userId: number) =>
    render(<RemoteVideo engine={engine} userId={userId} onFirstFrame={() => onFirstFrame(userId)} />);
  const { unmount } = await show(7);
  expect(onFirstFrame).not.toHaveBeenCalled();
  await act(async () => mockPhone.events.onFirstRemoteVideoDecoded?.({}, 7, 640, 360, 90));
  await unmount();
  await show(7);
  await show(8);
  // The first 7 comes from the event, the second from the new view, which learns on mounting that
  // the picture is already there. Member 8 has sent none, so nothing is told.
  expect(onFirstFrame.mock.calls).toEqual([[7], [7]]);
  await engine.destroy();
});
