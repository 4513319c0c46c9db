import { createQueue } from '../hosts/queue';
import type { ActionSheetOptions } from './contract';

export interface DrawnSheet extends ActionSheetOptions {
  onSelect: (index: number) => void;
}

export const drawnSheets = createQueue<DrawnSheet>();
