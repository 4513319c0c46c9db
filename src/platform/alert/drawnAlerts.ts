import { createQueue } from '../hosts/queue';
import type { AlertButton } from './contract';

export interface DrawnAlert {
  title: string;
  message: string;
  buttons: readonly AlertButton[];
  cancelable: boolean;
}

export const drawnAlerts = createQueue<DrawnAlert>();
