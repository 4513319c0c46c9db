/** All phone numbers in the contacts, each once, as digits with or without a leading "+". To be asked only with the member's permission. */
export type MobilePhoneNumbers = () => Promise<string[]>;
