/*
 * Shows the header button plain and with the alert mark, which also adds a hint to the spoken
 * label.
 */
import setting from '@assets/icons/navigation_header/setting.webp';

import type { Stories } from '@/catalogue/stories';
import { t } from '@/localization/translate';

import { NavigationHeaderIcon } from './NavigationHeaderIcon';

export const stories: Stories = {
  Plain: () => <NavigationHeaderIcon iconSource={setting} accessibilityLabel={t('main.header.Settings')} />,
  'Needs a look': () => (
    <NavigationHeaderIcon iconSource={setting} accessibilityLabel={t('main.header.Settings')} isAlertShowed />
  ),
};
