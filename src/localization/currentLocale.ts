import { getLocales } from 'expo-localization';

import { languageOf } from './translate';

/** The phone's own language, which needn't be one of the client's: pictures and date formats go by it. */
export const currentLocale = () => languageOf(getLocales()[0].languageTag) || 'ja';
