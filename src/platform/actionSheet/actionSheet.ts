import { ActionSheetIOS, Platform } from 'react-native';

import { windowLayers } from '../hosts/windowLayers';
import type { ShowActionSheet } from './contract';
import { drawnSheets } from './drawnSheets';

/** Android has no action sheet, and an iPhone's own opens below the client's overlays: there the client draws one. */
export const showActionSheet: ShowActionSheet = (options, onSelect, onDismiss) => {
  if (Platform.OS === 'ios' && !windowLayers.areOpen())
    ActionSheetIOS.showActionSheetWithOptions(options, onSelect);
  else drawnSheets.add({ ...options, onSelect, onDismiss });
};
