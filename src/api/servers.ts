import { settings } from '@/platform/settings/settings';

export const CountryCode = { JP: 'JP', ID: 'ID' } as const;
export type CountryCode = (typeof CountryCode)[keyof typeof CountryCode];

/** What a member's country is known by; the record that the welcome screen stores holds more. */
export type Country = { country_code?: string | null } | null | undefined;

function twoWay<const T extends Record<string, number>>(names: T) {
  const back = Object.fromEntries(Object.entries(names).map(([name, value]) => [value, name]));
  return { ...back, ...names } as T & { readonly [value: number]: keyof T | undefined };
}

/** The service's own error codes; each name leads to its number and back. */
export const ErrorCode = twoWay({
  Unauthenticated: 1,
  LackRequestParam: 2,
  Invalid: 3,
  DbTransaction: 4,
  Error404: 5,
  Error500: 6,
  Denied: 7,
  LackPoint: 8,
  ForcedWithdrawal: 9,
  ContainDirtyWord: 10,
  RequestMoneyMessage: 11,
  Unknown: 99,
});

export const ErrorStatus = twoWay({ Unauthorized: 401, Unknown: 99 });

export const isUnauthorized = (status?: number, errorCode?: number): boolean =>
  status === ErrorStatus.Unauthorized || errorCode === ErrorCode.Unauthenticated;

export const isIndonesia = (country: Country): boolean => country?.country_code === CountryCode.ID;

/** Before a country is chosen, a member counts as Japanese. */
export const isJapan = (country: Country): boolean =>
  (country?.country_code ?? CountryCode.JP) === CountryCode.JP;

/** The address on which the service answers members of this country, without a final slash. */
export const convertApiUrl = (country: Country): string =>
  isIndonesia(country) ? settings.MAIN_API_ID_URL : settings.MAIN_API_URL;

/** Member ids are counted per country, so crash reports tell them apart by it. */
export const bugsnagUserID = (userId: number, country: Country): string =>
  isJapan(country) ? String(userId) : `${country?.country_code}_${userId}`;
