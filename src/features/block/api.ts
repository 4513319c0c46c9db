import { parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { Operator, type operateBlockRequested } from './actions';
import { BlockCategorySchema } from './records';

export const getBlockCategories = (targetUserId: number) =>
  memberRequest({ path: '/v1/others/get_block_categories', query: { target_user_id: targetUserId } });
export const parseBlockCategoriesResponse = (reply: Reply) =>
  parseRows(reply, 'contents', BlockCategorySchema).rows;

export const postBlock = ({
  operator,
  targetUserId,
  blockCategoryId,
}: ReturnType<typeof operateBlockRequested>) =>
  memberRequest({
    path: `/v1/users/outcomming/blocks${operator === Operator.Block ? '' : '/delete'}`,
    multipart: {
      target_user_id: targetUserId,
      block_category_id: operator === Operator.Block ? blockCategoryId : undefined,
    },
    quiet: true,
  });
