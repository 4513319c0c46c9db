import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { RouteName } from '@/routes/routeName';

import { screenLayout } from './screenLayout';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** From the first question to the confirmation code. */
export const RegistrationStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={RouteName.Registration} component={screens.Registration} />
    <Stack.Screen name={RouteName.ResetPhone} component={screens.ResetPhone} />
  </Stack.Navigator>
);
