import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

import calendar from '@assets/icons/bottom_tab/calender.webp';

import { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { t } from '@/localization/translate';

import { TestId } from './testId';

export const BulletinBoardOptions: BottomTabNavigationOptions = {
  tabBarButtonTestID: TestId.BulletinBoardBottomMenuButton,
  tabBarIcon: ({ focused }) => (
    <BottomBarIcon hasTwin focused={focused} imageSource={calendar} label={t('main.tab.Post')} />
  ),
};
