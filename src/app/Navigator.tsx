import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { PasscodeStatus } from '@/features/numberScreen/actions';
import { usePasscodeLockStatus } from '@/features/numberScreen/usePasscodeLockStatus';
import { crashReports } from '@/platform/crashReports/crashReports';
import { onLink } from '@/platform/links/links';
import { currentRouteName, navigationRef } from '@/routes/navigationRef';
import { useAppSelector } from '@/store/hooks';
import { isPremiumRoute, premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

import { openIncoming } from './incomingLinks';
import { navigationTheme, navigationThemePremium } from './navigationThemes';
import { storeNavigationState, useRehydratedNavigation } from './useRehydratedNavigation';
import { RootStack } from './RootStack';
import { Splash } from './Splash';
import { useCounters } from './useCounters';

/** Holds what lives as long as the client, and decides whether its screens may show yet. */
export function Navigator() {
  const passcodeStatus = usePasscodeLockStatus();
  const { isReady, initialState, launchLink } = useRehydratedNavigation();
  const isPremium = useAppSelector(premiumMemberSelector);
  const [onMemberList, setOnMemberList] = useState(true);
  useCounters();
  useEffect(() => onLink(openIncoming), []);

  const onStateChange = useCallback((state: NavigationState | undefined) => {
    storeNavigationState(state);
    const route = currentRouteName();
    crashReports.breadcrumb(route ?? '');
    setOnMemberList(isPremiumRoute(route));
  }, []);

  if (!isReady || passcodeStatus === PasscodeStatus.Checking) return <Splash />;
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={initialState}
      onReady={() => launchLink && openIncoming(launchLink)}
      onStateChange={onStateChange}
      theme={isPremium && onMemberList ? navigationThemePremium : navigationTheme}
      documentTitle={{ formatter: () => 'Quorel' }}
    >
      <RootStack />
    </NavigationContainer>
  );
}
