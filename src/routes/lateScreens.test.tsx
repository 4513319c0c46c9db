/*
 * Checks what happens between the press for a screen whose code is still on its way and the
 * arrival of that code, in a real navigation tree. The late routes are registered with a `load`
 * that returns a promise from `line`, which the tests resolve or reject by hand. Before each test
 * new promises are made and a new `Client` is drawn, with `Notification` in front. A test presses
 * through `move`, lets the code come with `arrives`, and then reads the open screens, the sign of
 * waiting or the alert.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import { showAlert } from '@/platform/alert/alert';
import { underWay } from '@/platform/hosts/underWay';

import { addKnownRoutes } from './knownRoutes';
import { navigateTo, openAnother, startOverAt } from './navigateTo';
import { currentRouteName, navigationRef } from './navigationRef';
import { unasked } from './unasked';

jest.mock('@/platform/alert/alert', () => ({ showAlert: jest.fn() }));

const Stack = createNativeStackNavigator();
const Lists = createNativeStackNavigator();
const Screen = () => null;

/** As a tab whose own code is late: its lists are screens inside. */
let drawLists = () => {};
/**
 * Until `drawLists` is called the route has no state of its own; then `List` becomes the route in
 * front, inside it.
 */
function Settings() {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => void (drawLists = () => setDrawn(true)), []);
  return (
    isDrawn && (
      <Lists.Navigator>
        <Lists.Screen name="List" component={Screen} />
      </Lists.Navigator>
    )
  );
}
const there = ['Notification', 'Settings'] as const;
const late = ['MemoList', 'Visitors'] as const;

/** How each late screen's code arrives, or doesn't. */
const line: Partial<Record<string, PromiseWithResolvers<void>>> = {};
addKnownRoutes(there);
// `load` looks the promise up at each call, since `beforeEach` replaces it while the routes are
// registered once for the whole file.
addKnownRoutes(late, (name) => ({ way: [name], load: () => line[name]?.promise }));

/** As the library's own buttons do, such as tabs. */
const toSettings = () => navigationRef.dispatch(CommonActions.navigate('Settings'));
const unhandled = jest.fn();

const move = (work: () => void) => act(async () => work());
const arrives = (name: (typeof late)[number]) => move(() => line[name]?.resolve());
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

function Client({ isLocked = false }) {
  return (
    <NavigationContainer ref={navigationRef} onUnhandledAction={unhandled}>
      <Stack.Navigator>
        {(isLocked ? ['PasscodeLock'] : [...there, ...late]).map((name) => (
          <Stack.Screen key={name} name={name} component={name === 'Settings' ? Settings : Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

let client: Awaited<ReturnType<typeof render>>;
beforeEach(async () => {
  late.forEach((name) => (line[name] = Promise.withResolvers<void>()));
  client = await render(<Client />);
});

it('opens a late screen for who waits, and says so meanwhile', async () => {
  await move(() => navigateTo('MemoList'));
  expect([currentRouteName(), underWay.isAny()]).toEqual(['Notification', true]);
  await arrives('MemoList');
  expect([currentRouteName(), underWay.isAny()]).toEqual(['MemoList', false]);
});

it.each<[string, () => void]>([
  ['gone elsewhere', () => navigateTo('Settings')],
  ['gone elsewhere by a tab, and come back', () => (toSettings(), setTimeout(navigationRef.goBack))],
  ['pressed for what is open already', () => navigateTo('Notification')],
])('leaves who has %s where they are, and shows no more sign of it', async (_, goOn) => {
  await move(() => navigateTo('MemoList'));
  await move(goOn);
  // Lets the second row's `goBack` run. By then the same screen is in front as at the press, so a
  // look on arrival alone wouldn't notice the detour.
  await act(async () => new Promise((resolve) => setTimeout(resolve)));
  expect(underWay.isAny()).toBe(false);
  const place = openScreens();
  await arrives('MemoList');
  expect(openScreens()).toEqual(place);
});

it('opens the latest of two that were pressed, once', async () => {
  await move(() => openAnother('MemoList'));
  await move(() => openAnother('Visitors'));
  await move(() => openAnother('Visitors'));
  // `MemoList` arrives first, but the press for `Visitors` has already given up its wait.
  await arrives('MemoList');
  expect(openScreens()).toEqual(['Notification']);
  await arrives('Visitors');
  expect(openScreens()).toEqual(['Notification', 'Visitors']);
});

it('isn’t stopped by a screen that the press itself has closed', async () => {
  await move(() => navigateTo('Settings'));
  // Both steps share one move, so the closing of `Settings` belongs to the press and must not
  // count as going on.
  await move(() => {
    navigationRef.goBack();
    navigateTo('MemoList');
  });
  await arrives('MemoList');
  expect(openScreens()).toEqual(['Notification', 'MemoList']);
});

it('isn’t stopped by lists that are drawn meanwhile where the member pressed', async () => {
  await move(() => navigateTo('Visitors'));
  await move(toSettings);
  await move(() => navigateTo('MemoList'));
  // `List` has another key than the `Settings` route where the wait began; `isInFront` finds that
  // route on its way inward.
  await move(drawLists);
  expect(currentRouteName()).toBe('List');
  await arrives('MemoList');
  expect(currentRouteName()).toBe('MemoList');
});

// In contrast to a press, neither is tied to the screen it started from, so going to `Settings`
// must not end the wait.
it.each<[string, () => void]>([
  ['unasked', () => unasked(() => navigateTo('MemoList'))],
  ['after something that is done', () => startOverAt(['Notification'], ['MemoList'])],
])('opens what comes %s wherever the member is by then', async (_, open) => {
  await move(open);
  await move(() => navigateTo('Settings'));
  await arrives('MemoList');
  expect(currentRouteName()).toBe('MemoList');
});

it('opens nothing by itself that may no longer come', async () => {
  await move(() =>
    unasked(
      () => navigateTo('MemoList'),
      () => false,
    ),
  );
  await arrives('MemoList');
  expect([currentRouteName(), underWay.isAny()]).toEqual(['Notification', false]);
});

it('opens nothing over the passcode lock', async () => {
  await move(() => unasked(() => navigateTo('MemoList')));
  // The locked client has no `MemoList`, so an attempt to open it would show in `unhandled`.
  await client.rerender(<Client isLocked />);
  await arrives('MemoList');
  expect(openScreens()).toEqual(['PasscodeLock']);
  expect(unhandled).not.toHaveBeenCalled();
});

it('says that there is no line to who waits, and to nobody else', async () => {
  const breaks = () => move(() => line.MemoList?.reject(new Error('Offline')));
  await move(() => navigateTo('MemoList'));
  await move(() => navigateTo('Settings'));
  // The move to `Settings` has already settled the wait in `isStillAwaited` as false, and a
  // settled promise ignores a later rejection.
  await breaks();
  expect(showAlert).not.toHaveBeenCalled();
  // A rejected promise stays so; the second press needs a new one.
  line.MemoList = Promise.withResolvers<void>();
  await move(() => navigateTo('MemoList'));
  await breaks();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
