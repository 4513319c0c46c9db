/**
 * Every screen that the navigators know, loaded when it is first opened. Its options, which headers
 * need before that, come from the screen's `options` unit.
 */
import { lazy, type ComponentType } from 'react';

/** Screens read their parameters from the route they are given. */
// oxlint-disable-next-line typescript/no-explicit-any -- navigators hand each screen its own props
type Screen = ComponentType<any>;

const screen = <Name extends string>(unit: () => Promise<Record<Name, Screen>>, name: Name) =>
  lazy(async () => ({ default: (await unit())[name] }));

export const Login = screen(() => import('@/screens/Login/Login'), 'Login');
export const Settings = screen(() => import('@/screens/Settings/Settings'), 'Settings');
export const Welcome = screen(() => import('@/screens/Welcome/Welcome'), 'Welcome');
