import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  /** The address of the movie. As long as nobody has it, the movie waits. */
  uri: string | undefined;
  /** The picture that stands in its place until it begins. */
  poster?: string;
  paused?: boolean;
  /** What a reading voice calls it. */
  name: string;
  /** "contain" shows all of it, "cover" fills its place. */
  fit?: 'contain' | 'cover';
  /** Called when it has played to its end. */
  onEnd?: () => void;
  /** Called when it can't be played. */
  onFailure?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Plays a movie once, as soon as it can, with its sound: beside other clients' music, and also while the phone's
 * switch says silence.
 */
export type VideoContract = ComponentType<VideoProps>;
