import setting from '@assets/icons/navigation_header/setting.webp';

import type { Stories } from '@/catalogue/stories';

import { NavigationHeaderIcon } from './NavigationHeaderIcon';

export const stories: Stories = {
  Plain: () => <NavigationHeaderIcon iconSource={setting} />,
  'Needs a look': () => <NavigationHeaderIcon iconSource={setting} isAlertShowed />,
};
