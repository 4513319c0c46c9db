import { request } from '@/api/request';
import type { Country } from '@/api/servers';
import { isEmail } from '@/features/login/api';

export const postForgotPassword = (emailOrPhone: string, country: Country) =>
  request({
    method: 'post',
    path: '/v1/users/forgot_password/',
    country,
    form: { [isEmail(emailOrPhone) ? 'email' : 'mobile_phone']: emailOrPhone },
  });
