import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { GoBackCloseButton } from '@/components/GoBackCloseButton/GoBackCloseButton';
import { t } from '@/localization/translate';
import type { WebPage } from '@/routes/webPages';
import { theme } from '@/theme/theme';

/** Some of the service's links end in "undefined" where they have no title. */
function decoded(title: string | undefined): string {
  try {
    const text = decodeURIComponent(title ?? '');
    return text === 'undefined' ? '' : text;
  } catch {
    return '';
  }
}

/** Titled by the page, or else by the link that led to it; with a way to close it. */
export const webPageHeader = (
  page: WebPage | undefined,
  deeplinkTitle: string | undefined,
): NativeStackNavigationOptions => ({
  title: page?.title || decoded(deeplinkTitle) || t('webPage.DefaultHeaderTitle'),
  headerTitleAlign: 'center',
  headerTitleStyle: {
    fontFamily: theme.fontWeights.bold.fontName,
    fontWeight: theme.fontWeights.bold.numerical,
    fontSize: theme.fontSizes.small.pixels,
  },
  headerLeft: () => <GoBackCloseButton testID="WebPageCloseButton" />,
});
