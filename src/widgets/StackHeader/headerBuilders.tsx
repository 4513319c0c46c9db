/** The header of the screen that holds the bottom tabs: it changes with the tab in front. */
import type { ComponentProps } from 'react';

import { Text } from '@/components/Text/Text';
import { t } from '@/localization/translate';
import { RouteName } from '@/routes/routeName';
import { getState } from '@/store/instance';
import { theme } from '@/theme/theme';
import { focusedTabOf, isSearchResultTab, type TabsRoute } from '@/widgets/HeaderButtons/focusedTab';

import { commonNavigatorScreenOption } from './commonNavigatorScreenOption';
import { premiumMemberSelector } from './premiumLook';

/**
 * Tabs without an entry give undefined here, and getHeaderTitle then draws nothing instead of
 * passing a missing key to t.
 */
const titleKeys: Partial<Record<string, string>> = {
  [RouteName.SearchFilter]: 'searchFilter.ScreenHeaderName',
  [RouteName.BulletinBoard]: 'bulletinBoard.ScreenHeaderName',
  [RouteName.Likes]: 'likes.ScreenHeaderName',
  [RouteName.MainUserProfile]: 'mainUserProfile.ScreenHeaderName',
};

/**
 * Works in two steps: the route is bound first, and the function it returns draws the title from
 * Text props. The tab in front is worked out each time that inner function runs, not when the
 * route is bound.
 */
export const getHeaderTitle = (route: TabsRoute) => (props: ComponentProps<typeof Text>) => {
  const key = titleKeys[focusedTabOf(route)];
  return key ? <Text {...props}>{t(key)}</Text> : null;
};

/**
 * The plan is read with getState and not through a hook, so the style is a snapshot: a later
 * change of plan shows only when this is called again.
 */
export function getTitleStyle(route: TabsRoute) {
  const { black, premiumAppBackground, white } = theme.colors;
  if (!isSearchResultTab(focusedTabOf(route))) {
    const { headerTitleStyle } = commonNavigatorScreenOption();
    return { headerStyle: { backgroundColor: white.hex }, headerTintColor: black.hex, headerTitleStyle };
  }
  // By the tab in front: the route on screen may still be the one before.
  const isPremium = premiumMemberSelector(getState());
  // A premium member gets white text on premiumAppBackground, and anybody else dark gray on white.
  // Ground and tint must change together to stay readable.
  return {
    headerStyle: { backgroundColor: (isPremium ? premiumAppBackground : white).hex },
    headerTintColor: (isPremium ? white : theme.colors.darkGray).hex,
    headerTitleStyle: {
      fontFamily: theme.fontWeights.bold.fontName,
      fontSize: theme.fontSizes.large.pixels,
      fontWeight: theme.fontWeights.bold.numerical,
    },
  };
}

export const getHeaderShown = (route: TabsRoute): boolean => {
  const tab = focusedTabOf(route);
  return tab !== RouteName.Messages && tab !== RouteName.FriendIntroduction;
};
