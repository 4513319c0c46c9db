import { AccessFrom, openBilling } from './billingPages';
import { isKnownRoute } from './knownRoutes';
import { navigateTo } from './navigateTo';
import type { ParamsOf } from './params';
import { RouteName } from './routeName';
import type { WebPage } from './webPages';

/** What an entry of a menu leads to. */
export interface Entry {
  route: RouteName;
  open: () => void;
}

export const entryTo = <Name extends RouteName>(route: Name, ...params: ParamsOf<Name>): Entry => ({
  route,
  open: () => navigateTo(route, ...params),
});

/** To a page that sells something. */
export const purchase = (page: WebPage, accessFrom?: AccessFrom): Entry => ({
  route: RouteName.Billing,
  open: () => openBilling(page, accessFrom),
});

/** Menus leave out what leads to a screen that the client hasn't. */
export const leadsSomewhere = ({ route }: Entry): boolean => isKnownRoute(route);
