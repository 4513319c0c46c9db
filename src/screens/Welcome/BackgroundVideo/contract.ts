import type { ComponentType } from 'react';

/** The moving scene behind the slides: silent, without end, cut to fill its place. */
export type BackgroundVideoContract = ComponentType<{ paused: boolean }>;
