import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { isBannedSelector, isLoggedInSelector } from '@/features/login/selectors';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import type { RootState } from '@/store/rootReducer';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';
import { BelowCallBar } from '@/widgets/Calls/CallBar';

import { screenLayout } from './screenLayout';
import { forEverybody, standings } from './screens';
import { drawn } from './stack';

const Stack = createNativeStackNavigator();

function standingSelector(state: RootState): keyof typeof standings {
  if (isLoggedInSelector(state)) {
    return passcodeStatusSelector(state) === PasscodeStatus.Locked ? 'locked' : 'signedIn';
  }
  return isBannedSelector(state) ? 'banned' : 'signedOut';
}

type RootScreen = Parameters<typeof screenLayout>[0] & {
  navigation: { getState: () => { routes: { key: string }[] } };
};

/** A call has its own screen in the main stack. Whatever covers that tells of it in a bar: the passcode, a purchase page. */
function rootLayout(screen: RootScreen) {
  const { route, navigation } = screen;
  if (route.name === RouteName.MainStack) return screenLayout(screen);
  const isOverOthers = navigation.getState().routes[0]?.key !== route.key;
  return <BelowCallBar isOverOthers={isOverOthers}>{screenLayout(screen)}</BelowCallBar>;
}

/** A change of standing replaces all screens, also those that every standing has. */
export function RootStack() {
  const standing = useAppSelector(standingSelector);
  return (
    <Stack.Navigator screenLayout={rootLayout} screenOptions={{ headerShown: false, presentation: 'modal' }}>
      {drawn(Stack, standings[standing])}
      {drawn(Stack, forEverybody, standing)}
    </Stack.Navigator>
  );
}
