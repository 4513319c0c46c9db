import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';

export const AccessibilitySettingOptions = settingsFormOptions(
  'settings.accessibilitySetting.ScreenHeaderName',
);
