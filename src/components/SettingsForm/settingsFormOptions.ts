import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

/** The header of a screen below the settings menu; its title is looked up whenever the screen is shown. */
export const settingsFormOptions = (titleKey: string) => (): NativeStackNavigationOptions => ({
  title: t(titleKey),
  headerBackButtonDisplayMode: 'minimal',
  headerTintColor: theme.colors.black.hex,
});
