import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

export interface ScatteredPicture {
  image: ImageSourcePropType;
  /** Of the square in which it fits. */
  size: number;
  left: number;
  top: number;
}

/** Many of the client's own pictures, each at its place within the view around them. */
export type ScatteredComponent = ComponentType<{ pictures: readonly ScatteredPicture[] }>;
