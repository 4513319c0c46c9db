/** Which screens the client has, so that nothing offers a way to one that it hasn't. */
const known = new Set<string>();

export const addKnownRoutes = (names: readonly string[]): void => names.forEach((name) => known.add(name));

export const isKnownRoute = (name: string): boolean => known.has(name);
