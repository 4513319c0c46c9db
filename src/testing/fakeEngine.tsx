import { View } from 'react-native';

import { Announcer } from '@/platform/realTimeEngine/announcer';
import type {
  EngineEvents,
  LocalVideoProps,
  RealTimeEngine,
  RemoteVideoProps,
} from '@/platform/realTimeEngine/contract';

type Operation = Exclude<keyof RealTimeEngine, 'addListener'>;

/**
 * An engine that the test drives. It stands in for the real one by
 * `jest.mock('@/platform/realTimeEngine/realTimeEngine', () => jest.requireActual('@/testing/fakeEngine'))`.
 */
export class FakeEngine implements RealTimeEngine {
  /** What was asked of it, in order, such as `['joinChannel', 'token', 'channel', null, 12]`. */
  readonly asked: [Operation, ...unknown[]][] = [];
  isDestroyed = false;
  private readonly announcer = new Announcer();

  constructor(readonly appId: string) {}

  /** Tells what happened in the channel, as in `engine.says('UserJoined', 12)`. */
  says<Name extends keyof EngineEvents>(name: Name, ...about: Parameters<EngineEvents[Name]>): void {
    this.announcer.tell(name, ...about);
  }

  private async answer(operation: Operation, ...fields: unknown[]): Promise<void> {
    if (this.isDestroyed) return;
    this.asked.push([operation, ...fields]);
    if (refused.has(operation)) throw new Error(`${operation} was refused`);
  }

  enableAudio = () => this.answer('enableAudio');
  enableVideo = () => this.answer('enableVideo');
  startPreview = () => this.answer('startPreview');
  stopPreview = () => this.answer('stopPreview');
  setChannelProfile: RealTimeEngine['setChannelProfile'] = (profile) =>
    this.answer('setChannelProfile', profile);
  setClientRole: RealTimeEngine['setClientRole'] = (role) => this.answer('setClientRole', role);
  joinChannel: RealTimeEngine['joinChannel'] = (...fields) => this.answer('joinChannel', ...fields);
  leaveChannel = () => this.answer('leaveChannel');
  switchCamera = () => this.answer('switchCamera');
  setEnableSpeakerphone = (isOn: boolean) => this.answer('setEnableSpeakerphone', isOn);
  setBeautyEffectOptions: RealTimeEngine['setBeautyEffectOptions'] = (...fields) =>
    this.answer('setBeautyEffectOptions', ...fields);

  addListener: RealTimeEngine['addListener'] = (name, listener) => this.announcer.add(name, listener);

  async destroy(): Promise<void> {
    const asked = this.answer('destroy');
    this.isDestroyed = true;
    this.announcer.clear();
    await asked;
  }
}

/** All engines that this test file has had so far; the newest is `engines.at(-1)`. */
export const engines: FakeEngine[] = [];

/** Operations that fail; the test takes them out again. */
export const refused = new Set<Operation>();

export function createEngine(appId: string): RealTimeEngine {
  const engine = new FakeEngine(appId);
  engines.push(engine);
  return engine;
}

export const LocalVideo = ({ style }: LocalVideoProps) => <View testID="localVideo" style={style} />;
/** Its first frame comes with `fireEvent(view, 'layout')`. */
export const RemoteVideo = ({ userId, onFirstFrame, style }: RemoteVideoProps) => (
  <View testID={`remoteVideo ${userId}`} onLayout={onFirstFrame} style={style} />
);
