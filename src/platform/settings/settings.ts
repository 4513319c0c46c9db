/*
 * Reads the settings from the Expo config; without any, the object is empty.
 */
import Constants from 'expo-constants';

import type { Settings } from './contract';

export const settings = (Constants.expoConfig?.extra ?? {}) as Settings;
