/** All phone numbers in the contacts, each once. To be asked only with the member's permission. */
export type MobilePhoneNumbers = () => Promise<string[]>;
