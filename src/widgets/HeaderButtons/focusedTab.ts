import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';

import { isIndonesia } from '@/api/servers';
import { RouteName } from '@/routes/routeName';
import { currentCountry } from '@/store/instance';

/** The screen that holds the bottom tabs. */
export type TabsRoute = RouteProp<Record<string, object | undefined>>;

/** The tab in front. Before the tabs have reported any state, it is the first one: a search tab, or the board. */
export const focusedTabOf = (route: TabsRoute): string =>
  getFocusedRouteNameFromRoute(route) ??
  (isIndonesia(currentCountry()) ? RouteName.BulletinBoard : RouteName.SearchResultMainScreen);

/** The search tab is named after whom it shows, and `SearchResultMainScreen` until the tabs have reported their state. */
const searchTabs: readonly string[] = [
  RouteName.SearchResultMainScreen,
  RouteName.SearchResultMan,
  RouteName.SearchResultWoman,
];

export const isSearchResultTab = (tab: string): boolean => searchTabs.includes(tab);
