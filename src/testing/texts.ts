import { setI18nConfig } from '@/localization/translate';

/** Browsers fetch their texts before anything is drawn. */
beforeAll(async () => setI18nConfig());
