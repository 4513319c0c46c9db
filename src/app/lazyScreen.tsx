import { use, type ComponentType } from 'react';

/** Screens read their parameters from the route they are given. */
// oxlint-disable-next-line typescript/no-explicit-any -- navigators hand each screen its own props
type Screen = ComponentType<any>;

/**
 * A screen whose code is fetched when it is first needed. Whoever knows beforehand that it will be calls
 * `load`: a screen that has to wait while it is drawn shows nothing for a third of a second at least.
 */
export function lazyScreen<Name extends string>(unit: () => Promise<Record<Name, Screen>>, name: Name) {
  let loaded: Screen | undefined;
  let loading: Promise<void> | undefined;

  async function fetch(): Promise<void> {
    try {
      loaded = (await unit())[name];
    } finally {
      loading = undefined; // After a lost connection, the next call tries again.
    }
  }
  const load = () => (loaded ? undefined : (loading ??= fetch()));

  function LazyScreen(props: object) {
    const waiting = load();
    if (waiting) use(waiting);
    const Content = loaded;
    return Content ? <Content {...props} /> : null;
  }
  return Object.assign(LazyScreen, { load });
}
