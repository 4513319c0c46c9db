import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PlatformHosts } from '@/components/PlatformHosts/PlatformHosts';
import { I18nProvider } from '@/localization/I18nProvider';
import { hideSplashScreen } from '@/platform/splash/splash';
import { store } from '@/store/store';

import { ErrorBoundary } from './ErrorBoundary';
import { NavigatorWithCodePush } from './NavigatorWithCodePush';
import { begin, type Start } from './start';

/** Everything that screens run inside, outermost first. */
export function App() {
  const [start, setStart] = useState<Start>();
  useEffect(() => void begin().then(setStart), []);
  useEffect(() => {
    if (start) hideSplashScreen();
  }, [start]);

  // No screen may ever take a signed-in member for a stranger: until all is known, the system's own picture stays.
  if (!start) return null;
  return (
    <ErrorBoundary>
      <Provider store={store}>
        <I18nProvider>
          <StatusBar barStyle="dark-content" />
          <SafeAreaProvider>
            <NavigatorWithCodePush start={start} />
            <PlatformHosts />
          </SafeAreaProvider>
        </I18nProvider>
      </Provider>
    </ErrorBoundary>
  );
}
