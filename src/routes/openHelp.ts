import { getState } from '@/store/instance';

import { navigateTo } from './navigateTo';
import { RouteName } from './routeName';
import { helpLinkUrl } from './serviceAddress';
import { WebPageDictionary } from './webPages';

/** The help site, or the page of the service that stands in for it. */
export const openHelp = (): void =>
  navigateTo(
    RouteName.WebPage,
    getState().foregroundValidation.isPear || !helpLinkUrl
      ? { webPage: WebPageDictionary.Question }
      : { url: helpLinkUrl },
  );
