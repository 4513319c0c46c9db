import type { InitialState, NavigationState } from '@react-navigation/native';

import { storage } from '@/platform/storage/storage';
import { RouteName } from '@/routes/routeName';

export const PERSISTENCE_KEY = 'NAVIGATION_STATE';

/** Screens that a member can't get past by restarting the client. */
const restorable: readonly string[] = [
  RouteName.CustomIconPresent,
  RouteName.ForceRecommendTop,
  RouteName.ForceProfileDetail,
];

function deepestRoute(state: InitialState | undefined): string | undefined {
  const route = state?.routes?.[state.index ?? state.routes.length - 1];
  return route?.state ? deepestRoute(route.state) : route?.name;
}

const isRestorable = (state: InitialState | undefined): boolean =>
  restorable.includes(deepestRoute(state) ?? '');

/** Changes with the screen, but not with the tab. */
export function screenInFront(state: NavigationState | undefined): string {
  const route = state?.type === 'stack' ? state.routes[state.index] : undefined;
  return route ? route.key + screenInFront(route.state as NavigationState | undefined) : '';
}

/** Whether a screen that can't be skipped is open, perhaps below another one. */
export const isHeldUp = (state: InitialState | undefined): boolean =>
  state?.routes.some((route) => restorable.includes(route.name) || isHeldUp(route.state)) ?? false;

/** Keeps the state of the restorable screens only: others may hold addresses and profiles in their parameters. */
export function storeNavigationState(state: InitialState | undefined): void {
  const written = isRestorable(state)
    ? storage.setItem(PERSISTENCE_KEY, JSON.stringify(state))
    : storage.removeItem(PERSISTENCE_KEY);
  written.catch(() => undefined); // A restart then begins at the first screen.
}

/** What was kept, if a restart may not skip it. */
export async function storedNavigationState(): Promise<InitialState | undefined> {
  const stored = await storage.getItem(PERSISTENCE_KEY);
  const state = stored ? (JSON.parse(stored) as InitialState) : undefined;
  return isRestorable(state) ? state : undefined;
}
