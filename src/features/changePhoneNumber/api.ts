import { requireSuccess } from '@/api/reply';
import { memberRequest } from '@/api/request';

export const postPhoneNumber = (phoneNumber: string) =>
  memberRequest({
    path: '/v2/users/update_registration',
    query: { unconfirmed_mobile_phone: phoneNumber },
    json: {},
  });

export const parseUpdatePhoneNumberResponse = requireSuccess;
