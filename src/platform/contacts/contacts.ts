import { Fields, getContactsAsync } from 'expo-contacts/legacy';

import type { MobilePhoneNumbers } from './contract';

export const mobilePhoneNumbers: MobilePhoneNumbers = async () => {
  const { data } = await getContactsAsync({ fields: [Fields.PhoneNumbers] });
  const numbers = data.flatMap(({ phoneNumbers = [] }) => phoneNumbers.map(({ number }) => number?.trim()));
  return [...new Set(numbers.filter((number) => number !== undefined && number !== ''))] as string[];
};
