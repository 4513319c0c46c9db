/*
 * Builds the header of the web page screen, with a bold, centred title and a close button on the
 * left. The title is the first non-empty one of three: the page's own, the one decoded from the
 * link, the translated default.
 */
import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { t } from '@/localization/translate';
import { theme } from '@/theme/theme';

import { TestId } from './testId';
import type { WebPageParams } from './WebPage';

function decoded(title: string | undefined): string {
  try {
    // decodeURIComponent throws on a malformed escape such as a lone %. The empty string returned
    // then is falsy, so the default title takes over.
    return decodeURIComponent(title ?? '');
  } catch {
    return '';
  }
}

export const WebPageOptions = ({
  route,
}: {
  route: RouteProp<Record<string, WebPageParams | undefined>>;
}): NativeStackNavigationOptions => ({
  title:
    route.params?.webPage?.title || decoded(route.params?.deeplinkTitle) || t('webPage.DefaultHeaderTitle'),
  headerTitleAlign: 'center',
  headerTitleStyle: {
    fontFamily: theme.fontWeights.bold.fontName,
    fontWeight: theme.fontWeights.bold.numerical,
    fontSize: theme.fontSizes.small.pixels,
  },
  headerLeft: () => <GoBackCloseButton testID={TestId.CloseButton} />,
});
