import { createQueue } from '../hosts/queue';
import type { ActionSheetOptions } from './contract';

export interface DrawnSheet extends ActionSheetOptions {
  onSelect: (index: number) => void;
  onDismiss?: () => void;
}

export const drawnSheets = createQueue<DrawnSheet>();
