import { Platform } from 'react-native';

/**
 * For a scroller with fields: what is pressed in it is pressed at once, and a pull closes the keyboard. Browsers can't
 * tell a pull from any other scrolling, such as that which brings the field in use above the keyboard: there it stays.
 */
export const fieldScroller = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
} as const;
