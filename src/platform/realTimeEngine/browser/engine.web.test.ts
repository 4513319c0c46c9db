import { Channel } from './channel';
import { BrowserEngine } from './engine';

jest.mock('./channel', () => ({ Channel: { open: jest.fn() } }));

class Track extends EventTarget {
  isOn = true;
  constructor(
    readonly kind: string,
    readonly deviceId: string,
  ) {
    super();
  }
  getSettings = () => ({ deviceId: this.deviceId });
  stop = () => void (this.isOn = false);
}
class Stream {
  constructor(readonly tracks: Track[]) {}
  getTracks = () => this.tracks;
}

const tracks: Track[] = [];
let answer: () => void = () => undefined;

beforeEach(() => {
  tracks.length = 0;
  Object.assign(globalThis, { MediaStream: Stream });
  const getUserMedia = async ({ video }: MediaStreamConstraints) => {
    await new Promise<void>((resolve) => (answer = resolve));
    tracks.push(new Track(video ? 'video' : 'audio', cameras[tracks.length % 2]!.deviceId));
    return new Stream(tracks.slice(-1));
  };
  giveDevices(getUserMedia);
});
const cameras = ['front', 'back'].map((deviceId) => ({ kind: 'videoinput', deviceId }));
const giveDevices = (getUserMedia: (wish: MediaStreamConstraints) => Promise<Stream>) =>
  Object.defineProperty(navigator, 'mediaDevices', {
    value: { getUserMedia, enumerateDevices: async () => cameras },
    configurable: true,
  });
const refuse = async () => Promise.reject(new DOMException('no', 'NotAllowedError'));
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

it('shuts a camera that the browser hands over after the end, and keeps nobody waiting for it', async () => {
  const engine = new BrowserEngine();
  const preview = engine.startPreview();
  const later = engine.enableAudio();
  await settle();
  await engine.destroy();
  await Promise.all([preview, later]);
  answer();
  await settle();
  expect(tracks.map(({ isOn }) => isOn)).toEqual([false]);
  expect(engine.ownPicture).toBeUndefined();
});

it('switches the camera off when the channel is left, and a refusal ends no later step', async () => {
  const engine = new BrowserEngine();
  const preview = engine.startPreview();
  await settle();
  answer();
  await preview;
  expect(engine.ownPicture).toBeDefined();
  await engine.leaveChannel();
  expect(tracks.map(({ isOn }) => isOn)).toEqual([false]);

  giveDevices(refuse);
  await expect(engine.startPreview()).rejects.toThrow('no');
  await expect(engine.setClientRole('Audience')).resolves.toBeUndefined();
  await engine.destroy();
});

it('tells a camera that is taken away as a lost line, also after a switch, and one that none can replace', async () => {
  const engine = new BrowserEngine();
  const lost = jest.fn();
  engine.addListener('Error', lost);
  const allow = async (asked: Promise<void>) => {
    await settle();
    answer();
    await asked;
  };
  await allow(engine.startPreview());
  await allow(engine.switchCamera());
  expect(tracks.map(({ deviceId, isOn }) => [deviceId, isOn])).toEqual([
    ['front', false],
    ['back', true],
  ]);
  expect(lost).not.toHaveBeenCalled();
  tracks[1]!.dispatchEvent(new Event('ended'));
  expect(lost.mock.calls).toEqual([[112]]);
  expect(engine.ownPicture).toBeUndefined();

  await allow(engine.startPreview());
  giveDevices(refuse);
  await expect(engine.switchCamera()).rejects.toThrow('no');
  expect(lost).toHaveBeenCalledTimes(2);
  await engine.destroy();
});

describe('a connection that doesn’t come about', () => {
  /** Nothing ever arrives over it. */
  class Connection {
    static all: Connection[] = [];
    localDescription = { toJSON: () => ({ type: this.heard ? 'answer' : 'offer' }) };
    signalingState = 'stable';
    heard = false;
    constructor() {
      Connection.all.push(this);
    }
    addTransceiver = () => undefined;
    getTransceivers = () => [];
    setLocalDescription = async () => undefined;
    setRemoteDescription = async () => void (this.heard = true);
    close = () => void (this.signalingState = 'closed');
  }

  async function join(role: 'Audience' | 'Broadcaster', other: { user_id: number; sends: boolean }) {
    Connection.all = [];
    Object.assign(globalThis, { RTCPeerConnection: Connection });
    const signal = jest.fn();
    const channel = { join: async () => [other], signal, close: () => undefined };
    jest.mocked(Channel.open).mockResolvedValue(channel as never);
    jest.useFakeTimers();
    const engine = new BrowserEngine();
    await engine.setClientRole(role);
    await engine.joinChannel('token', 'live', null, 2);
    await jest.advanceTimersByTimeAsync(0);
    const hears = (description: object) =>
      jest.mocked(Channel.open).mock.lastCall![0].onSignal(other.user_id, { description } as never);
    return { engine, hears, signalled: () => signal.mock.calls.map(([, sent]) => sent.description.type) };
  }
  afterEach(() => jest.useRealTimers());

  it('is tried again by whoever watches', async () => {
    const { engine, signalled } = await join('Audience', { user_id: 1, sends: true });
    expect(signalled()).toEqual(['offer']);
    await jest.advanceTimersByTimeAsync(17_000);
    expect(signalled()).toEqual(['offer', 'offer']);
    expect(Connection.all.map(({ signalingState }) => signalingState)).toEqual(['closed', 'stable']);
    await engine.leaveChannel();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(signalled()).toHaveLength(2);
  });

  it('begins anew for whoever is watched, also long after', async () => {
    const { engine, hears, signalled } = await join('Broadcaster', { user_id: 3, sends: false });
    for (const pause of [0, 5000, 60_000]) {
      await jest.advanceTimersByTimeAsync(pause);
      hears({ type: 'offer' });
      await jest.advanceTimersByTimeAsync(0);
    }
    expect(signalled().filter((type) => type === 'answer')).toHaveLength(3);
    await engine.destroy();
  });
});
