import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';

import { RouteName } from '@/routes/routeName';

/** The screen that holds the bottom tabs. */
export type TabsRoute = RouteProp<Record<string, object | undefined>>;

/** The tab in front. Before the tabs have reported any state, a search tab counts as such. */
export const focusedTabOf = (route: TabsRoute): string =>
  getFocusedRouteNameFromRoute(route) ?? RouteName.SearchResultMainScreen;

/** The search tab that a member sees, by sex. */
export const isSearchResultTab = (tab: string): boolean =>
  tab === RouteName.SearchResultWoman || tab === RouteName.SearchResultMan;
