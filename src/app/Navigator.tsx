import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isInOwnLiveSelector } from '@/features/live/selectors';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { usePasscodeLockStatus } from '@/features/numberScreen/usePasscodeLockStatus';
import { useCheckAppointments } from '@/features/schedule/useCheckAppointments';
import { startLiveNotification } from '@/features/startLiveNotification/actions';
import { startLiveInfoSelector } from '@/features/startLiveNotification/selectors';
import { crashReports } from '@/platform/crashReports/crashReports';
import { onLink } from '@/platform/links/links';
import { currentRouteName, navigationRef } from '@/routes/navigationRef';
import { useAppSelector } from '@/store/hooks';
import { dispatch, getState } from '@/store/instance';
import { isPremiumRoute, premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

import { openIncoming, openUnasked, openWaiting } from './incomingLinks';
import { noticingPresses } from './lastPress';
import { screenInFront, storeNavigationState } from './navigationState';
import { navigationTheme, navigationThemePremium } from './navigationThemes';
import { RootStack } from './RootStack';
import { SecondPress } from './SecondPress';
import { Splash } from './Splash';
import type { Start } from './start';

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** Holds what lives as long as the client, and decides whether its screens may show yet. */
export function Navigator({ start }: { start: Start }) {
  const passcodeStatus = usePasscodeLockStatus();
  const isPremium = useAppSelector(premiumMemberSelector);
  const [onMemberList, setOnMemberList] = useState(true);
  const [inFront, setInFront] = useState<string>();
  useCheckAppointments();
  useEffect(() => onLink(openIncoming), []);
  useEffect(() => {
    const { launchLink } = start;
    if (launchLink) openUnasked(launchLink);
  }, [start]);

  // The room is left first, and its live is over a moment later.
  const isInOwnLive = useAppSelector(isInOwnLiveSelector);
  useEffect(() => {
    if (!isInOwnLive) openWaiting();
  }, [isInOwnLive]);

  const onStateChange = useCallback((state: NavigationState | undefined) => {
    storeNavigationState(state);
    const route = currentRouteName();
    crashReports.breadcrumb(route ?? '');
    setOnMemberList(isPremiumRoute(route));
    setInFront(screenInFront(state));
    openWaiting();
    // Whoever goes on to another screen has seen the news.
    if (startLiveInfoSelector(getState())) dispatch(startLiveNotification());
  }, []);

  const [initialState, setInitialState] = useState(start.initialState);
  const onReady = useCallback(() => {
    // Only the first screens go on where the last run ended: those after a lock or a sign-out begin afresh.
    setInitialState(undefined);
    storeNavigationState(navigationRef.getRootState());
    openWaiting();
  }, []);

  if (passcodeStatus === PasscodeStatus.Checking) return <Splash />;
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={initialState}
      onReady={onReady}
      onStateChange={onStateChange}
      theme={isPremium && onMemberList ? navigationThemePremium : navigationTheme}
      documentTitle={{ formatter: () => 'Quorel' }}
    >
      <View {...noticingPresses} role="main" style={styles.fill}>
        <RootStack />
        <SecondPress key={inFront} />
      </View>
    </NavigationContainer>
  );
}
