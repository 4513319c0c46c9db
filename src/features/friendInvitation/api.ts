import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { FriendInvitationSuccessSchema } from './records';

export const postInvitationCode = (code: string, token: string, country: Country) =>
  request({
    method: 'post',
    path: '/v1/users/friend_invites',
    country,
    query: { auth_token: token },
    multipart: { invite_code: code },
  });

export function parseSuccessResponse({ data }: Pick<AxiosResponse<unknown>, 'data'>) {
  const { result, message } = wire(data);
  // A refusal is a proper reply too; only what is neither is worth a line in the log.
  return result === false ? undefined : parseRecord(FriendInvitationSuccessSchema, { result, message });
}
