import { generalProfileObject, likeAssociationWithUserObject, tweetObject } from '@/api/profileRecords';
import { requireRows, type Wire } from '@/api/record';
import { bodyOf, parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import {
  ForceRecommendResponseRecord,
  ForceRecommendUserRecordSchema,
  type ForceRecommendPage,
} from './records';

export const getForceRecommend = (page: number) =>
  memberRequest({ path: '/v1/users/force_recommend', query: { page }, quiet: true });

const recommendedObject = (item: Wire) => ({
  ...generalProfileObject(item),
  ...likeAssociationWithUserObject(item),
  ...tweetObject(item),
});

export function parseForceRecommendUsers(reply: Reply): ForceRecommendPage {
  const { rows, sent } = requireRows(
    ForceRecommendUserRecordSchema,
    bodyOf(reply).profiles,
    recommendedObject,
  );
  return { ...parseReply(reply, ForceRecommendResponseRecord), profiles: rows, sent };
}
