/*
 * Posts phone numbers to be blocked as multipart fields, a single one or many at once, each way
 * with its own path.
 */
import { memberRequest } from '@/api/request';

const path = '/v1/users/blocked_phones';

export const postBlockPhone = (phoneNumber: string) =>
  memberRequest({ path, multipart: { phone_number: phoneNumber }, quiet: true });
export const postBulkBlockPhone = (phoneNumbers: readonly string[]) =>
  memberRequest({
    path: `${path}/import_phone_numbers`,
    multipart: { phone_numbers: phoneNumbers },
    quiet: true,
  });
