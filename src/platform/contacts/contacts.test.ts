/*
 * Feeds contacts in many spellings through mobilePhoneNumbers and checks the digits, order and
 * uniqueness of the result.
 */
import { getContactsAsync } from 'expo-contacts/legacy';

import { mobilePhoneNumbers } from './contacts';

jest.mock('expo-contacts/legacy', () => ({ Fields: {}, getContactsAsync: jest.fn() }));

it('reads each number once, as the service knows it', async () => {
  // Both spellings of the first contact become 09012345678 and count once, while +81 stays as
  // written. "*" and "" hold no digit and drop out.
  const people = [
    ['090-1234-5678', ' (090) 1234 5678 '],
    ['+81 90-1234-5678', '０８０−１１１１−２２２２', undefined],
    undefined,
    ['03-1111-2222,,55#', '0120 333 444;9', '*', ''],
  ];
  const data = people.map((numbers) => ({ phoneNumbers: numbers?.map((number) => ({ number })) }));
  jest.mocked(getContactsAsync).mockResolvedValue({ data } as never);
  expect(await mobilePhoneNumbers()).toEqual([
    '09012345678',
    '+819012345678',
    '08011112222',
    '0311112222',
    '0120333444',
  ]);
});
