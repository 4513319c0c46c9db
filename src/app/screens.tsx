/**
 * Every screen that the navigators know, by its route, loaded when it is first opened. What its header
 * needs before that comes from the screen's `options` unit.
 */
import { addKnownRoutes } from '@/routes/knownRoutes';
import { RouteName } from '@/routes/routeName';
import { Welcome } from '@/screens/Welcome/Welcome';

import { lazyScreen as screen } from './lazyScreen';

/** Stacks within the root stack. */
export const navigators = {
  [RouteName.MainStack]: screen(() => import('./MainStackNavigator'), 'MainStackNavigator'),
  [RouteName.RegistrationStack]: screen(
    () => import('./RegistrationStackNavigator'),
    'RegistrationStackNavigator',
  ),
  [RouteName.BillingStack]: screen(() => import('./BillingStackNavigator'), 'BillingStackNavigator'),
  [RouteName.WebPageStack]: screen(() => import('./WebPageStackNavigator'), 'WebPageStackNavigator'),
};

export const screens = {
  // Signing up and in
  [RouteName.Welcome]: screen(async () => ({ Welcome }), 'Welcome'), // Visitors wait for no second file.
  [RouteName.Login]: screen(() => import('@/screens/Login/Login'), 'Login'),
  [RouteName.ForgotPassword]: screen(
    () => import('@/screens/ForgotPassword/ForgotPassword'),
    'ForgotPassword',
  ),
  [RouteName.ExampleUserListStack]: screen(
    () => import('@/screens/DummyUserList/DummyUserList'),
    'DummyUserList',
  ),
  // Locked out, for now or for good
  [RouteName.PasscodeLock]: screen(() => import('@/screens/PinScreen/PinScreen'), 'PinScreen'),
  [RouteName.ForcedWithdrawal]: screen(
    () => import('@/screens/ForcedWithdrawal/ForcedWithdrawal'),
    'ForcedWithdrawal',
  ),
  [RouteName.Registration]: screen(() => import('@/screens/Registration/Registration'), 'Registration'),
  [RouteName.ResetPhone]: screen(() => import('@/screens/ResetPhone/ResetPhone'), 'ResetPhone'),
  // Searching
  [RouteName.SearchResultWoman]: screen(
    () => import('@/screens/WomanResultTab/WomanResultTab'),
    'WomanResultTab',
  ),
  [RouteName.SearchResultMan]: screen(() => import('@/screens/ManResultTab/ManResultTab'), 'ManResultTab'),
  // The member's own page
  [RouteName.MainUserProfile]: screen(
    () => import('@/screens/MainUserProfile/MainUserProfile'),
    'MainUserProfile',
  ),
  // Completing a new profile
  [RouteName.ProfileRegistration]: screen(
    () => import('@/screens/ProfileRegistration/ProfileRegistration'),
    'ProfileRegistration',
  ),
  [RouteName.ExampleSentence]: screen(
    () => import('@/screens/ExampleSentence/ExampleSentence'),
    'ExampleSentence',
  ),
  [RouteName.CustomIconPresent]: screen(
    () => import('@/screens/CustomIconPresent/CustomIconPresent'),
    'CustomIconPresent',
  ),
  // Searching
  [RouteName.SearchFilter]: screen(() => import('@/screens/SearchFilter/SearchFilter'), 'SearchFilter'),
  // Settings
  [RouteName.AccessibilitySetting]: screen(
    () => import('@/screens/AccessibilitySetting/AccessibilitySetting'),
    'AccessibilitySetting',
  ),
  [RouteName.Settings]: screen(() => import('@/screens/Settings/Settings'), 'Settings'),
  [RouteName.ChangePassword]: screen(() => import('@/screens/InputPassword/InputPassword'), 'InputPassword'),
  [RouteName.ConfirmPhoneNumber]: screen(
    () => import('@/screens/ConfirmPhoneNumber/ConfirmPhoneNumber'),
    'ConfirmPhoneNumber',
  ),
  [RouteName.InputPhoneNumber]: screen(
    () => import('@/screens/InputPhoneNumber/InputPhoneNumber'),
    'InputPhoneNumber',
  ),
  [RouteName.InputAuthenticationCode]: screen(
    () => import('@/screens/InputAuthenticationCode/InputAuthenticationCode'),
    'InputAuthenticationCode',
  ),
  [RouteName.SettingEmail]: screen(() => import('@/screens/SettingEmail/SettingEmail'), 'SettingEmail'),
  // Pages of the service's web site
  [RouteName.WebPage]: screen(() => import('@/screens/WebPage/WebPage'), 'WebPage'),
  [RouteName.Billing]: screen(() => import('@/screens/Billing/Billing'), 'Billing'),
};

const all = { ...navigators, ...screens };
addKnownRoutes(Object.keys(all), all);
