import type {
  MaterialTopTabBarProps,
  MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';

import { FrontView } from '@/components/FrontView/FrontView';
import { TurnsSideways } from '@/components/List/sideways';
import { Pressable } from '@/components/Pressable/Pressable';
import { theme } from '@/theme/theme';
import { Restrictable } from '@/widgets/Restriction/Restrictable';

import { EarlyFront } from './EarlyFront';
import { TabBarLayout } from './layout';

/** What the bar over lists that lie side by side stands on. */
export const topTabOptions = (background: string): MaterialTopTabNavigationOptions => ({
  tabBarStyle: {
    backgroundColor: background,
    // On a dark ground, the line would be louder than the labels.
    borderBottomColor: (background === theme.colors.white.hex
      ? theme.colors.dividerColor
      : theme.colors.transparent
    ).hex,
  },
});

const isInBrowser = Platform.OS === 'web';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginHorizontal: TabBarLayout.Margin / 2, borderBottomWidth: 0.6 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 44 },
  // A mouse would mark words where it is meant to turn the page.
  page: { flex: 1, ...(isInBrowser && ({ userSelect: 'none' } as object)) },
  // Browsers scroll what merely hides its rest, to bring what takes the keyboard into view, and nobody can scroll it back.
  tabs: isInBrowser ? { overflow: 'clip' as ViewStyle['overflow'] } : {},
});

/** Its labels mark the list in front themselves, and dim at once under a finger, long before the next list is there. */
function Bar(bar: MaterialTopTabBarProps) {
  const { state, descriptors, navigation, jumpTo } = bar;
  const front = state.routes[state.index]?.key;
  const optionsOf = (key = '') => descriptors[key]?.options ?? {};
  const press = (target: string) => {
    const isAgain = target === front;
    const data = { behavior: { scrollToTop: isAgain, popToTop: isAgain } };
    const event = navigation.emit({ type: 'tabPress', target, data, canPreventDefault: true });
    if (!event.defaultPrevented) jumpTo(target);
  };
  return (
    <View accessibilityRole="tablist" style={[styles.bar, optionsOf(front).tabBarStyle]}>
      {state.routes.map(({ key, name }) => {
        const { tabBarLabel, tabBarAccessibilityLabel, tabBarButtonTestID } = optionsOf(key);
        const focused = key === front;
        return (
          <Pressable
            key={key}
            role="tab"
            aria-selected={focused}
            accessibilityLabel={tabBarAccessibilityLabel}
            testID={tabBarButtonTestID}
            style={styles.tab}
            onPress={() => press(key)}
          >
            {typeof tabBarLabel === 'function' && tabBarLabel({ focused, color: '', children: name })}
          </Pressable>
        );
      })}
      <EarlyFront {...bar} />
    </View>
  );
}

interface PageProps {
  route: { name: string };
  children: ReactElement;
}

/** The lists beside the one in front would otherwise take the Tab key, and push the bar out of sight. */
const Page = ({ route, children }: PageProps) => (
  <TurnsSideways value>
    <FrontView isInFront={useIsFocused()} style={styles.page}>
      {children}
      <Restrictable route={route} />
    </FrontView>
  </TurnsSideways>
);

/** Every list under the bar is a page of its own. The back button leads to the one that the screen opens with. */
export const topTabs = {
  tabBar: (bar: MaterialTopTabBarProps) => <Bar {...bar} />,
  screenLayout: (page: PageProps) => <Page {...page} />,
  style: styles.tabs,
  backBehavior: 'initialRoute',
} as const;
