import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How something looks at one moment. */
export interface Pose {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  /** Such as "90deg". */
  rotate?: string;
  rotateY?: string;
}

export interface MovingProps {
  /** The looks on the way, and when each is reached, from 0 to 1. All have the same fields. Read once. */
  way: readonly (readonly [time: number, pose: Pose])[];
  durationMs: number;
  delayMs?: number;
  easing?: 'linear' | 'ease-in-out';
  /** "again" starts over without end, "and back" returns on the same way. */
  repeats?: 'again' | 'and back';
  /** Called once at the end of the way; never when it repeats. */
  onEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: 'none';
  children?: ReactNode;
}

/**
 * Moves what stands in it, apart from the client's own work: a hundred of them stay smooth. Whoever asked for less
 * motion sees the end of the way.
 */
export type MovingComponent = ComponentType<MovingProps>;
