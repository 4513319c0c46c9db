import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import type { ImageSourcePropType } from 'react-native';

import home from '@assets/icons/bottom_tab/home.webp';
import list from '@assets/icons/bottom_tab/list.webp';

import { isJapan } from '@/api/servers';
import { BottomBarIcon } from '@/components/BottomBarIcon/BottomBarIcon';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { isKnownRoute } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';

import { TestId } from './testId';

interface LabelOptions {
  /** How many labels share the bar; looked up when the label is drawn. */
  labelCount?: () => number;
  premium?: boolean;
  testID?: string;
}

const tab = (
  key: string,
  { labelCount = () => 4, premium, testID }: LabelOptions = {},
): MaterialTopTabNavigationOptions => ({
  tabBarButtonTestID: testID,
  // Without it, a screen reader says the route's name. The language is known only when the bar is drawn.
  get tabBarAccessibilityLabel() {
    return t(`searchResult.${key}`);
  },
  tabBarLabel: ({ focused }) => (
    <TabBarBottomLineLabel
      focused={focused}
      label={t(`searchResult.${key}`)}
      // The genres take a share once they are there.
      labelCount={labelCount() - (isKnownRoute(RouteName.GenreList) ? 0 : 1)}
      premium={premium}
    />
  ),
});

export const RecommendedOptions = tab('SearchResultWomanRecommended', { premium: true });
export const NewUsersOptions = tab('SearchResultWomanNewUsers', { premium: true, testID: TestId.NewUsers });
export const NewestLoginOptions = tab('SearchResultWomanNewestLogin', { premium: true });

export const RecommendedManOption = tab('SearchResultWomanRecommended', {
  premium: true,
  labelCount: () => (isJapan(countrySelector(getState())) ? 4 : 3),
});
export const NewestLoginResultManOption = tab('SearchResultWomanNewestLogin');
export const GoldVipResultManOption = tab('SearchResultManGoldVip');

const bottomTab = (image: ImageSourcePropType, key: string): BottomTabNavigationOptions => ({
  tabBarIcon: ({ focused }) => <BottomBarIcon hasTwin focused={focused} imageSource={image} label={t(key)} />,
});

/** The home's place among the bottom tabs: the first in Japan, a list beside the board elsewhere. */
export const SearchResultOptions = bottomTab(home, 'main.tab.Home');
export const GlobalSearchResultOptions = bottomTab(list, 'main.tab.List');
