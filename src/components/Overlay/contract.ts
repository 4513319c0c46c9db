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
