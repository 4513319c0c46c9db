/*
 * Builds the navigation options of the phone number screen from its header title key.
 */
import { settingsFormOptions } from '@/components/SettingsForm/settingsFormOptions';

export const ConfirmPhoneNumberOptions = settingsFormOptions('settings.confirmPhoneNumber.ScreenHeaderName');
