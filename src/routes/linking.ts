import { getStateFromPath } from '@react-navigation/native';

import { linkPath, type LinkPath } from './linkPath';
import { RouteName } from './routeName';
import { deepLinkScheme, isWebAddress } from './serviceAddress';

/** Page addresses and titles contain slashes and queries; their segments are encoded for that reason. */
const pages: readonly string[] = [RouteName.WebPage, RouteName.Billing];

const config = {
  screens: Object.fromEntries(
    Object.entries(linkPath as Record<string, LinkPath>).map(([route, { deepLink }]) => [
      route,
      // Each parameter arrives decoded once. Screens expect the title as it stood in the link.
      pages.includes(route) ? { path: deepLink, parse: { deeplinkTitle: encodeURIComponent } } : deepLink,
    ]),
  ),
};

/** The screen that a link of our own scheme names, and its parameters; nothing for one that names none. */
export function routeOfLink(link: string): { name: RouteName; params?: Record<string, unknown> } | undefined {
  if (!link.startsWith(deepLinkScheme)) return undefined;
  try {
    const route = getStateFromPath(link.slice(deepLinkScheme.length), config)?.routes.at(-1);
    const params = route?.params as Record<string, unknown> | undefined;
    if (!route || (pages.includes(route.name) && !isWebAddress(String(params?.url)))) return undefined;
    return { name: route.name as RouteName, params };
  } catch {
    return undefined; // A segment that isn't valid encoding.
  }
}
