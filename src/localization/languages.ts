import type { Section } from './translate';

/** The languages of the client, each with its texts, which are read when the language is chosen. */
export const languages = {
  en: (): Section => require('./dictionaries/en'),
  ja: (): Section => require('./dictionaries/ja'),
  pt: (): Section => require('./dictionaries/pt'),
  id: (): Section => require('./dictionaries/id'),
};
