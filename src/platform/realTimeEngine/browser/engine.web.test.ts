import { BrowserEngine } from './engine';

class Track {
  isOn = true;
  constructor(readonly kind: string) {}
  getSettings = () => ({});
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
    tracks.push(new Track(video ? 'video' : 'audio'));
    return new Stream(tracks.slice(-1));
  };
  Object.defineProperty(navigator, 'mediaDevices', { value: { getUserMedia }, configurable: true });
});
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

  const refuse = async () => Promise.reject(new DOMException('no', 'NotAllowedError'));
  Object.defineProperty(navigator, 'mediaDevices', { value: { getUserMedia: refuse }, configurable: true });
  await expect(engine.startPreview()).rejects.toThrow('no');
  await expect(engine.setClientRole('Audience')).resolves.toBeUndefined();
  await engine.destroy();
});
