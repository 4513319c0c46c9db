import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { callsSelector } from '@/features/calls/selectors';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { IncomingCallNotification } from '@/widgets/Calls/IncomingCallNotification';
import { putDeckAside } from '@/widgets/DailyPickup/openPickup';

import { screenLayout } from './screenLayout';
import { pickupStack } from './screens';
import { drawn } from './stack';

const Stack = createNativeStackNavigator();

/** A deck that fails to draw is done with: going back alone would lead into it again. */
const deckLayout = (screen: Parameters<typeof screenLayout>[0]) =>
  screenLayout(
    screen.route.name === RouteName.DailyPickup
      ? { ...screen, navigation: { canGoBack: () => true, goBack: putDeckAside } }
      : screen,
  );

/** The day's deck. It opens by itself, so calls are seen over it; whoever is in one finds it in the main stack. */
export function DailyPickupNavigator() {
  const isInCall = useAppSelector(callsSelector) !== undefined;
  useEffect(() => {
    if (isInCall) putDeckAside();
  }, [isInCall]);
  return (
    <>
      <Stack.Navigator screenLayout={deckLayout} screenOptions={{ headerShown: false }}>
        {drawn(Stack, pickupStack)}
      </Stack.Navigator>
      <IncomingCallNotification />
    </>
  );
}
