import { generalProfileObject } from '@/api/profileRecords';
import { camel, requireRows, wire } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { ForegroundValidateSuccessSchema, NewsFlash, NewsFlashSuccessSchema } from './records';

export const postForegroundValidation = (device: Record<string, string>) =>
  memberRequest({ path: '/v2/users/foreground_validate_handler', multipart: device });

export const parseForegroundValidateSuccessResponse = (reply: Reply) =>
  parseReply(reply, ForegroundValidateSuccessSchema, (body) => {
    const bonus = wire(body.daily_login);
    return {
      ...camel(body),
      loginBonus: { result: bonus.give_bonus, imageUrl: bonus.image ? { uri: bonus.image } : null },
      isForceUpdate: body.force_version_up,
      isForcePrivacyPolicy: body.force_privacy_policy,
      isForceTermsOfService: body.force_terms_of_service,
      isPear: body.pear,
      unlimitedFreeLikeStatus: body.unlimited_free_relation_status,
    };
  });

export const getNewsFlash = () => memberRequest({ path: '/v1/users/news_flash' });

export const parseNewsFlashSuccessResponse = (reply: Reply) =>
  parseReply(reply, NewsFlashSuccessSchema, (body) => ({
    ...body,
    response: requireRows(NewsFlash, body.response, (item) => ({
      ...camel(item),
      profile: generalProfileObject(item),
    })).rows,
  }));
