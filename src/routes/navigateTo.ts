/** The ways to move. The library's own ignore a route that lives in another stack, and open an open one twice. */
import {
  CommonActions,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';
import { underWay } from '@/platform/hosts/underWay';

import { giveUpAwaited, isStillAwaited } from './awaited';
import type { Place } from './knownRoutes';
import { currentRouteName, navigationRef } from './navigationRef';
import type { ParamsOf } from './params';
import { RouteName } from './routeName';
import { unasked, unaskedNow } from './unasked';
import { isOffered, mountedAbove, placeOf } from './ways';

type Params = object | undefined;
type ResetState = PartialState<NavigationState>;

/** Whatever is opened in these lies over the screen that members begin with; other stacks begin with it. */
const homes: readonly string[] = [RouteName.MainStack, RouteName.BottomTabNavigator];

/** A route inside a navigator is reached through it. */
function nested([parent = '', ...path]: readonly string[], params: Params): Params {
  const [screen] = path;
  if (screen === undefined) return params;
  return { screen, params: nested(path, params), initial: !homes.includes(parent), pop: true };
}

/**
 * The screen before stays in place until the new one can be drawn: nobody sees an empty one. What comes late and was pressed
 * for opens only for who still waits for it.
 */
function onceLoaded(places: readonly Place[], move: () => void): void {
  const mayStillCome = unaskedNow();
  if (!mayStillCome) giveUpAwaited();
  const loading = places.map(({ load }) => load?.()).filter((load) => load !== undefined);
  if (loading.length === 0) {
    if (navigationRef.isReady()) move();
    return;
  }
  const code = Promise.all(loading);
  // The passcode lock may have taken all screens away meanwhile.
  const areOffered = () => navigationRef.isReady() && places.every(({ way }) => isOffered(way));
  const arrival = underWay.during(() =>
    mayStillCome ? code.then(() => mayStillCome(areOffered())) : isStillAwaited(code),
  );
  arrival.then(
    (isWanted) => {
      if (isWanted && areOffered()) move();
    },
    () => showAlert(t('netInfo.ErrorTitle'), t('netInfo.OfflineDescription')),
  );
}

function navigate({ way }: Place, name: RouteName, params: Params): void {
  const [root = name] = way;
  navigationRef.dispatch(CommonActions.navigate(root, nested(way, params), { pop: true }));
}

/** As `navigateTo`, for links: nobody knows their parameters beforehand. */
export function openRoute(name: RouteName, params?: Params): void {
  const place = placeOf(name);
  onceLoaded([place], () => navigate(place, name, params));
}

/**
 * Opens a route, wherever in the navigators it lives. One that is open already is gone back to, with the
 * new parameters.
 */
export const navigateTo = <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void =>
  openRoute(name, params);

/** Opens a further screen of a route on top of the one that is open: a member's profile over another's. */
export function openAnother<Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void {
  const place = placeOf(name);
  onceLoaded([place], () => {
    const stack = mountedAbove(place.way);
    if (stack) navigationRef.dispatch({ ...StackActions.push(name, params), target: stack.key });
    else navigate(place, name, params);
  });
}

type Stop = { [Name in RouteName]: [name: Name, ...ParamsOf<Name>] }[RouteName];

/** Replaces all open screens by these, which lie on each other in this order: the last one is shown. */
export function startOverAt(...stops: readonly [Stop, ...Stop[]]): void {
  const places = stops.map(([name]) => placeOf(name));
  const startOver = () => {
    const navigators = places[0]?.way.slice(0, -1) ?? [];
    const routes = stops.map(([name, params]) => ({ name, params }));
    const state = navigators.reduceRight<ResetState>(
      (inner, name) => ({ routes: [{ name, state: inner }] }),
      { routes },
    );
    navigationRef.dispatch(CommonActions.reset(state));
  };
  // It follows on something that is done.
  unasked(() => onceLoaded(places, startOver));
}

/** Goes back only while `name` has the focus: a late reply must not close the screen that came after it. */
export function goBackFrom(name: RouteName): void {
  if (currentRouteName() === name && navigationRef.canGoBack()) navigationRef.goBack();
}

type Open = { state: NavigationState; key: string };

/** The open screen of this name that lies on top, and the navigator that holds it. */
function openRouteOf(name: RouteName, state: NavigationState | undefined): Open | undefined {
  const routes = state?.routes.slice(0, state.index + 1) ?? [];
  for (const route of routes.reverse()) {
    if (state && route.name === name) return { state, key: route.key };
    const inside = openRouteOf(name, route.state as NavigationState | undefined);
    if (inside) return inside;
  }
  return undefined;
}

const findOpen = (name: RouteName) =>
  navigationRef.isReady() ? openRouteOf(name, navigationRef.getRootState()) : undefined;

/** Whether there is such a screen or stack, perhaps below another one. */
export const isOpen = (name: RouteName): boolean => findOpen(name) !== undefined;

/** Closes a screen or a whole stack, also from under another one; nothing once it has gone. */
export function closeRoute(name: RouteName): void {
  const open = findOpen(name);
  if (!open) return;
  const { state, key } = open;
  navigationRef.dispatch({ ...StackActions.pop(1), source: key, target: state.key });
}
