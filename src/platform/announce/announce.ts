import { AccessibilityInfo } from 'react-native';

import type { Announce } from './contract';

export const announce: Announce = (text) => AccessibilityInfo.announceForAccessibility(text);
