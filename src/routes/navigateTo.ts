import { CommonActions } from '@react-navigation/native';

import { t } from '@/localization/translate';
import { showAlert } from '@/platform/alert/alert';

import { loadRoutes } from './knownRoutes';
import { currentRouteName, navigationRef } from './navigationRef';
import { parentsOf } from './parents';
import type { RouteName } from './routeName';

type Params = Record<string, unknown>;

/** A route inside a navigator is reached through it; the navigator's own first screen stays beneath it. */
function nested(path: readonly string[], params: Params | undefined): Params | undefined {
  const [screen, ...deeper] = path;
  if (screen === undefined) return params;
  return { screen, params: nested(deeper, params), initial: false, pop: true };
}

/**
 * Opens a route, wherever in the navigators it lives. One that is open already is gone back to, with the
 * new parameters. The one way to navigate by name: the library ignores a name of another stack.
 */
export function navigateTo(name: RouteName, params?: Params): void {
  const [root = name, ...path] = [...parentsOf(name), name];
  const open = () => {
    if (!navigationRef.isReady()) return;
    navigationRef.dispatch(CommonActions.navigate(root, nested(path, params), { pop: true }));
  };
  // The screen before stays in place until the new one can be drawn: nobody sees an empty one.
  const loading = loadRoutes([root, ...path]);
  if (!loading) return open();
  loading.then(open, () => showAlert(t('netInfo.ErrorTitle'), t('netInfo.OfflineDescription')));
}

/** Goes back only while `name` has the focus: a late reply must not close the screen that came after it. */
export function goBackFrom(name: RouteName): void {
  if (currentRouteName() === name && navigationRef.canGoBack()) navigationRef.goBack();
}
