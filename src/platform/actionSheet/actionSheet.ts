import { ActionSheetIOS, Platform } from 'react-native';

import { windowLayers } from '../hosts/windowLayers';
import type { ShowActionSheet } from './contract';
import { drawnSheets } from './drawnSheets';

const showSystemSheet: ShowActionSheet = (options, onSelect) => {
  const answer = (index: number) => {
    close();
    onSelect(index);
  };
  const { cancelButtonIndex } = options;
  const close = windowLayers.add(() => {
    if (cancelButtonIndex === undefined) return;
    ActionSheetIOS.dismissActionSheet();
    // A sheet that is taken away tells nobody.
    answer(cancelButtonIndex);
  });
  ActionSheetIOS.showActionSheetWithOptions(options, answer);
};

/** Android has no action sheet, and an iPhone's own opens below the client's overlays: there the client draws one. */
export const showActionSheet: ShowActionSheet = (options, onSelect, onDismiss) => {
  if (Platform.OS === 'ios' && !windowLayers.areOpen()) showSystemSheet(options, onSelect);
  else drawnSheets.add({ ...options, onSelect, onDismiss });
};
