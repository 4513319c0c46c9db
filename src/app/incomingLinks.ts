/** Links that reach the client from outside: at launch, while it runs, from a push. */
import { openLink } from '@/platform/links/links';
import { routeOfLink } from '@/routes/linking';
import { navigateTo } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import { parentsOf } from '@/routes/parents';
import { RouteName } from '@/routes/routeName';
import { deepLinkScheme, isOnServiceDomain } from '@/routes/serviceAddress';
import { universalLinkRouter } from '@/routes/universalLinkRouter';

import { screens } from './screens';

/** Whether the route exists for a member of the present standing: a link can't lead past the lock or the sign-in. */
function isReachable(name: RouteName): boolean {
  const root = parentsOf(name)[0] ?? name;
  return (
    name in screens &&
    navigationRef.isReady() &&
    Boolean(navigationRef.getRootState()?.routeNames.includes(root))
  );
}

/** Opens whatever an address from outside stands for: a screen, a page of the service, or another app. */
export function openIncoming(incoming: string): void {
  const address = universalLinkRouter(incoming);
  if (address.startsWith(deepLinkScheme)) {
    const route = routeOfLink(address);
    if (route && isReachable(route.name)) navigateTo(route.name, route.params);
  } else if (isOnServiceDomain(address)) {
    // Given back to the system, an address of the service's own site would come straight back to us.
    navigateTo(RouteName.WebPage, { url: address });
  } else {
    openLink(address).catch(() => undefined);
  }
}
