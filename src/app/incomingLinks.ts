/** Links that reach the client from outside: at launch, while it runs, from a push. */
import { isInOwnLiveSelector } from '@/features/live/selectors';
import { windowLayers } from '@/platform/hosts/windowLayers';
import { openLink } from '@/platform/links/links';
import { routeOfLink } from '@/routes/linking';
import { isKnownRoute } from '@/routes/knownRoutes';
import { navigateTo, openRoute } from '@/routes/navigateTo';
import { navigationRef } from '@/routes/navigationRef';
import { RouteName } from '@/routes/routeName';
import { deepLinkScheme, isOnServiceDomain, isOurs, withoutLogin } from '@/routes/serviceAddress';
import { unasked } from '@/routes/unasked';
import { universalLinkRouter } from '@/routes/universalLinkRouter';
import { canOpen } from '@/routes/ways';
import { currentLogin, getState } from '@/store/instance';

import { isHeldUp } from './navigationState';

/** The newest link that came while the client was starting, locked, or showing what can't be left. */
let waiting: { link: string; login?: string } | undefined;

const wait = (link: string) => void (waiting = { link, login: currentLogin() });

/** A link would end her live unasked, or leave her on air behind another screen. */
const isBusy = () => isHeldUp(navigationRef.getRootState()) || isInOwnLiveSelector(getState());

const openOutside = (address: string) => void openLink(address).catch(() => undefined);

/** Opens whatever an address from outside stands for: a screen, a page of the service, or another app. */
export function openIncoming(incoming: string): void {
  if (!navigationRef.isReady() || isBusy()) {
    return wait(incoming);
  }
  const address = universalLinkRouter(withoutLogin(incoming));
  if (address.startsWith(deepLinkScheme)) {
    const route = routeOfLink(address);
    if (!route || !isKnownRoute(route.name)) return;
    const page = route.params?.url;
    // Under our header and without an address, a stranger's page would pass for the service's.
    if (typeof page === 'string' && !isOurs(page)) return openOutside(page);
    if (canOpen(route.name)) {
      windowLayers.leave();
      openRoute(route.name, route.params);
    } else if (canOpen(RouteName.PasscodeLock) || currentLogin()) {
      // Behind the lock, or with a login whose own profile is still on its way.
      wait(incoming);
    }
  } else if (isOnServiceDomain(address)) {
    // Given back to the system, an address of the service's own site would come straight back to us.
    windowLayers.leave();
    navigateTo(RouteName.WebPage, { url: address });
  } else {
    openOutside(address);
  }
}

/**
 * As `openIncoming`, for a link that the member hasn't pressed in the client. What became busy or locked while its screen's code
 * was on its way keeps it waiting as well.
 */
export const openUnasked = (link: string): void =>
  unasked(
    () => openIncoming(link),
    (isOffered) => {
      if (isBusy() || !isOffered) {
        wait(link);
        return false;
      }
      // What was opened meanwhile belongs to the screen before.
      windowLayers.leave();
      return true;
    },
  );

/**
 * To be called whenever screens may have become reachable. What can't be opened then is forgotten, and so is what came for
 * another member; a link that has started the client may be older than any login.
 */
export function openWaiting(): void {
  const { link, login } = waiting ?? {};
  waiting = undefined;
  if (link && (!login || login === currentLogin())) openUnasked(link);
}
