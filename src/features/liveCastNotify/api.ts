import { z } from 'zod';

import { record } from '@/api/record';
import { parseReply, parseRows, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { LiveCastNotificationUserSchema, type FollowingLivecasts } from './records';

const path = '/v1/livecasts';

export const getFollowingLivecasts = () =>
  memberRequest({ path: `${path}/following_livecasts`, quiet: true });
export const postFollow = (userId: number) =>
  memberRequest({ path: `${path}/follow`, json: { followed_user_id: userId }, tokenIn: 'body', quiet: true });
export const deleteFollow = (userId: number) =>
  memberRequest({
    path: `${path}/unfollow`,
    method: 'delete',
    query: { followed_user_id: userId },
    quiet: true,
  });

const Switch = record('FollowingLivecasts', () => z.object({ allowAllLivecastNotify: z.boolean() }));

export const parseFollowingLivecasts = (reply: Reply): FollowingLivecasts => ({
  ...parseReply(reply, Switch),
  profiles: parseRows(reply, 'profiles', LiveCastNotificationUserSchema).rows,
});
