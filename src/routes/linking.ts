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

/** Members and notices have numbers. */
const numbers: Record<string, string> = { userId: 'userId', id: 'notificationId' };

/** What may stand for each; a room is called by the numbers of its two members. */
const formats: Record<string, RegExp> = { userId: /^\d+$/, id: /^\d+$/, roomId: /^\d+\+\d+$/ };

/**
 * What the screen is told: the parameters that its path names, and no others, or a link could make a stranger's
 * room look official. Nothing when one has a wrong format.
 */
function paramsOf(name: string, found: object = {}): Record<string, unknown> | undefined {
  const { deepLink } = (linkPath as Record<string, LinkPath>)[name] ?? { deepLink: '' };
  const named = Object.entries(found).filter(([key]) => deepLink.includes(`/:${key}`));
  if (named.some(([key, value]) => formats[key]?.test(value) === false)) return undefined;
  return Object.fromEntries(
    named.map(([key, value]) => (numbers[key] ? [numbers[key], Number(value)] : [key, value])),
  );
}

/** The screen that a link of our own scheme names, and its parameters; nothing for one that names none. */
export function routeOfLink(link: string): { name: RouteName; params?: Record<string, unknown> } | undefined {
  if (!link.startsWith(deepLinkScheme)) return undefined;
  try {
    const route = getStateFromPath(link.slice(deepLinkScheme.length), config)?.routes.at(-1);
    const params = route && paramsOf(route.name, route.params);
    if (!params || (pages.includes(route.name) && !isWebAddress(String(params.url)))) return undefined;
    const name = route.name as RouteName;
    return Object.keys(params).length > 0 ? { name, params } : { name };
  } catch {
    return undefined; // A segment that isn't valid encoding.
  }
}
