import { openLink } from '@/platform/links/links';

import type { AccessFrom } from './billingPages';
import { navigateTo } from './navigateTo';
import { openOrTell } from './openOrTell';
import { RouteName } from './routeName';
import { deepLinkScheme, isOnServiceDomain, withoutLogin } from './serviceAddress';
import { universalLinkRouter } from './universalLinkRouter';
import { urlWithExtraParams } from './webPages';

interface Options {
  /** For links that are meant to leave the client. */
  useExternalBrowser?: boolean;
}

/**
 * Opens a link that stands in a message, a notice, a banner or a mission: one of our screens, a page of the
 * service inside the client, anything else outside it. It may come from a stranger. The service learns where it
 * was tapped; missions don't tell, and their pages open under their own titles.
 */
export async function openContentLink(
  content: string,
  accessFrom?: AccessFrom,
  { useExternalBrowser = false }: Options = {},
): Promise<void> {
  const link = withoutLogin(content);
  const withOrigin = (address: string) =>
    urlWithExtraParams(address, accessFrom ? { access_from: accessFrom } : {});

  const address = withOrigin(link);
  const isPage = isOnServiceDomain(link) && link.includes('page');
  if (isPage && accessFrom) return navigateTo(RouteName.WebPage, { url: address });
  if (useExternalBrowser && !address.startsWith(deepLinkScheme)) return openOrTell(address);
  // Where nothing on this device opens it, the member sees it for themselves.
  return openLink(withOrigin(universalLinkRouter(link))).catch(() => undefined);
}
