import type { Section } from './translate';

/** Browsers fetch the texts of the member's language only; the page begins with it before the client's code is there. */
export const languages = {
  en: (): Promise<Section> => import('./dictionaries/en'),
  ja: (): Promise<Section> => import('./dictionaries/ja'),
  pt: (): Promise<Section> => import('./dictionaries/pt'),
  id: (): Promise<Section> => import('./dictionaries/id'),
};
