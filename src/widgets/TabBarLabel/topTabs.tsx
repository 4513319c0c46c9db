import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ComponentRef, type ReactElement } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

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

const styles = StyleSheet.create({ page: { flex: 1 } });

interface PageProps {
  route: { name: string };
  children: ReactElement;
}

function Page({ route, children }: PageProps) {
  const page = useRef<ComponentRef<typeof View>>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    // A browser's Tab key would lead into the lists beside the one in front, and push the bar out of sight.
    if (Platform.OS === 'web' && page.current) Object.assign(page.current, { inert: !isFocused });
  }, [isFocused]);
  return (
    <View ref={page} style={styles.page}>
      {children}
      <Restrictable route={route} />
    </View>
  );
}

/** Every list under the bar is a page of its own. */
export const topTabLayout = (page: PageProps) => <Page {...page} />;
