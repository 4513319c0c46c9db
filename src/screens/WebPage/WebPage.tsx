/*
 * Shows a web address inside the client. A url from the route is used as it is; otherwise the
 * address is built from a page of the service, the server for the chosen country, the platform and
 * the place where the link was tapped. The login token goes to the web view unless the passcode
 * lock is on. Closing the screen refreshes the member's profile.
 */
import { useEffect } from 'react';

import { convertApiUrl } from '@/api/servers';
import { authTokenSelector } from '@/features/login/selectors';
import { refreshMyProfile } from '@/features/mainUserProfile/actions';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { device } from '@/platform/device/device';
import type { ScreenProps } from '@/routes/params';
import { WebPageURI, type ExtraParams } from '@/routes/webPages';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { currentLogin } from '@/store/instance';
import { webPageHeader } from '@/widgets/WebView/webPageHeader';
import { WebView } from '@/widgets/WebView/WebView';

import { TestId } from './testId';

/** One page of the service's web site, or any other, inside the client. */
export function WebPage({ route }: ScreenProps<'WebPage'>) {
  const { webPage, url, userAgent, accessFrom, index } = route.params ?? {};
  const dispatch = useAppDispatch();
  const country = useAppSelector(countrySelector);
  const token = useAppSelector(authTokenSelector);
  const isLocked = useAppSelector(passcodeStatusSelector) === PasscodeStatus.Locked;

  // Links and banners lead to pages that sell something, too. Visitors have no profile.
  useEffect(
    () => () => {
      // Looks up the login at the moment of closing. A value captured at render could be out of
      // date if the member logged in or out in the page's lifetime.
      if (currentLogin()) dispatch(refreshMyProfile());
    },
    [dispatch],
  );

  // These entries end up in the query of a service page: topbanner and 2 become
  // access_from=topbanner and access_index=2.
  const origin: ExtraParams = {};
  if (accessFrom) origin.access_from = accessFrom;
  if (index) origin.access_index = String(index);
  const address =
    url ?? (webPage && WebPageURI(convertApiUrl(country), webPage, device.platformType, origin));
  // Without a url and a page there is nothing to load, as when the route has no parameters.
  if (!address) return null;

  return (
    <WebView
      testID={TestId.Wrapper}
      source={{ uri: address }}
      // Over the lock, whoever holds the phone may be anybody.
      authToken={isLocked ? undefined : token}
      userAgent={userAgent}
      javaScriptEnabled
    />
  );
}

export const WebPageOptions = ({ route }: ScreenProps<'WebPage'>) =>
  webPageHeader(route.params?.webPage, route.params?.deeplinkTitle);
