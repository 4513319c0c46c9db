import { requireSuccess } from '@/api/reply';
import { memberRequest } from '@/api/request';

export const postPassword = (currentPassword: string, password: string, quiet = false) =>
  memberRequest({
    path: '/v2/users/update_registration',
    json: { current_password: currentPassword, password },
    tokenIn: 'body',
    quiet,
  });

export const parseUpdatePasswordResponse = requireSuccess;
