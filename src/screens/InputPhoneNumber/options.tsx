import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';

export const InputPhoneNumberOptions = settingsFormOptions('settings.inputPhoneNumber.ScreenHeaderName');
