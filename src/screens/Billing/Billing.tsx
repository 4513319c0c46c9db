import { useEffect } from 'react';

import { convertApiUrl } from '@/api/servers';
import { authTokenSelector } from '@/features/login/selectors';
import { refreshMyProfile } from '@/features/mainUserProfile/actions';
import { countrySelector } from '@/features/welcome/selectors';
import { device } from '@/platform/device/device';
import type { ScreenProps } from '@/routes/params';
import { WebPageURI } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { webPageHeader } from '@/widgets/WebView/webPageHeader';
import { WebView } from '@/widgets/WebView/WebView';

import { TestId } from './testId';

/** A page on which the member buys a plan, points or coins. */
export function Billing({ route }: ScreenProps<'Billing'>) {
  const { billingWebPage, url, accessFrom } = route.params ?? {};
  const dispatch = useAppDispatch();
  const country = useAppSelector(countrySelector);
  const token = useAppSelector(authTokenSelector);

  // What was bought shows at once.
  useEffect(() => () => void dispatch(refreshMyProfile()), [dispatch]);

  const origin = accessFrom ? { access_from: accessFrom } : {};
  const address =
    url ??
    (billingWebPage && WebPageURI(convertApiUrl(country), billingWebPage, device.platformType, origin));
  if (!address) return null;
  return <WebView testID={TestId.Wrapper} source={{ uri: address }} authToken={token} javaScriptEnabled />;
}

/** Titled and closed as any other page of the service. */
export const BillingOptions = ({ route }: ScreenProps<'Billing'>) =>
  webPageHeader(route.params?.billingWebPage, route.params?.deeplinkTitle);
