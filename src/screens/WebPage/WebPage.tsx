import { convertApiUrl } from '@/api/servers';
import { authTokenSelector } from '@/features/login/selectors';
import { PasscodeStatus } from '@/features/numberScreen/actions';
import { passcodeStatusSelector } from '@/features/numberScreen/selectors';
import { countrySelector } from '@/features/welcome/selectors';
import { device } from '@/platform/device/device';
import type { ScreenProps } from '@/routes/params';
import { WebPageURI, type ExtraParams } from '@/routes/webPages';
import { useAppSelector } from '@/store/hooks';
import { webPageHeader } from '@/widgets/WebView/webPageHeader';
import { WebView } from '@/widgets/WebView/WebView';

import { TestId } from './testId';

/** One page of the service's web site, or any other, inside the client. */
export function WebPage({ route }: ScreenProps<'WebPage'>) {
  const { webPage, url, userAgent, accessFrom, index } = route.params ?? {};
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

export const WebPageOptions = ({ route }: ScreenProps<'WebPage'>) =>
  webPageHeader(route.params?.webPage, route.params?.deeplinkTitle);
