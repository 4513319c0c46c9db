import { t } from '@/localization/translate';
import { device } from '@/platform/device/device';

import { linkPath, type LinkPath } from './linkPath';
import { deepLinkScheme, parseAddress, universalLinkDomain } from './serviceAddress';
import { WebPageDictionary } from './webPages';

const withScheme = (address: string) =>
  address.toLowerCase().startsWith(deepLinkScheme)
    ? deepLinkScheme + address.slice(deepLinkScheme.length)
    : address;

const pageLink = ({ deepLink }: LinkPath, address: string, title: string) =>
  deepLinkScheme +
  deepLink
    .replace(':url', () => encodeURIComponent(address))
    .replace(':deeplinkTitle?', () => encodeURIComponent(title));

const preview = (address: string) =>
  `${address}${address.includes('?') ? '&' : '?'}preview=${device.platformType}`;

/** What follows the web site's own address; nothing for any other address. */
function pathOnSite(address: string): string | undefined {
  const parsed = parseAddress(address);
  const site = parseAddress(universalLinkDomain);
  if (!parsed || !site || parsed.origin !== site.origin || parsed.username) return undefined;
  return address.replace(/^[^/]*\/\/[^/?#]*/, '');
}

/** Turns any address into the one to open: a link of our own scheme where one fits, else the address itself. */
export function universalLinkRouter(incoming: string): string {
  const address = withScheme(incoming);
  const path = pathOnSite(address);
  if (path === undefined) return address;
  const defaultTitle = t('webPage.DefaultHeaderTitle');
  if (path.startsWith('/pay_page')) return pageLink(linkPath.Billing, preview(address), defaultTitle);
  if (path.startsWith('/page')) return pageLink(linkPath.WebPage, preview(address), defaultTitle);
  if (path.startsWith('/webpages')) {
    const known = Object.values(WebPageDictionary).find((page) => page.path === path);
    const target = path.startsWith('/webpages/pay') ? linkPath.Billing : linkPath.WebPage;
    return pageLink(target, address, known?.title ?? defaultTitle);
  }
  const known = (Object.values(linkPath) as LinkPath[]).find(
    (entry) => entry.universalLink === path.slice(1),
  );
  return known ? deepLinkScheme + known.deepLink : address;
}
