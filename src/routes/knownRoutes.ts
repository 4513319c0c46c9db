/** Which screens the client has, so that nothing offers a way to one that it hasn't. */

/** Fetches a screen's code; nothing to wait for once it is there. */
type Load = () => Promise<void> | undefined;

const known = new Map<string, Load | undefined>();

export const addKnownRoutes = (names: readonly string[], loads: Record<string, { load: Load }> = {}): void =>
  names.forEach((name) => known.set(name, loads[name]?.load));

export const isKnownRoute = (name: string): boolean => known.has(name);

/** The code of these routes; nothing when all of it is there already. */
export function loadRoutes(names: readonly string[]): Promise<unknown> | undefined {
  const loading = names.map((name) => known.get(name)?.()).filter((load) => load !== undefined);
  return loading.length > 0 ? Promise.all(loading) : undefined;
}
