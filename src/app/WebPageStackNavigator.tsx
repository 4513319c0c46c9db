import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { RouteName } from '@/routes/routeName';
import { WebPageOptions } from '@/screens/WebPage/options';

import { screenLayout } from './screenLayout';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** Pages of the service's web site; members of every standing may open them. */
export const WebPageStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout}>
    <Stack.Screen name={RouteName.WebPage} component={screens.WebPage} options={WebPageOptions} />
  </Stack.Navigator>
);
