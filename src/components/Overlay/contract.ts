import type { ReactNode } from 'react';

export interface LayerProps {
  /** What a reading voice calls it. */
  name: string;
  role: 'dialog' | 'alertdialog';
  /** Lies over all others, whenever it was opened. */
  isUrgent?: boolean;
  /** Nobody has asked for it. */
  isUnasked: boolean;
  /** Grows when it is opened anew before it has gone. */
  opening: number;
  /** It has its answer, and only fades. */
  isLeaving: boolean;
  /** The back button, the Escape key, or a reading voice's gesture for them. */
  onBack: () => void;
  testID?: string;
  children: ReactNode;
}

export interface FocusHolder {
  isUrgent?: boolean;
  /** Whoever is typing goes on, or the next space would press its first choice. */
  isUnasked?: boolean;
  isLeaving?: () => boolean;
  /** A screen may have come over it. */
  isInFront?: () => boolean;
  /** What had the focus before, and gets it back. */
  opener?: unknown;
  onEscape: () => void;
}

/** Takes the keyboard and the reading voice along. Returns how to give them back. */
export type HoldFocus = (layer: unknown, holder: FocusHolder) => () => void;
