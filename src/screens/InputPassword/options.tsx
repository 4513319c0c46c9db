import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';

export const InputPasswordOptions = settingsFormOptions('settings.passwordSetting.ScreenHeaderName');
