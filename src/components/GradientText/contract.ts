import type { ComponentType } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface GradientTextProps {
  children: string;
  /** From the left end of the text's box to its right end. */
  colors: readonly [string, string];
  style?: StyleProp<TextStyle>;
  /** One without it. */
  numberOfLines?: number;
}

/** A short text whose letters let a gradient shine through. */
export type GradientTextContract = ComponentType<GradientTextProps>;
