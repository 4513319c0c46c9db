import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

import heart from '@assets/icons/bottom_tab/heart.webp';

import { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { unreadLikesCountSelector } from '@/features/likes/selectors';
import { t } from '@/localization/translate';
import { useAppSelector } from '@/store/hooks';

import { TestId } from './testId';

function LikesIcon({ focused }: { focused: boolean }) {
  const hasNews = useAppSelector((state) => unreadLikesCountSelector(state) > 0);
  return (
    <BottomBarIcon
      hasTwin
      focused={focused}
      imageSource={heart}
      label={t('main.tab.Like')}
      badge={hasNews ? 'N' : ''}
    />
  );
}

export const LikesOptions: BottomTabNavigationOptions = {
  tabBarButtonTestID: TestId.LikesBottomMenuButton,
  tabBarIcon: ({ focused }) => <LikesIcon focused={focused} />,
};
