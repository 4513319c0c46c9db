import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type ChannelProfile = 'Communication' | 'LiveBroadcasting';
export type ClientRole = 'Broadcaster' | 'Audience';

export interface EngineEvents {
  JoinChannelSuccess: () => void;
  /** Somebody else can be heard and seen: what costs money by the minute starts by it. */
  UserJoined: (userId: number) => void;
  UserOffline: (userId: number) => void;
  /** The line is lost, or the engine can't go on. */
  Error: (code: number) => void;
  Warning: (code: number) => void;
  /** On phones every two seconds within a channel, also where a locked phone stops the client's own timers. */
  RtcStats: () => void;
}

export interface BeautyOptions {
  lighteningContrastLevel: 'Low' | 'Normal' | 'High';
  /** These three from 0 to 1. */
  lighteningLevel: number;
  smoothnessLevel: number;
  rednessLevel: number;
}

/**
 * Voice and video between members. Operations run one after the other, in the order in which they were asked
 * for, and reject when they fail. After `destroy` they do nothing, and no listener is called any more.
 */
export interface RealTimeEngine {
  enableAudio(): Promise<void>;
  enableVideo(): Promise<void>;
  /** The own camera's picture, also before the channel is joined. */
  startPreview(): Promise<void>;
  stopPreview(): Promise<void>;
  setChannelProfile(profile: ChannelProfile): Promise<void>;
  /** An audience sees and hears, and opens neither camera nor microphone. */
  setClientRole(role: ClientRole): Promise<void>;
  joinChannel(token: string, channel: string, info: null, userId: number): Promise<void>;
  leaveChannel(): Promise<void>;
  switchCamera(): Promise<void>;
  setEnableSpeakerphone(isOn: boolean): Promise<void>;
  setBeautyEffectOptions(isOn: boolean, options: BeautyOptions): Promise<void>;
  /** Returns how to stop listening. */
  addListener<Name extends keyof EngineEvents>(name: Name, listener: EngineEvents[Name]): () => void;
  /** Resolves once camera and microphone are off. It may come at any time, and more than once. */
  destroy(): Promise<void>;
}

export type CreateEngine = (appId: string) => RealTimeEngine;

export interface LocalVideoProps {
  engine: RealTimeEngine;
  style?: StyleProp<ViewStyle>;
}

export interface RemoteVideoProps extends LocalVideoProps {
  userId: number;
  /** There is something to see: until then the place is black. */
  onFirstFrame?: () => void;
}

/** Both pictures fill their place, and what overflows is cut off. */
export type LocalVideoComponent = ComponentType<LocalVideoProps>;
export type RemoteVideoComponent = ComponentType<RemoteVideoProps>;
