import type { LinkingOptions, ParamListBase } from '@react-navigation/native';

import { linkPath, type LinkPath } from './linkPath';
import { parentsOf } from './parents';
import { RouteName } from './routeName';
import { deepLinkScheme } from './serviceAddress';

type Tree = {
  [route: string]: string | { path?: string; screens?: Tree; parse?: Record<string, (v: string) => string> };
};

/** Decodes once; what isn't valid stays as it came, and the page shows that it can't be opened. */
const decoded = (value: string) => {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
};

function screens(): Tree {
  const tree: Tree = {};
  for (const [route, { deepLink }] of Object.entries(linkPath) as [RouteName, LinkPath][]) {
    let level = tree;
    for (const parent of parentsOf(route)) {
      const entry = level[parent];
      const branch = typeof entry === 'object' ? entry : { path: entry };
      branch.screens ??= {};
      level[parent] = branch;
      level = branch.screens;
    }
    const isPage = route === RouteName.WebPage || route === RouteName.Billing;
    const own = isPage ? { path: deepLink, parse: { url: decoded } } : { path: deepLink };
    const nested = level[route];
    level[route] = typeof nested === 'object' ? { ...nested, ...own } : own;
  }
  return tree;
}

/** How a link of our own scheme becomes a screen. */
export const linking: Pick<LinkingOptions<ParamListBase>, 'prefixes' | 'config'> = {
  prefixes: [deepLinkScheme],
  config: { screens: screens() } as LinkingOptions<ParamListBase>['config'],
};
