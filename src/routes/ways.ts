import type { NavigationState, PartialState } from '@react-navigation/native';

import { placesOf, type Place } from './knownRoutes';
import { navigationRef } from './navigationRef';

type Way = Place['way'];
type State = NavigationState | PartialState<NavigationState>;

/** The open route of a navigator that has the focus there. */
const frontOf = (state: State) => state.routes[state.index ?? state.routes.length - 1];

/** The routes in front, from the root stack to the screen. */
export function front(state: State | undefined = navigationRef.getRootState()): string[] {
  const route = state && frontOf(state);
  return route ? [route.name, ...(route.state ? front(route.state) : [])] : [];
}

/** Whether the navigators on the way have it now; those that aren't drawn yet will. */
export function isOffered(
  [name = '', ...deeper]: Way,
  state: State | undefined = navigationRef.getRootState(),
): boolean {
  if (!state?.routeNames) return true;
  if (!state.routeNames.includes(name)) return false;
  const open = state.routes.findLast((route) => route.name === name);
  return deeper.length === 0 || !open?.state || isOffered(deeper, open.state);
}

function sharedLength(way: Way, other: Way): number {
  const end = way.findIndex((name, index) => name !== other[index]);
  return end < 0 ? way.length : end;
}

/** Whether a member of the present standing has the screen: a link leads past no lock and no sign-in. */
export const canOpen = (name: string): boolean => placesOf(name).some(({ way }) => isOffered(way));

/** Where a route stands; of one that stands in several navigators, the place in front. */
export function placeOf(name: string): Place {
  const inFront = front();
  const [first = { way: [name] }, ...others] = placesOf(name).filter(({ way }) => isOffered(way));
  return others.reduce(
    (best, place) => (sharedLength(place.way, inFront) > sharedLength(best.way, inFront) ? place : best),
    first,
  );
}

/** The navigator that holds the route at the end of the way, if it is in front. */
export function mountedAbove(way: Way): State | undefined {
  let state: State | undefined = navigationRef.getRootState();
  for (const name of way.slice(0, -1)) {
    const inFront: ReturnType<typeof frontOf> = state && frontOf(state);
    state = inFront?.name === name ? inFront.state : undefined;
  }
  return state;
}
