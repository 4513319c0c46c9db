import { Fields, getContactsAsync } from 'expo-contacts/legacy';

import type { MobilePhoneNumbers } from './contract';

/** As the service knows numbers. People write them with blanks and hyphens, and behind a pause what is to be dialled then. */
function plainNumber(number = ''): string {
  const [dialled = ''] = number
    .normalize('NFKC')
    .trim()
    .split(/[,;a-z]/i);
  return (dialled.startsWith('+') ? '+' : '') + dialled.replace(/\D/g, '');
}

export const mobilePhoneNumbers: MobilePhoneNumbers = async () => {
  const { data } = await getContactsAsync({ fields: [Fields.PhoneNumbers] });
  const numbers = data.flatMap(({ phoneNumbers = [] }) =>
    phoneNumbers.map(({ number }) => plainNumber(number)),
  );
  return [...new Set(numbers)].filter((number) => /\d/.test(number));
};
