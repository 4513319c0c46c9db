import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import { FriendInviteSchema } from './records';

export const getFriendInvites = (token: string, country: Country) =>
  request({ path: '/v1/users/friend_invites', country, query: { auth_token: token } });

export function parseFriendInvitesResponse({ data }: Pick<AxiosResponse<unknown>, 'data'>) {
  const body = wire(data);
  return parseRecord(FriendInviteSchema, {
    result: body.result,
    message: body.message,
    inviteCode: body.invite_code,
    lineShareLink: body.line_share_link,
    twitterShareLink: body.twitter_share_link,
    otherShareLink: body.other_share_link,
  });
}
