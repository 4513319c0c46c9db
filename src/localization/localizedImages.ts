import type { CountryCode } from '@/api/servers';

import { currentLocale } from './currentLocale';

// Pictures with words in them. The language is the one of the start: a picture doesn't change while it is shown.
const inJapanese = currentLocale() === 'ja';

export const myPageFreePlanSource: number = inJapanese
  ? require('@assets/icons/my_page/free_plan.webp')
  : require('@assets/icons/my_page/en/free_plan.webp');
export const myPagePurchasedPlanSource: number = inJapanese
  ? require('@assets/icons/my_page/purchased_plan.webp')
  : require('@assets/icons/my_page/en/purchased_plan.webp');
export const registrationAddressSource: number = inJapanese
  ? require('@assets/images/registration/address.webp')
  : require('@assets/images/registration/en/address.webp');
export const registrationBirthdaySource: number = inJapanese
  ? require('@assets/images/registration/birthday.webp')
  : require('@assets/images/registration/en/birthday.webp');
export const registrationNicknameSource: number = inJapanese
  ? require('@assets/images/registration/nickname.webp')
  : require('@assets/images/registration/en/nickname.webp');
export const registrationPasswordSource: number = inJapanese
  ? require('@assets/images/registration/password.webp')
  : require('@assets/images/registration/en/password.webp');
export const registrationVerifyCodeSource: number = inJapanese
  ? require('@assets/images/registration/verify_code.webp')
  : require('@assets/images/registration/en/verify_code.webp');

type Country = { country_code?: CountryCode | null } | null | undefined;

/** Members in Indonesia sign up with their e-mail address, whatever language their phone speaks. */
const versionFor = (country: Country) =>
  country?.country_code === 'ID' ? 'id' : currentLocale() === 'ja' ? 'ja' : 'en';

const registrationStep3Headers: Record<'id' | 'ja' | 'en', number> = {
  id: require('@assets/images/registration/registration_step3_header_id.webp'),
  ja: require('@assets/images/registration/registration_step3_header_ja.webp'),
  en: require('@assets/images/registration/registration_step3_header_en.webp'),
};
export const registrationStep3HeaderSource = (country: Country) =>
  registrationStep3Headers[versionFor(country)];

const registrationPhoneNumbers: Record<'id' | 'ja' | 'en', number> = {
  id: require('@assets/images/registration/id/email_address.webp'),
  ja: require('@assets/images/registration/phone_number.webp'),
  en: require('@assets/images/registration/en/phone_number.webp'),
};
export const registrationPhoneNumberSource = (country: Country) =>
  registrationPhoneNumbers[versionFor(country)];
