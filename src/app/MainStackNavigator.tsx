import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { RouteName } from '@/routes/routeName';

import { screenLayout } from './screenLayout';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** Where a signed-in member spends nearly all the time: the tabs, and every screen opened over them. */
export const MainStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout}>
    <Stack.Screen name={RouteName.Settings} component={screens.Settings} />
  </Stack.Navigator>
);
