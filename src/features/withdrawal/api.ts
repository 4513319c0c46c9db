/*
 * Asks for the matches who have left and turns the reply into flat records. The saga calls the two
 * functions in turn, so a request and its parsing fail in the same place.
 */
import { likeRateObject } from '@/api/profileRecords';
import { requireRows } from '@/api/record';
import { relatedMemberObject } from '@/api/relatedMembers';
import { bodyOf, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { WithdrawalRecordSchema } from './records';

export const getWithdrawalList = () =>
  memberRequest({ path: '/v1/users/matchs/withdrawal_users/', quiet: true });

/**
 * A reply without profiles counts as an empty list. Each row is checked after both parts are
 * merged, and one that doesn't fit is left out: of users 1, 2 and 3, where 2 has the
 * relation_point 'many', 1 and 3 remain.
 */
export const parsedWithdrawalListResponse = (reply: Reply) =>
  requireRows(WithdrawalRecordSchema, bodyOf(reply).profiles ?? [], (item) => ({
    ...relatedMemberObject(item),
    ...likeRateObject(item),
  })).rows;
