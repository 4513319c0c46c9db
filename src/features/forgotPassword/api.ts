import { request } from '@/api/request';
import { isEmail } from '@/features/login/api';

export const postForgotPassword = (emailOrPhone: string) =>
  request({
    path: '/v1/users/forgot_password/',
    form: { [isEmail(emailOrPhone) ? 'email' : 'mobile_phone']: emailOrPhone },
  });
