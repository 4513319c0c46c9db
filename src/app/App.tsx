import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PlatformHosts } from '@/components/PlatformHosts/PlatformHosts';
import { I18nProvider } from '@/localization/I18nProvider';
import { hideSplashScreen } from '@/platform/splash/splash';
import { persistor, store } from '@/store/store';

import { ErrorBoundary } from './ErrorBoundary';
import { NavigatorWithCodePush } from './NavigatorWithCodePush';
import { PersistGate } from './PersistGate';

/** Everything that screens run inside, outermost first. */
export function App() {
  useEffect(hideSplashScreen, []);
  return (
    <ErrorBoundary>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <I18nProvider>
            <StatusBar barStyle="dark-content" />
            <SafeAreaProvider>
              <NavigatorWithCodePush />
              <PlatformHosts />
            </SafeAreaProvider>
          </I18nProvider>
        </PersistGate>
      </Provider>
    </ErrorBoundary>
  );
}
