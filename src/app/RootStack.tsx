import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { isBannedSelector, isLoggedInSelector } from '@/features/login/selectors';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import { RouteName } from '@/routes/routeName';
import { ProfileRegistrationOptions } from '@/screens/ProfileRegistration/options';
import { SearchFilterOptions } from '@/screens/SearchFilter/options';
import type { RootState } from '@/store/rootReducer';
import { useAppSelector } from '@/store/hooks';

import { screenLayout } from './screenLayout';
import { navigators, screens } from './screens';

const Stack = createNativeStackNavigator();

/** Each standing has screens of its own, and only theirs are set up: a change of it replaces them all. */
const stackScreens = {
  locked: () => <Stack.Screen name={RouteName.PasscodeLock} component={screens.PasscodeLock} />,
  signedIn: () => (
    <>
      <Stack.Screen name={RouteName.MainStack} component={navigators.MainStack} />
      <Stack.Screen name={RouteName.BillingStack} component={navigators.BillingStack} />
      <Stack.Screen
        name={RouteName.SearchFilter}
        component={screens.SearchFilter}
        options={SearchFilterOptions}
      />
      <Stack.Screen
        name={RouteName.ProfileRegistration}
        component={screens.ProfileRegistration}
        options={ProfileRegistrationOptions}
      />
      <Stack.Screen name={RouteName.ExampleSentence} component={screens.ExampleSentence} />
      <Stack.Screen name={RouteName.CustomIconPresent} component={screens.CustomIconPresent} />
    </>
  ),
  banned: () => <Stack.Screen name={RouteName.ForcedWithdrawal} component={screens.ForcedWithdrawal} />,
  signedOut: () => (
    <>
      <Stack.Screen name={RouteName.Welcome} component={screens.Welcome} />
      <Stack.Screen name={RouteName.RegistrationStack} component={navigators.RegistrationStack} />
      <Stack.Screen name={RouteName.Login} component={screens.Login} />
      <Stack.Screen name={RouteName.ForgotPassword} component={screens.ForgotPassword} />
      <Stack.Screen name={RouteName.ExampleUserListStack} component={screens.ExampleUserListStack} />
    </>
  ),
};

function standingSelector(state: RootState): keyof typeof stackScreens {
  if (isLoggedInSelector(state)) {
    return passcodeStatusSelector(state) === PasscodeStatus.Locked ? 'locked' : 'signedIn';
  }
  return isBannedSelector(state) ? 'banned' : 'signedOut';
}

export const RootStack = () => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false, presentation: 'modal' }}>
    {stackScreens[useAppSelector(standingSelector)]()}
    <Stack.Screen name={RouteName.WebPageStack} component={navigators.WebPageStack} />
  </Stack.Navigator>
);
