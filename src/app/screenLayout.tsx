import { createContext, Suspense, use, useEffect, useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { FrontView } from '@/components/FrontView/FrontView';
import { Spinner } from '@/components/Spinner/Spinner';
import { Restrictable } from '@/widgets/Restriction/Restrictable';

import { ErrorBoundary } from './ErrorBoundary';

interface Layout {
  route: { key: string; name: string };
  children: ReactElement;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** A screen that is there in a moment shows no sign of waiting. */
const patienceMs = 500;

function Waiting() {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLong, patienceMs, true);
    return () => clearTimeout(timer);
  }, []);
  return isLong ? <Spinner style={styles.fill} /> : null;
}

const FrontTab = createContext<string | undefined>(undefined);

/** Browsers leave the other tabs below the one in front, where the Tab key would still find them. */
function TabView({ route, children }: { route: Layout['route']; children: ReactNode }) {
  const front = use(FrontTab);
  return (
    <FrontView isInFront={front === undefined || front === route.key} style={styles.fill}>
      {children}
    </FrontView>
  );
}

/** A tab covers the moment in which its code is loaded, and keeps its failures to itself. */
export const tabLayout = ({ route, children }: Layout) => (
  <TabView route={route}>
    <ErrorBoundary>
      <Suspense fallback={<Waiting />}>{children}</Suspense>
      <Restrictable route={route} />
    </ErrorBoundary>
  </TabView>
);

interface ScreenLayout extends Layout {
  navigation: { canGoBack: () => boolean; goBack: () => void };
}

/** As a tab, but a screen that lies over others can be left when it fails. */
export const screenLayout = ({ route, children, navigation }: ScreenLayout) => (
  <ErrorBoundary onLeave={navigation.canGoBack() ? navigation.goBack : undefined}>
    <Suspense fallback={<Waiting />}>{children}</Suspense>
    <Restrictable route={route} />
  </ErrorBoundary>
);

interface TabsLayout {
  state: { routes: { key: string }[]; index: number };
  children: ReactNode;
}

/** Tells the tab in front as it is drawn: `useNavigationState` misses one that another screen leads to. */
export const tabsLayout = ({ state: { routes, index }, children }: TabsLayout) => (
  <FrontTab value={routes[index]?.key}>{children}</FrontTab>
);

/** What is opened over the tabs leaves the one in front as it is. */
function InFront({ route, children }: Layout) {
  return use(FrontTab) === route.key ? children : null;
}

/** For tabs that start afresh on each visit. */
export const unmountedWhenLeft = ({ route, children }: Layout) => (
  <InFront route={route}>{tabLayout({ route, children })}</InFront>
);
