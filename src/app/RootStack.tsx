import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { isLoggedInSelector } from '@/features/login/selectors';
import { RouteName } from '@/routes/routeName';
import { useAppSelector } from '@/store/hooks';

import { MainStackNavigator } from './MainStackNavigator';
import { screenLayout } from './screenLayout';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** The screens that exist for a member of this standing; a change of it replaces them all. */
export function RootStack() {
  const isLoggedIn = useAppSelector(isLoggedInSelector);
  return (
    <Stack.Navigator
      screenLayout={screenLayout}
      screenOptions={{ headerShown: false, presentation: 'modal' }}
    >
      {isLoggedIn ? (
        <Stack.Screen name={RouteName.MainStack} component={MainStackNavigator} />
      ) : (
        <>
          <Stack.Screen name={RouteName.Welcome} component={screens.Welcome} />
          <Stack.Screen name={RouteName.Login} component={screens.Login} />
        </>
      )}
    </Stack.Navigator>
  );
}
