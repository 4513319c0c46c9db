import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';

export const InputAuthenticationCodeOptions = settingsFormOptions(
  'settings.authenticationCode.ScreenHeaderName',
);
