import type { ShowActionSheet } from './contract';
import { drawnSheets } from './drawnSheets';

export const showActionSheet: ShowActionSheet = (options, onSelect, onDismiss) =>
  drawnSheets.add({ ...options, onSelect, onDismiss });
