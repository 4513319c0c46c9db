/*
 * Reads the blocked phone numbers page by page and removes one of them. The reading also serves
 * the checks whether a number was really blocked or removed.
 */
import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { BlockPhoneNumberRecord } from './records';

const path = '/v1/users/blocked_phones';

export const getBlockPhoneList = (page: number) => memberRequest({ path, query: { page }, quiet: true });
export const parseFetchBlockPhoneListResponse = (reply: Reply) =>
  parseRows(reply, 'blocked_phones', BlockPhoneNumberRecord);

export const postDeleteBlockedPhone = (phoneNumber: string) =>
  memberRequest({ path: `${path}/delete`, multipart: { phone_number: phoneNumber }, quiet: true });
