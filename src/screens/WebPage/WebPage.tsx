import type { RouteProp } from '@react-navigation/native';

import { convertApiUrl } from '@/api/servers';
import { authTokenSelector } from '@/features/login/selectors';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { device } from '@/platform/device/device';
import { WebPageURI, type ExtraParams, type WebPage as PageRecord } from '@/routes/webPages';
import { useAppSelector } from '@/store/hooks';
import { WebView } from '@/widgets/WebView/WebView';

import { TestId } from './testId';

export interface WebPageParams {
  webPage?: PageRecord;
  /** A full address; takes the place of `webPage`. */
  url?: string;
  userAgent?: string;
  /** The place that was tapped, which the service wants to know. */
  accessFrom?: string;
  index?: string | number;
  /** Still encoded. */
  deeplinkTitle?: string;
}

/** One page of the service's web site, or any other, inside the client. */
export function WebPage({ route }: { route: RouteProp<{ WebPage: WebPageParams }, 'WebPage'> }) {
  const { webPage, url, userAgent, accessFrom, index } = route.params;
  const country = useAppSelector(countrySelector);
  const token = useAppSelector(authTokenSelector);
  const isLocked = useAppSelector(passcodeStatusSelector) === PasscodeStatus.Locked;

  const origin: ExtraParams = {};
  if (accessFrom) origin.access_from = accessFrom;
  if (index) origin.access_index = String(index);
  const address =
    url ?? (webPage && WebPageURI(convertApiUrl(country), webPage, device.platformType, origin));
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
