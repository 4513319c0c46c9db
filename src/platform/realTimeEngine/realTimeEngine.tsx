import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import {
  ChannelProfileType,
  ClientRoleType,
  createAgoraRtcEngine,
  LighteningContrastLevel,
  RenderModeType,
  RtcSurfaceView,
  RtcTextureView,
  type IRtcEngine,
  type IRtcEngineEventHandler,
} from 'react-native-agora';

import { currentAppState, onAppStateChange } from '../appState/appState';
import { Announcer } from './announcer';
import type {
  BeautyOptions,
  CreateEngine,
  LocalVideoComponent,
  RealTimeEngine,
  RemoteVideoComponent,
} from './contract';
import { enginesInUse } from './enginesInUse';

const profiles = {
  Communication: ChannelProfileType.ChannelProfileCommunication,
  LiveBroadcasting: ChannelProfileType.ChannelProfileLiveBroadcasting,
};
const roles = {
  Broadcaster: ClientRoleType.ClientRoleBroadcaster,
  Audience: ClientRoleType.ClientRoleAudience,
};
const contrasts: Record<BeautyOptions['lighteningContrastLevel'], LighteningContrastLevel> = {
  Low: LighteningContrastLevel.LighteningContrastLow,
  Normal: LighteningContrastLevel.LighteningContrastNormal,
  High: LighteningContrastLevel.LighteningContrastHigh,
};
const connectionLost = 112;

/** The phone has one engine for the whole client: the next one begins when all before it are released. */
let released: Promise<unknown> = Promise.resolve();

function check(answer: number): void {
  if (answer < 0) throw new Error(`The engine refused with ${answer}.`);
}

class PhoneEngine implements RealTimeEngine {
  /** Resolves once the phone's engine is this one's. */
  readonly begun: Promise<IRtcEngine | undefined>;
  private native: IRtcEngine | undefined;
  private isDestroyed = false;
  /** An audience has enabled pictures, too, and films nothing; nor does anybody whose preview was stopped. */
  private films = false;
  private isFilming = true;
  private isSpeakerOn: boolean | undefined;
  private last: Promise<unknown> = Promise.resolve();
  private readonly announcer = new Announcer();
  /** Whose picture has come. */
  private readonly seen = new Set<number>();
  private readonly watchers = new Set<() => void>();
  private end: () => void = () => undefined;
  private readonly stopWatching = onAppStateChange(() => this.filmInFrontOnly());

  constructor(appId: string) {
    enginesInUse.add(this);
    const ended = new Promise<void>((resolve) => (this.end = resolve));
    this.begun = released.then(() => this.begin(appId));
    this.begun.catch(() => undefined); // Each operation tells it.
    released = Promise.all([released, ended]);
  }

  enableAudio = () => this.run((engine) => engine.enableAudio());
  enableVideo = () => {
    const done = this.run((engine) => {
      this.films = true;
      return engine.enableVideo();
    });
    this.filmInFrontOnly();
    return done;
  };
  startPreview = () => {
    void this.run(() => {
      this.films = true;
      return 0;
    });
    this.filmInFrontOnly();
    return this.run((engine) => engine.startPreview());
  };
  stopPreview = () =>
    this.run((engine) => {
      this.films = false;
      return engine.stopPreview();
    });
  setChannelProfile: RealTimeEngine['setChannelProfile'] = (profile) =>
    this.run((engine) => engine.setChannelProfile(profiles[profile]));
  setClientRole: RealTimeEngine['setClientRole'] = (role) =>
    this.run((engine) => {
      if (role === 'Audience') this.films = false;
      return engine.setClientRole(roles[role]);
    });
  joinChannel: RealTimeEngine['joinChannel'] = (token, channel, _info, userId) =>
    this.run((engine) => engine.joinChannel(token, channel, userId, {}));
  switchCamera = () => this.run((engine) => engine.switchCamera());
  setBeautyEffectOptions: RealTimeEngine['setBeautyEffectOptions'] = (isOn, options) =>
    this.run((engine) =>
      engine.setBeautyEffectOptions(isOn, {
        ...options,
        lighteningContrastLevel: contrasts[options.lighteningContrastLevel],
      }),
    );

  setEnableSpeakerphone = (isOn: boolean) =>
    this.run((engine) => {
      // Before the channel is joined the phone may refuse: it is asked again then.
      this.isSpeakerOn = isOn;
      engine.setEnableSpeakerphone(isOn);
      return 0;
    });

  leaveChannel = () =>
    this.run((engine) => {
      const answer = engine.leaveChannel();
      engine.stopPreview(); // Leaving alone lets the camera run on.
      return answer;
    });

  addListener: RealTimeEngine['addListener'] = (name, listener) => this.announcer.add(name, listener);

  /** Tells at once of a picture that was there before its view, as when the passcode lock has gone. */
  whenSeen(userId: number, tell: () => void): () => void {
    const look = () => this.seen.has(userId) && tell();
    look();
    this.watchers.add(look);
    return () => void this.watchers.delete(look);
  }

  async destroy(): Promise<void> {
    if (this.isDestroyed) return;
    this.isDestroyed = true;
    enginesInUse.delete(this);
    this.stopWatching();
    this.announcer.clear();
    try {
      this.native?.leaveChannel();
      this.native?.release(true);
    } finally {
      this.end();
    }
  }

  private begin(appId: string): IRtcEngine | undefined {
    if (this.isDestroyed) return undefined;
    const engine = createAgoraRtcEngine();
    this.native = engine;
    check(engine.initialize({ appId }));
    engine.registerEventHandler(this.events);
    return engine;
  }

  private readonly events: IRtcEngineEventHandler = {
    onJoinChannelSuccess: () => {
      if (this.isSpeakerOn !== undefined) this.native?.setEnableSpeakerphone(this.isSpeakerOn);
      this.announcer.tell('JoinChannelSuccess');
    },
    onUserJoined: (_, userId) => this.announcer.tell('UserJoined', userId),
    onUserOffline: (_, userId) => {
      this.seen.delete(userId);
      this.announcer.tell('UserOffline', userId);
    },
    onFirstRemoteVideoDecoded: (_, userId) => {
      this.seen.add(userId);
      this.watchers.forEach((look) => look());
    },
    onRtcStats: () => this.announcer.tell('RtcStats'),
    onError: (code) => this.announcer.tell('Error', code),
    onConnectionLost: () => this.announcer.tell('Error', connectionLost),
  };

  /**
   * Nobody is filmed by a phone that is locked or shows another app, though the call goes on. iPhones see to it by
   * themselves.
   */
  private filmInFrontOnly(): void {
    if (Platform.OS !== 'android') return;
    const done = this.run((engine) => {
      const isInFront = currentAppState() === 'active';
      if (!this.films || isInFront === this.isFilming) return 0;
      this.isFilming = isInFront;
      const answer = engine.enableLocalVideo(isInFront);
      // Whoever stops filming in a channel is no longer seen there, until it is asked for.
      if (isInFront) engine.updateChannelMediaOptions({ publishCameraTrack: true });
      return answer;
    });
    done.catch(() => undefined);
  }

  private run(work: (engine: IRtcEngine) => number): Promise<void> {
    const done = this.last.then(async () => {
      const engine = await this.begun;
      if (engine && !this.isDestroyed) check(work(engine));
    });
    this.last = done.catch(() => undefined);
    return done;
  }
}

export const createEngine: CreateEngine = (appId) => new PhoneEngine(appId);

/** Views reach the phone's engine by themselves, so they wait until it has begun. */
function useHasBegun(engine: RealTimeEngine): boolean {
  const [begun, setBegun] = useState<RealTimeEngine>();
  useEffect(() => {
    let isHere = true;
    (engine as PhoneEngine).begun.then(
      () => isHere && setBegun(engine),
      () => undefined,
    );
    return () => void (isHere = false);
  }, [engine]);
  return begun === engine;
}

const renderMode = RenderModeType.RenderModeHidden;
/** On Android a surface would lie below everything that is drawn around the small own picture. */
const OwnView = Platform.OS === 'android' ? RtcTextureView : RtcSurfaceView;

export const LocalVideo: LocalVideoComponent = ({ engine, style }) =>
  useHasBegun(engine) ? <OwnView style={style} canvas={{ uid: 0, renderMode }} /> : null;

export const RemoteVideo: RemoteVideoComponent = ({ engine, userId, onFirstFrame, style }) => {
  const tell = useEffectEvent(() => onFirstFrame?.());
  useEffect(() => (engine as PhoneEngine).whenSeen(userId, () => tell()), [engine, userId]);
  return useHasBegun(engine) ? <RtcSurfaceView style={style} canvas={{ uid: userId, renderMode }} /> : null;
};
