import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import type { likeRequested } from './actions';
import { LikeSuccessSchema, type LikeSuccess } from './records';

export const postLike = (
  { targetUserId, message, genreId }: ReturnType<typeof likeRequested>,
  token: string,
  country: Country,
) =>
  request({
    method: 'post',
    path: '/v2/users/outcomming/relations/create',
    country,
    query: { auth_token: token },
    multipart: {
      target_user_id: targetUserId,
      ...(message && { message }),
      ...(genreId && { genre_id: genreId }),
    },
  });

export function parseSuccessResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): LikeSuccess | undefined {
  const { result, message, room_id } = wire(data);
  return parseRecord(LikeSuccessSchema, { result, message, roomId: room_id });
}
