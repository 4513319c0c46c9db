/** Links that reach the client from outside: at launch, while it runs, from a push. */
import { onLink, openLink, takeLaunchLink } from '@/platform/links/links';
import { navigateTo } from '@/routes/navigateTo';
import { RouteName } from '@/routes/routeName';
import { deepLinkScheme, isOnServiceDomain } from '@/routes/serviceAddress';
import { universalLinkRouter } from '@/routes/universalLinkRouter';

/** A link of our own scheme is the navigator's; this takes the others. */
export function openIncoming(address: string): void {
  if (address.startsWith(deepLinkScheme)) return;
  const target = universalLinkRouter(address);
  // Given back to the system, an address of the service's own site would come straight back to us.
  if (isOnServiceDomain(target)) navigateTo(RouteName.WebPage, { url: target });
  else openLink(target).catch(() => undefined);
}

export const takeLaunchAddress = takeLaunchLink;
export const onIncomingLink = onLink;
