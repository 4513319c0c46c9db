import { phoneLanguages } from '@/platform/languages/languages';

import { languageOf } from './translate';

/** The phone's own language, which needn't be one of the client's: pictures and date formats go by it. */
export const currentLocale = () => languageOf(phoneLanguages()[0]) || 'ja';
