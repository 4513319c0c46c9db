/*
 * Shows a menu row plain and with its attention mark.
 */
import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { SettingsOption } from './SettingsOption';

/**
 * The row requires a handler; here a press has no effect.
 */
const ignore = () => undefined;

export const stories: Stories = {
  row: () => <SettingsOption settingsName={t('main.header.Settings')} onPress={ignore} />,
  'needs attention': () => (
    <SettingsOption settingsName={t('main.header.Notification')} onPress={ignore} activated />
  ),
};
