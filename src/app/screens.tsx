/**
 * Every screen that the navigators know, by its route, loaded when it is first opened. What its header
 * needs before that comes from the screen's `options` unit.
 */
import { lazy, type ComponentType } from 'react';

import { RouteName } from '@/routes/routeName';

/** Screens read their parameters from the route they are given. */
// oxlint-disable-next-line typescript/no-explicit-any -- navigators hand each screen its own props
type Screen = ComponentType<any>;

const screen = <Name extends string>(unit: () => Promise<Record<Name, Screen>>, name: Name) =>
  lazy(async () => ({ default: (await unit())[name] }));

export const screens = {
  // Signing up and in
  [RouteName.Welcome]: screen(() => import('@/screens/Welcome/Welcome'), 'Welcome'),
  [RouteName.Login]: screen(() => import('@/screens/Login/Login'), 'Login'),
  // Locked out, for now or for good
  [RouteName.PasscodeLock]: screen(() => import('@/screens/PinScreen/PinScreen'), 'PinScreen'),
  [RouteName.ForcedWithdrawal]: screen(
    () => import('@/screens/ForcedWithdrawal/ForcedWithdrawal'),
    'ForcedWithdrawal',
  ),
  // The member's own page
  [RouteName.MainUserProfile]: screen(
    () => import('@/screens/MainUserProfile/MainUserProfile'),
    'MainUserProfile',
  ),
  // Settings
  [RouteName.Settings]: screen(() => import('@/screens/Settings/Settings'), 'Settings'),
  // Pages of the service's web site
  [RouteName.WebPage]: screen(() => import('@/screens/WebPage/WebPage'), 'WebPage'),
};
