import type { ComponentType } from 'react';

export interface BackgroundVideoProps {
  /** One of the client's own movies. */
  source: number;
  paused: boolean;
  repeats?: boolean;
}

/** A moving scene behind a screen: silent, cut to fill its place. */
export type BackgroundVideoContract = ComponentType<BackgroundVideoProps>;
