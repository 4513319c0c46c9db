import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { use, useEffect, type ComponentType } from 'react';

import type { RouteName } from '@/routes/routeName';
import { untilLoaded } from '@/workflow/untilLoaded';

/** Screens read their parameters from the route they are given. */
// oxlint-disable-next-line typescript/no-explicit-any -- navigators hand each screen its own props
type Given = any;
type Screen = ComponentType<Given>;
type Options = NativeStackNavigationOptions | ((given: Given) => NativeStackNavigationOptions);

/** A line of the table of screens. */
export interface Entry {
  component: Screen;
  /** Fetches what has to be there before it is shown; nothing to wait for once it is. */
  load: () => Promise<unknown> | undefined;
  options?: (given: Given) => NativeStackNavigationOptions;
  /** What is inside, if it is a navigator. */
  screens?: Group;
  /** The screen inside that is meant by whoever names the navigator. */
  first?: RouteName;
  /** Routes that the screen itself draws side by side. */
  tabs?: readonly RouteName[];
}

/** The screens of a navigator, from the one that it begins with. */
export type Group = { [Name in RouteName]?: Entry };

export function bothOf(one: ReturnType<Entry['load']>, other: ReturnType<Entry['load']>) {
  return one && other ? Promise.all([one, other]) : (one ?? other);
}

interface Navigation {
  setOptions: (options: object) => void;
}

/** The header was drawn before its options were there. */
function LateHeader({ navigation }: { navigation?: Navigation }) {
  useEffect(() => navigation?.setOptions({}), [navigation]);
  return null;
}

/**
 * A screen whose code is fetched when it is first needed, and its header's options with it: `Chat` beside
 * `ChatOptions`. Whoever knows beforehand that it will be needed calls `load`: a screen that has to wait
 * while it is drawn shows nothing for a third of a second at least.
 */
export function screen<Name extends string, OptionsName extends string = `${Name}Options`>(
  unit: () => Promise<Record<Name, Screen> & { [Key in NoInfer<OptionsName>]?: Options }>,
  name: Name,
  {
    options: optionsName = `${name}Options` as OptionsName,
    ...inside
  }: { options?: OptionsName } & Pick<Entry, 'screens' | 'tabs'> = {},
): Entry {
  let loaded: { Content: Screen; options?: Options } | undefined;
  let loading: Promise<void> | undefined;
  let arriving: Promise<unknown> | undefined;

  async function fetch(): Promise<void> {
    try {
      const found = await unit();
      loaded = { Content: found[name], options: found[optionsName] };
    } finally {
      loading = undefined; // After a lost connection, the next call tries again.
    }
  }
  const load = () => (loaded ? undefined : (loading ??= fetch()));

  const arrival = () => (arriving ??= untilLoaded(async () => load()));

  function LazyScreen(props: { navigation?: Navigation }) {
    if (!loaded) use(arrival());
    const Content = loaded?.Content;
    if (!Content) return null;
    return (
      <>
        <Content {...props} />
        {arriving && <LateHeader navigation={props.navigation} />}
      </>
    );
  }

  const options = (given: Given) => {
    const own = loaded?.options;
    return typeof own === 'function' ? own(given) : (own ?? {});
  };
  return { component: LazyScreen, load, options, ...inside };
}
