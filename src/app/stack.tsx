import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';

import type { RouteName } from '@/routes/routeName';

import type { Entry, Group } from './lazyScreen';
import { screenLayout } from './screenLayout';

type Navigator = Pick<ReturnType<typeof createNativeStackNavigator>, 'Screen'>;

/** A group of the table as the children of a navigator. */
export const drawn = ({ Screen }: Navigator, group: Group, navigationKey?: string) =>
  Object.entries(group).map(([name, { component, options }]) => (
    <Screen key={name} name={name} component={component} options={options} navigationKey={navigationKey} />
  ));

/** A stack that is nothing but its screens. Whoever names it means the first one. */
export function stack(screens: Group, screenOptions?: () => NativeStackNavigationOptions): Entry {
  const Stack = createNativeStackNavigator();
  const StackNavigator = () => (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={screenOptions?.()}>
      {drawn(Stack, screens)}
    </Stack.Navigator>
  );
  const [[first, { load }]] = Object.entries(screens) as [[RouteName, Entry]];
  // Within another stack, only this one draws a header.
  return { component: StackNavigator, load, screens, first, options: () => ({ headerShown: false }) };
}
