import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { FrontView } from '@/components/FrontView/FrontView';
import { Layout } from '@/theme/layout';
import { theme } from '@/theme/theme';
import { Restrictable } from '@/widgets/Restriction/Restrictable';

import { TabBarLayout } from './layout';

/** The bar over lists that lie side by side: its labels mark the one in front themselves. */
export const topTabOptions = (background: string, tabCount: number): MaterialTopTabNavigationOptions => ({
  tabBarStyle: {
    backgroundColor: background,
    marginHorizontal: TabBarLayout.Margin / 2,
    elevation: 0,
    boxShadow: 'none',
    borderBottomWidth: 0.6,
    // On a dark ground, the line would be louder than the labels.
    borderBottomColor: (background === theme.colors.white.hex
      ? theme.colors.dividerColor
      : theme.colors.transparent
    ).hex,
  },
  // Left to the bar, the tabs pile up at its left whenever it comes back from under another screen.
  tabBarItemStyle: {
    width: (Layout.screen.width - TabBarLayout.Margin) / tabCount,
    padding: 0,
    minHeight: 44,
  },
  tabBarIndicatorStyle: { height: 0 },
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Browsers scroll what merely hides its rest, to bring what takes the keyboard into view, and nobody can scroll it back.
  tabs: Platform.OS === 'web' ? { overflow: 'clip' as ViewStyle['overflow'] } : {},
});

interface PageProps {
  route: { name: string };
  children: ReactElement;
}

/** The lists beside the one in front would otherwise take the Tab key, and push the bar out of sight. */
const Page = ({ route, children }: PageProps) => (
  <FrontView isInFront={useIsFocused()} style={styles.page}>
    {children}
    <Restrictable route={route} />
  </FrontView>
);

/** Every list under the bar is a page of its own. The back button leads to the one that the screen opens with. */
export const topTabs = {
  screenLayout: (page: PageProps) => <Page {...page} />,
  style: styles.tabs,
  backBehavior: 'initialRoute',
} as const;
