import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';

import { FadeInView } from '@/components/FadeInView/FadeInView';
import { RouteName } from '@/routes/routeName';
import { AccessibilitySettingOptions } from '@/screens/AccessibilitySetting/options';
import { ConfirmPhoneNumberOptions } from '@/screens/ConfirmPhoneNumber/options';
import { InputAuthenticationCodeOptions } from '@/screens/InputAuthenticationCode/options';
import { InputPasswordOptions } from '@/screens/InputPassword/options';
import { InputPhoneNumberOptions } from '@/screens/InputPhoneNumber/options';
import { SettingEmailOptions } from '@/screens/SettingEmail/options';
import { SettingsOptions } from '@/screens/Settings/options';
import { useAppSelector } from '@/store/hooks';
import { theme } from '@/theme/theme';
import { getHeaderButtonLeft } from '@/widgets/HeaderButtons/HeaderButtonLeft';
import { getHeaderButtonRight } from '@/widgets/HeaderButtons/HeaderButtonRight';
import type { TabsRoute } from '@/widgets/HeaderButtons/focusedTab';
import { commonNavigatorScreenOption } from '@/widgets/StackHeader/commonNavigatorScreenOption';
import { getHeaderShown, getHeaderTitle, getTitleStyle } from '@/widgets/StackHeader/headerBuilders';
import { premiumMemberSelector } from '@/widgets/StackHeader/premiumLook';

import { MainBottomTab } from './MainBottomTab';
import { screenLayout } from './screenLayout';
import { screens } from './screens';

const Stack = createNativeStackNavigator();

const styles = StyleSheet.create({ fill: { flex: 1 }, header: { backgroundColor: theme.colors.white.hex } });

/** The tabs share one header, which follows the tab in front. */
const tabOptions = ({ route }: { route: TabsRoute }) => ({
  headerTitle: getHeaderTitle(route),
  ...getTitleStyle(route),
  headerShown: getHeaderShown(route),
  headerLeft: getHeaderButtonLeft(route),
  headerRight: getHeaderButtonRight(route),
});

/** Where a signed-in member spends nearly all the time: the tabs, and every screen opened over them. */
export function MainStackNavigator() {
  // The header of the tabs has the colours of the member's plan.
  useAppSelector(premiumMemberSelector);
  return (
    <FadeInView style={styles.fill}>
      <Stack.Navigator
        screenLayout={screenLayout}
        screenOptions={{
          ...commonNavigatorScreenOption(),
          // The colours of a plan belong to the tabs, wherever the member is while this is drawn.
          headerStyle: styles.header,
          headerTitleAlign: 'center',
          headerShown: true,
        }}
      >
        <Stack.Screen name={RouteName.BottomTabNavigator} component={MainBottomTab} options={tabOptions} />
        <Stack.Screen name={RouteName.Settings} component={screens.Settings} options={SettingsOptions} />
        <Stack.Screen
          name={RouteName.AccessibilitySetting}
          component={screens.AccessibilitySetting}
          options={AccessibilitySettingOptions}
        />
        <Stack.Screen
          name={RouteName.ChangePassword}
          component={screens.ChangePassword}
          options={InputPasswordOptions}
        />
        <Stack.Screen
          name={RouteName.ConfirmPhoneNumber}
          component={screens.ConfirmPhoneNumber}
          options={ConfirmPhoneNumberOptions}
        />
        <Stack.Screen
          name={RouteName.InputPhoneNumber}
          component={screens.InputPhoneNumber}
          options={InputPhoneNumberOptions}
        />
        <Stack.Screen
          name={RouteName.InputAuthenticationCode}
          component={screens.InputAuthenticationCode}
          options={InputAuthenticationCodeOptions}
        />
        <Stack.Screen
          name={RouteName.SettingEmail}
          component={screens.SettingEmail}
          options={SettingEmailOptions}
        />
      </Stack.Navigator>
    </FadeInView>
  );
}
