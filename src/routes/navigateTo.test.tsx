/*
 * Runs the navigation functions against real React Navigation navigators with empty screens, and
 * compares what is open afterwards. The route table is filled once, when the module loads, and has
 * to describe the same tree as the components. Before each test a new container is mounted and
 * attached to navigationRef, through which the functions send their actions. A test then moves
 * step by step and reads the state as one line of text.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { addKnownRoutes } from './knownRoutes';
import { closeRoute, navigateTo, openAnother, startOverAt } from './navigateTo';
import { navigationRef } from './navigationRef';
import { canOpen } from './ways';

const Root = createNativeStackNavigator();
const Main = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const Editing = createNativeStackNavigator();

const Screen = () => null;
/**
 * SearchResultMan is missing here on purpose, though it is registered below: the test of canOpen
 * needs a route that is known but not mounted.
 */
const BottomTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="SearchResultWoman" component={Screen} />
    <Tabs.Screen name="MainUserProfile" component={Screen} />
  </Tabs.Navigator>
);
const MainStack = () => (
  <Main.Navigator>
    <Main.Screen name="BottomTabNavigator" component={BottomTabs} />
    <Main.Screen name="ProfileDetail" component={Screen} />
    <Main.Screen name="Settings" component={Screen} />
  </Main.Navigator>
);
const EditingStack = () => (
  <Editing.Navigator>
    <Editing.Screen name="EditTweet" component={Screen} />
    <Editing.Screen name="ProfileDetail" component={Screen} />
  </Editing.Navigator>
);

/**
 * Builds the way from the outermost navigator down to the route itself: MainUserProfile gets
 * MainStack, BottomTabNavigator, MainUserProfile. navigateTo starts at the first name and nests
 * the others as `screen` parameters.
 */
const within =
  (...parents: string[]) =>
  (name: string) => ({ way: [...parents, name] });
addKnownRoutes(['MainStack', 'EditUserProfileNavigator']);
addKnownRoutes(['BottomTabNavigator', 'ProfileDetail', 'Settings'], within('MainStack'));
addKnownRoutes(
  ['SearchResultWoman', 'SearchResultMan', 'MainUserProfile'],
  within('MainStack', 'BottomTabNavigator'),
);
// ProfileDetail is now known in two stacks, so its place depends on what is open.
addKnownRoutes(['EditTweet', 'ProfileDetail'], within('EditUserProfileNavigator'));

type State = { routes: { name: string; params?: object; state?: State }[]; index?: number };

/** What lies on each other, as "Tabs[Home] > Profile 1": navigators with their open screens, a member with the id. */
function open(state = navigationRef.getRootState() as State): string {
  // Routes after the index aren't showing or lie beneath nothing, so they are cut off; without an
  // index only the first one counts.
  return state.routes
    .slice(0, (state.index ?? 0) + 1)
    .map(({ name, params, state: inner }) => {
      const id = params && 'userId' in params ? ` ${String(params.userId)}` : '';
      // The tabs are printed without their content, so a test that cares which tab is selected has
      // to ask for the current route.
      return name + id + (inner && name !== 'BottomTabNavigator' ? `[${open(inner)}]` : '');
    })
    .join(' > ');
}

/**
 * Waiting for act lets React finish rendering, so that the next step finds the navigators that
 * this one has mounted.
 */
const move = (work: () => void) => act(async () => work());

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="MainStack" component={MainStack} />
        <Root.Screen name="EditUserProfileNavigator" component={EditingStack} />
      </Root.Navigator>
    </NavigationContainer>,
  );
});

it('opens a screen over the tabs, and goes back to it when it is open', async () => {
  await move(() => navigateTo('ProfileDetail', { userId: 1 }));
  await move(() => navigateTo('Settings'));
  expect(open()).toBe('MainStack[BottomTabNavigator > ProfileDetail 1 > Settings]');
  // ProfileDetail lies below Settings, so going back to it removes Settings and replaces the
  // userId 1 by 2.
  await move(() => navigateTo('ProfileDetail', { userId: 2 }));
  expect(open()).toBe('MainStack[BottomTabNavigator > ProfileDetail 2]');
  await move(() => navigateTo('MainUserProfile'));
  expect(open()).toBe('MainStack[BottomTabNavigator]');
  expect(navigationRef.getCurrentRoute()?.name).toBe('MainUserProfile');
});

// The editing stack is in front, so the profile opens there over EditTweet and the main stack
// stays as it was.
it('opens a route of several navigators in the one in front', async () => {
  await move(() => navigateTo('EditTweet'));
  await move(() => navigateTo('ProfileDetail', { userId: 1 }));
  expect(open()).toBe(
    'MainStack[BottomTabNavigator] > EditUserProfileNavigator[EditTweet > ProfileDetail 1]',
  );
});

it('opens a further profile on top of the open one', async () => {
  await move(() => navigateTo('ProfileDetail', { userId: 1 }));
  // navigateTo would have changed the open profile from 1 to 2; a push leaves 1 below for the way
  // back.
  await move(() => openAnother('ProfileDetail', { userId: 2 }));
  expect(open()).toBe('MainStack[BottomTabNavigator > ProfileDetail 1 > ProfileDetail 2]');
});

it('starts over at the screens that are given, and closes all others', async () => {
  await move(() => navigateTo('Settings'));
  await move(() => navigateTo('EditTweet'));
  // The way of the first stop names the navigators around the new screens, here MainStack, and all
  // three stops become its routes. The reset applies to the root, which is why the editing stack
  // disappears too.
  await move(() => startOverAt(['BottomTabNavigator'], ['ProfileDetail', { userId: 3 }], ['Settings']));
  expect(open()).toBe('MainStack[BottomTabNavigator > ProfileDetail 3 > Settings]');
});

it('knows which tabs this member has', () => {
  expect(['SearchResultWoman', 'SearchResultMan'].map(canOpen)).toEqual([true, false]);
});

it('closes a screen from under another one, a whole stack too, and nothing that has gone', async () => {
  await move(() => navigateTo('Settings'));
  await move(() => navigateTo('ProfileDetail', { userId: 1 }));
  await move(() => closeRoute('Settings'));
  expect(open()).toBe('MainStack[BottomTabNavigator > ProfileDetail 1]');
  await move(() => navigateTo('EditTweet'));
  // The profile is in the main stack, beneath the editing stack: the search begins at the top and
  // goes on downwards until it finds the name.
  await move(() => closeRoute('ProfileDetail'));
  // The repeated call finds no such screen and sends no action, so EditTweet stays open.
  await move(() => closeRoute('ProfileDetail'));
  expect(open()).toBe('MainStack[BottomTabNavigator] > EditUserProfileNavigator[EditTweet]');
  await move(() => closeRoute('EditUserProfileNavigator'));
  expect(open()).toBe('MainStack[BottomTabNavigator]');
});
