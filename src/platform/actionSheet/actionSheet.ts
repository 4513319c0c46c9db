import { ActionSheetIOS, Platform } from 'react-native';

import type { ShowActionSheet } from './contract';
import { drawnSheets } from './drawnSheets';

/** Android has no action sheet of its own, so the client draws one there. */
export const showActionSheet: ShowActionSheet = (options, onSelect, onDismiss) => {
  if (Platform.OS === 'ios') ActionSheetIOS.showActionSheetWithOptions(options, onSelect);
  else drawnSheets.add({ ...options, onSelect, onDismiss });
};
