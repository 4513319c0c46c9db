import type { MobilePhoneNumbers } from './contract';

/** A page has no contacts to read. */
export const mobilePhoneNumbers: MobilePhoneNumbers = async () => [];
