/*
 * Posts the member to look into as a multipart field, and leaves judging the reply to the saga.
 */
import { memberRequest } from '@/api/request';

export const postResearch = (userId: number) =>
  memberRequest({ path: '/v1/users/research', multipart: { target_user_id: userId }, quiet: true });
