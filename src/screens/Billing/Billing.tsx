import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';

import { convertApiUrl } from '@/api/servers';
import { authTokenSelector } from '@/features/login/selectors';
import { fetchMyProfileRequested } from '@/features/mainUserProfile/actions';
import { countrySelector } from '@/features/welcome/selectors';
import { device } from '@/platform/device/device';
import type { AccessFrom } from '@/routes/billingPages';
import { WebPageURI, type WebPage } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { WebView } from '@/widgets/WebView/WebView';

import { TestId } from './testId';

export interface BillingParams {
  billingWebPage?: WebPage;
  /** A full address; takes the place of `billingWebPage`. */
  url?: string;
  accessFrom?: AccessFrom;
  /** Still encoded. */
  deeplinkTitle?: string;
}

/** A page on which the member buys a plan, points or coins. */
export function Billing({ route }: { route: RouteProp<{ Billing: BillingParams }, 'Billing'> }) {
  const { billingWebPage, url, accessFrom } = route.params;
  const dispatch = useAppDispatch();
  const country = useAppSelector(countrySelector);
  const token = useAppSelector(authTokenSelector);

  // What was bought shows at once.
  useEffect(() => () => void dispatch(fetchMyProfileRequested()), [dispatch]);

  const origin = accessFrom ? { access_from: accessFrom } : {};
  const address =
    url ??
    (billingWebPage && WebPageURI(convertApiUrl(country), billingWebPage, device.platformType, origin));
  if (!address) return null;
  return <WebView testID={TestId.Wrapper} source={{ uri: address }} authToken={token} javaScriptEnabled />;
}
