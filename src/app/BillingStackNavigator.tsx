import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { RouteName } from '@/routes/routeName';
import { BillingOptions } from '@/screens/Billing/options';

import { screenLayout } from './screenLayout';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

/** The service's pages on which members buy. */
export const BillingStackNavigator = () => (
  <Stack.Navigator screenLayout={screenLayout}>
    <Stack.Screen name={RouteName.Billing} component={screens.Billing} options={BillingOptions} />
  </Stack.Navigator>
);
