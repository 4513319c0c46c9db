import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { t } from '@/localization/translate';

export const SettingsOptions = (): NativeStackNavigationOptions => ({
  title: t('settings.titles.ScreenHeaderName'),
  headerBackButtonDisplayMode: 'minimal',
});
