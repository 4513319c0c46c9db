import { DefaultTheme, type Theme } from '@react-navigation/native';

import { theme } from '@/theme/theme';

const onGround = (background: string): Theme => ({
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background },
});

export const navigationTheme = onGround(theme.colors.generalAppBackground.hex);
export const navigationThemePremium = onGround(theme.colors.premiumAppBackground.hex);
