import type { NavigationState, PartialState } from '@react-navigation/native';

import { onGoneOn } from './goneOn';
import { currentRouteKey, navigationRef } from './navigationRef';

let giveUp = () => {};

/** Whoever presses for another screen no longer waits for the one before. */
export const giveUpAwaited = () => giveUp();

/** Whether a route is in front, perhaps with a screen inside that was drawn only now. */
function isInFront(key?: string, state?: NavigationState | PartialState<NavigationState>): boolean {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route !== undefined && (route.key === key || isInFront(key, route.state));
}

/**
 * Whether the member who has pressed for a screen still waits for it once its code is there. Who has gone on, be it to
 * another screen or to typing, isn't led away.
 */
export function isStillAwaited(code: Promise<unknown>): Promise<boolean> {
  const from = currentRouteKey();
  const isHere = () =>
    navigationRef.isReady() ? isInFront(from, navigationRef.getRootState()) : from === undefined;
  return new Promise((resolve, reject) => {
    // By then, the one to be given up may be a later one.
    const goOn = () => resolve(false);
    giveUp = goOn;
    const stops = [navigationRef.addListener('state', () => isHere() || goOn()), onGoneOn(goOn)];
    code.then(() => resolve(isHere()), reject).finally(() => stops.forEach((stop) => stop()));
  });
}
