/*
 * Reads and blanks the phone's own settings through react-native-default-preference.
 */
import Preferences from 'react-native-default-preference';

import type { FormerApp } from './contract';

export const formerApp: FormerApp = {
  readAll: () => Preferences.getAll(),
  forget: (key) => Preferences.set(key, ''),
};
