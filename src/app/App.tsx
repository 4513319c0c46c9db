import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { afterPaint } from '@/components/afterPaint';
import { KeyboardHost } from '@/components/KeyboardSpace/KeyboardHost';
import { KeyboardSpace } from '@/components/KeyboardSpace/KeyboardSpace';
import { PlatformHosts } from '@/components/PlatformHosts/PlatformHosts';
import { I18nProvider } from '@/localization/I18nProvider';
import { hideSplashScreen } from '@/platform/splash/splash';
import { persistor, startWorkflows, store } from '@/store/store';

import { ErrorBoundary } from './ErrorBoundary';
import { MemberSockets } from './MemberSockets';
import { NavigatorWithCodePush } from './NavigatorWithCodePush';
import { begin, type Start } from './start';
import { useCallEndsWithWindow } from './useCallEndsWithWindow';

/** Begins before anything is drawn: the device takes its time to read what it keeps. */
let first: Promise<Start> | undefined = begin();

/**
 * Android may close the client's window and keep its code running. The next window is a start of its own, with another
 * link to open and a passcode to ask for.
 */
function nextStart(): Promise<Start> {
  const start = first ?? begin();
  first = undefined;
  return start;
}

/** Everything that screens run inside, outermost first. */
export function App() {
  const [start, setStart] = useState<Start>();
  useCallEndsWithWindow();
  useEffect(() => void nextStart().then(setStart), []);
  useEffect(() => {
    if (!start) return;
    hideSplashScreen();
    afterPaint(() => {
      void startWorkflows();
      void persistor.complete();
    });
  }, [start]);

  // No screen may ever take a signed-in member for a stranger: until all is known, the system's own picture stays.
  if (!start) return null;
  return (
    // What was opened at the start may be what failed.
    <ErrorBoundary onRestart={() => setStart({})}>
      <Provider store={store}>
        <MemberSockets />
        <I18nProvider>
          <StatusBar barStyle="dark-content" />
          <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
            <KeyboardHost>
              <KeyboardSpace>
                <NavigatorWithCodePush start={start} />
              </KeyboardSpace>
              <PlatformHosts />
            </KeyboardHost>
          </SafeAreaProvider>
        </I18nProvider>
      </Provider>
    </ErrorBoundary>
  );
}
