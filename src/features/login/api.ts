import type { AxiosResponse } from 'axios';

import { camel } from '@/api/record';
import { parseReply, requireStatus } from '@/api/reply';
import { request } from '@/api/request';

import { LoginSchema, type Login } from './records';

/** Whether a member signs in with an e-mail address rather than a phone number. */
export const isEmail = (text: string): boolean => text.includes('@');

export const postLogin = (emailOrPhone: string, password: string, quiet = false) =>
  request({
    path: '/v2/users/login/',
    form: { [isEmail(emailOrPhone) ? 'email' : 'mobile_phone']: emailOrPhone, password },
    quiet,
  });

export function parseLoginResponse(reply: AxiosResponse<unknown>): Login {
  const login = parseReply(reply, LoginSchema, (body) => ({
    token: body.auth_token,
    personalInfo: { ...camel(body), id: body.user_id },
  }));
  requireStatus(201, reply);
  return login;
}
