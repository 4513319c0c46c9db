import { Platform } from 'react-native';

/** For what is pressed beside a field: in browsers, the press would take the keyboard from it. */
export const leavesKeyboard = Platform.OS === 'web' && {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};
