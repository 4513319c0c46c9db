import type { ReactNode } from 'react';

export interface LayerProps {
  /** What a reading voice calls it. */
  name: string;
  role: 'dialog' | 'alertdialog';
  /** Lies over all others, whenever it was opened. */
  isUrgent?: boolean;
  /** The back button, the Escape key, or a reading voice's gesture for them. */
  onBack: () => void;
  testID?: string;
  children: ReactNode;
}

export interface FocusHolder {
  isUrgent?: boolean;
  /** A screen may have come over it. */
  isInFront?: () => boolean;
  onEscape: () => void;
}

/** Takes the keyboard and the reading voice along. Returns how to give them back. */
export type HoldFocus = (layer: unknown, holder: FocusHolder) => () => void;
