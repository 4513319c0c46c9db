import { CountryCode } from '@/api/servers';
import { t } from '@/localization/translate';

export interface CountryRecord {
  id: number;
  name: string;
  sort_order: number;
  country_code: CountryCode;
  /** The international calling code, without "+". */
  itu_code: string;
}

/** The countries of the service, named in the language of this moment. */
export const countryData = (): Record<CountryCode, CountryRecord> => ({
  JP: { id: 1, name: t('internationalization.Japan'), sort_order: 1, country_code: 'JP', itu_code: '81' },
  ID: { id: 2, name: t('internationalization.Indonesia'), sort_order: 2, country_code: 'ID', itu_code: '62' },
});

export const getCountryByItuCode = (ituCode: string): CountryCode | undefined =>
  Object.values(countryData()).find((country) => country.itu_code === ituCode)?.country_code;
