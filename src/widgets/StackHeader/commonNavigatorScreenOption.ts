import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';

import { theme } from '@/theme/theme';

import { browserHeaderLeft } from './BrowserBack';
import { hasPremiumLook } from './premiumLook';

const { colors, fontSizes, fontWeights } = theme;

/** How a stack's header looks, worked out anew whenever the stack is drawn. */
export function commonNavigatorScreenOption() {
  const isPremium = hasPremiumLook();
  return {
    headerStyle: { backgroundColor: (isPremium ? colors.premiumAppBackground : colors.white).hex },
    headerShadowVisible: false,
    headerTintColor: (isPremium ? colors.white : colors.black).hex,
    ...(Platform.OS === 'web' && { headerLeft: browserHeaderLeft }),
    headerTitleStyle: {
      fontFamily: fontWeights.bold.fontName,
      fontSize: fontSizes.small.pixels,
      fontWeight: fontWeights.bold.numerical,
    },
  } satisfies NativeStackNavigationOptions;
}
