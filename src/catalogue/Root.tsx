/*
 * Wraps a stack of two screens, the list and a single component, in the providers for the store,
 * the texts and the safe areas. Nothing is drawn until the texts are configured. `PlatformHosts`
 * stands beside the navigator and not in a screen, so it stays mounted when the screen changes.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PlatformHosts } from '@/components/PlatformHosts/PlatformHosts';
import { I18nProvider } from '@/localization/I18nProvider';
import { setI18nConfig } from '@/localization/translate';
import { teachMouse } from '@/platform/mouse/mouse';
import { hideSplashScreen } from '@/platform/splash/splash';
import { navigationRef } from '@/routes/navigationRef';

import { ComponentList } from './ComponentList';
import { ComponentScreen } from './ComponentScreen';
import { mockStore } from './mockStore';

teachMouse();

const Stack = createNativeStackNavigator();

/** In the browser each component has an address of its own. */
const linking = {
  prefixes: [],
  config: {
    initialRouteName: 'Components',
    screens: { Components: '', Component: 'components/:name' },
  },
};

/**
 * The address `components/Tag` gives the title "Tag". `String` is needed because `in` tells only
 * that the param exists, not its type.
 */
const titleOf = ({ route }: { route: { params?: object } }) => ({
  title: route.params && 'name' in route.params ? String(route.params.name) : '',
});

/** The component catalogue: it takes the client's place in a build with STORYBOOK set. */
export function Root() {
  const [hasTexts, setHasTexts] = useState(false);
  useEffect(() => {
    hideSplashScreen();
    // `Promise.resolve` takes a plain value as well as a promise, so the flag is set in a later
    // step either way.
    void Promise.resolve(setI18nConfig()).then(() => setHasTexts(true));
  }, []);
  // Components call `t` while they render, as the badges do for their labels, so the whole tree
  // waits.
  if (!hasTexts) return null;
  return (
    <Provider store={mockStore}>
      <I18nProvider>
        <SafeAreaProvider>
          <NavigationContainer ref={navigationRef} linking={linking}>
            <Stack.Navigator>
              <Stack.Screen name="Components" component={ComponentList} />
              <Stack.Screen name="Component" component={ComponentScreen} options={titleOf} />
            </Stack.Navigator>
          </NavigationContainer>
          <PlatformHosts />
        </SafeAreaProvider>
      </I18nProvider>
    </Provider>
  );
}
