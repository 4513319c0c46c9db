/*
 * Describes the bottom tab to React Navigation.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

import invite from '@assets/icons/bottom_tab/friend_invite.webp';

import { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { t } from '@/localization/translate';

export const FriendIntroductionOptions: BottomTabNavigationOptions = {
  // The navigator passes `focused` and calls this again when it changes, so the label is
  // translated per call.
  tabBarIcon: ({ focused }) => (
    <BottomBarIcon hasTwin focused={focused} imageSource={invite} label={t('main.tab.ReferFriend')} />
  ),
};
