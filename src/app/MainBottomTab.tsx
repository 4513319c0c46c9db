import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { RouteName } from '@/routes/routeName';
import { MainUserProfileOptions } from '@/screens/MainUserProfile/options';
import { theme } from '@/theme/theme';

import { screenLayout, unmountedWhenLeft } from './screenLayout';
import { screens } from './screens';

const Tab = createBottomTabNavigator();

const screenOptions = {
  headerShown: false,
  tabBarShowLabel: false,
  tabBarStyle: {
    height: 58,
    borderTopColor: theme.colors.dividerColor.hex,
    backgroundColor: theme.colors.white.hex,
  },
  tabBarIconStyle: { width: '100%', height: '100%' },
} as const;

/** The tabs of a signed-in member; which there are depends on sex and country. */
export const MainBottomTab = () => (
  <Tab.Navigator screenLayout={screenLayout} screenOptions={screenOptions}>
    <Tab.Screen
      name={RouteName.MainUserProfile}
      component={screens.MainUserProfile}
      options={MainUserProfileOptions}
      layout={unmountedWhenLeft}
    />
  </Tab.Navigator>
);
