import type { AxiosResponse } from 'axios';

import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { LoginSchema, type Login } from './records';

/** Whether a member signs in with an e-mail address rather than a phone number. */
export const isEmail = (text: string): boolean => text.includes('@');

export const postLogin = (emailOrPhone: string, password: string, country: Country) =>
  request({
    method: 'post',
    path: '/v2/users/login/',
    country,
    form: { [isEmail(emailOrPhone) ? 'email' : 'mobile_phone']: emailOrPhone, password },
  });

export const countersOf = (body: Record<string, unknown>) => ({
  incommingRelationsCount: body.incomming_relations_count,
  withinMonthIncommingRelationCount: body.within_month_incomming_relation_count,
  withinWeekIncommingRelationCount: body.within_week_incomming_relation_count,
  incommingMatchesCount: body.incomming_matches_count,
  incommingFavoritesCount: body.incomming_favorites_count,
  outcommingRelationsCount: body.outcomming_relations_count,
  outcommingMatchesCount: body.outcomming_matches_count,
  outcommingFavoritesCount: body.outcomming_favorites_count,
});

export function parseLoginResponse({ status, data }: AxiosResponse<unknown>): Login | undefined {
  if (status !== 201) return undefined;
  const body = (data ?? {}) as Record<string, unknown>;
  return parseRecord(LoginSchema, {
    token: body.auth_token,
    personalInfo: {
      id: body.user_id,
      email: body.email,
      confirmed: body.confirmed,
      name: body.name,
      ituCode: body.itu_code,
      mobilePhone: body.mobile_phone,
      smsConfirmed: body.sms_confirmed,
      ...countersOf(body),
      pear: body.pear,
      uniqueKey: body.unique_key,
    },
  });
}
