/** The screens that the client has, so that nothing offers a way to one that there isn't. */

export interface Place {
  /** The navigators that lead to the route, outermost first, and the route itself. */
  way: readonly string[];
  /** Fetches the code that it takes to be drawn; nothing to wait for once that is there. */
  load?: () => Promise<unknown> | undefined;
}

/** Filled by `app/screens.tsx`. A route may stand in several navigators. */
const known = new Map<string, Place[]>();

export const placesOf = (name: string): readonly Place[] => known.get(name) ?? [];

export const isKnownRoute = (name: string): boolean => known.has(name);

export const loadRoute = (name: string) => placesOf(name)[0]?.load?.();

/** For whoever knows what will be opened next: it then opens at once. A failure is made good at that moment. */
export const preload = (names: readonly string[]): void =>
  names.forEach((name) => void loadRoute(name)?.catch(() => undefined));

export const addKnownRoutes = (
  names: readonly string[],
  placeOf: (name: string) => Place = (name) => ({ way: [name] }),
): void => names.forEach((name) => known.set(name, [...placesOf(name), placeOf(name)]));
