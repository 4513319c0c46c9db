import type { AxiosResponse } from 'axios';

import { generalProfileObject, wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import {
  ForegroundValidateSuccessSchema,
  NewsFlashSuccessSchema,
  type ForegroundValidateSuccess,
  type NewsFlashSuccess,
} from './records';

type Reply = Pick<AxiosResponse<unknown>, 'data'>;

export const postForegroundValidation = (device: Record<string, string>, token: string, country: Country) =>
  request({
    method: 'post',
    path: '/v2/users/foreground_validate_handler',
    country,
    query: { auth_token: token },
    multipart: device,
  });

export function parseForegroundValidateSuccessResponse({
  data,
}: Reply): ForegroundValidateSuccess | undefined {
  const body = wire(data);
  const bonus = wire(body.daily_login);
  return parseRecord(ForegroundValidateSuccessSchema, {
    loginBonus: { result: bonus.give_bonus, imageUrl: bonus.image ? { uri: bonus.image } : null },
    isForceUpdate: body.force_version_up,
    isForcePrivacyPolicy: body.force_privacy_policy,
    forcePrivacyPolicyDate: body.force_privacy_policy_date,
    isForceTermsOfService: body.force_terms_of_service,
    forceTermsOfServiceDate: body.force_terms_of_service_date,
    isPear: body.pear,
    unlimitedFreeLikeStatus: body.unlimited_free_relation_status,
    newsFlash: body.news_flash,
    visitorUserListModalDisplay: body.visitor_user_list_modal_display,
    dailyPickup: body.daily_pickup,
    featureFlags: body.feature_flags,
    doneDailyLikeRecommend: body.done_daily_like_recommend,
    userRestrictionType: body.user_restriction_type,
  });
}

export const getNewsFlash = (token: string, country: Country) =>
  request({ path: '/v1/users/news_flash', country, query: { auth_token: token } });

export function parseNewsFlashSuccessResponse({ data }: Reply): NewsFlashSuccess | undefined {
  const { result, message, response } = wire(data);
  if (!Array.isArray(response)) return undefined;
  return parseRecord(NewsFlashSuccessSchema, {
    result,
    message,
    response: response.map((item: unknown) => {
      const { id, news_type, profile } = wire(item);
      return { id, newsType: news_type, profile: generalProfileObject({ profile }) };
    }),
  });
}
