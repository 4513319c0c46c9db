import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

import { theme } from '@/theme/theme';
import { TabBarLayout } from '@/widgets/TabBarLabel/layout';

/** The bar over the home's lists: its labels mark the one in front themselves. */
export const topTabOptions = (background: string): MaterialTopTabNavigationOptions => ({
  tabBarStyle: {
    backgroundColor: background,
    marginHorizontal: TabBarLayout.Margin / 2,
    elevation: 0,
    boxShadow: 'none',
    borderBottomWidth: 0.6,
    borderBottomColor: theme.colors.dividerColor.hex,
  },
  tabBarItemStyle: { padding: 0, minHeight: 44 },
  tabBarIndicatorStyle: { height: 0 },
});
