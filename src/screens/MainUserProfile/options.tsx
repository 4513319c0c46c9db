/*
 * Gives the tab navigator an icon for My Page that follows the unread count in the store.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

import mypage from '@assets/icons/bottom_tab/mypage.webp';

import { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { unreadNotificationCountSelector } from '@/features/mainUserProfile/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

/**
 * A component of its own, since useAppSelector is a hook and must run inside one; tabBarIcon
 * merely renders it and passes the focus on.
 */
function MyPageIcon({ focused }: { focused: boolean }) {
  const hasNews = useAppSelector(unreadNotificationCountSelector) !== 0;
  return (
    <BottomBarIcon
      hasTwin
      focused={focused}
      imageSource={mypage}
      label={t('main.tab.MyPage')}
      badge={hasNews ? 'N' : ''}
    />
  );
}

export const MainUserProfileOptions: BottomTabNavigationOptions = {
  tabBarIcon: ({ focused }) => <MyPageIcon focused={focused} />,
};
