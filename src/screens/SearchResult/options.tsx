import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

import home from '@assets/icons/bottom_tab/home.webp';
import list from '@assets/icons/bottom_tab/list.webp';

import { Gender } from '@/api/gender';
import { isJapan } from '@/api/servers';
import { myProfileGenderSelector } from '@/features/mainUserProfile/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { t } from '@/localization/translate';
import { getState } from '@/store/instance';
import { bottomTab } from '@/widgets/BottomTab/bottomTab';
import { TabBarBottomLineLabel } from '@/widgets/TabBarLabel/TabBarLabels';

import { TestId } from './testId';

interface LabelOptions {
  premium?: boolean;
  testID?: string;
}

/** Men have four tabs everywhere, women the fourth in Japan alone. */
function labelCount(): number {
  const state = getState();
  return myProfileGenderSelector(state) === Gender.Man || isJapan(countrySelector(state)) ? 4 : 3;
}

const tab = (key: string, { premium, testID }: LabelOptions = {}): MaterialTopTabNavigationOptions => ({
  tabBarButtonTestID: testID,
  // Without it, a screen reader says the route's name. The language is known only when the bar is drawn.
  get tabBarAccessibilityLabel() {
    return t(key);
  },
  tabBarLabel: ({ focused }) => (
    <TabBarBottomLineLabel focused={focused} label={t(key)} labelCount={labelCount()} premium={premium} />
  ),
});

export const RecommendedOptions = tab('searchResult.SearchResultWomanRecommended', { premium: true });
export const GenreListOptions = tab('genreList.ScreenHeaderName', { premium: true });
export const NewUsersOptions = tab('searchResult.SearchResultWomanNewUsers', {
  premium: true,
  testID: TestId.NewUsers,
});
export const NewestLoginOptions = tab('searchResult.SearchResultWomanNewestLogin', { premium: true });

export const RecommendedManOption = RecommendedOptions;
export const NewestLoginResultManOption = tab('searchResult.SearchResultWomanNewestLogin');
export const GoldVipResultManOption = tab('searchResult.SearchResultManGoldVip');

/** The home's place among the bottom tabs: the first in Japan, a list beside the board elsewhere. */
export const SearchResultOptions = bottomTab({ image: home, name: 'main.tab.Home' });
export const GlobalSearchResultOptions = bottomTab({ image: list, name: 'main.tab.List' });
