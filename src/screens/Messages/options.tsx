/*
 * Gives the tab navigator an icon for Talk that follows the unread count in the store by itself.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

import message from '@assets/icons/bottom_tab/message.webp';

import { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { unreadMessageCountSelector } from '@/features/messages/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { TestID } from './testId';

/**
 * The test ID is left out while the tab is focused. The badge shows 99 as it is and 100 as "99+".
 */
function TalkIcon({ focused }: { focused: boolean }) {
  const unread = useAppSelector(unreadMessageCountSelector);
  return (
    <BottomBarIcon
      hasTwin
      focused={focused}
      imageSource={message}
      label={t('main.tab.Talk')}
      badge={unread > 99 ? '99+' : unread > 0 ? String(unread) : ''}
      testID={focused ? undefined : TestID.MessagesTabIcon}
    />
  );
}

export const MessagesOptions: BottomTabNavigationOptions = {
  // Rendered as a component, because the store hook inside needs one to belong to.
  tabBarIcon: ({ focused }) => <TalkIcon focused={focused} />,
};
