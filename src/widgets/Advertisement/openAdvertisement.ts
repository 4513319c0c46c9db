/*
 * Chooses how to open an advertisement: as a deep link, a page of the service, a page inside the
 * client or an outside address. The order of the checks matters, since the browser setting counts
 * only for links that the first two leave over.
 */
import type { Advertisement } from '@/features/advertisement/records';
import { openLink } from '@/platform/links/links';
import type { AccessFrom } from '@/routes/billingPages';
import { navigateTo } from '@/routes/navigateTo';
import { openOrTell } from '@/routes/openOrTell';
import { RouteName } from '@/routes/routeName';
import { deepLinkScheme } from '@/routes/serviceAddress';
import { urlWithExtraParams } from '@/routes/webPages';

type Target = Pick<Advertisement, 'link' | 'text' | 'useExternalBrowser'>;

/** Opens what an advertisement leads to; the service learns where it was tapped. */
export async function openAdvertisement(
  { link, text, useExternalBrowser }: Target,
  accessFrom: AccessFrom,
  position?: number,
): Promise<void> {
  // As text, position 0 becomes "0", which is truthy and still gets reported.
  const index = position === undefined ? undefined : String(position);
  const address = urlWithExtraParams(
    link,
    index ? { access_from: accessFrom, access_index: index } : { access_from: accessFrom },
  );
  // A failure here is dropped without a message.
  if (address.startsWith(deepLinkScheme)) return openLink(address).catch(() => undefined);
  // Tests and passes on the link itself, with or without a leading slash, because this route takes
  // origin and position separately.
  if (/^\/?webpages/.test(link)) {
    return navigateTo(RouteName.WebPage, { webPage: { title: text, path: link }, accessFrom, index });
  }
  if (!useExternalBrowser) return navigateTo(RouteName.WebPage, { url: address });
  return openOrTell(address);
}
