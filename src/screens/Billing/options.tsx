import type { RouteProp } from '@react-navigation/native';

import { WebPageOptions } from '@/screens/WebPage/options';

import type { BillingParams } from './Billing';

/** Titled and closed as any other page of the service. */
export function BillingOptions({ route }: { route: RouteProp<Record<string, BillingParams | undefined>> }) {
  const { billingWebPage, deeplinkTitle } = route.params ?? {};
  return WebPageOptions({ route: { ...route, params: { webPage: billingWebPage, deeplinkTitle } } });
}
