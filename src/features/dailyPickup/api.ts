import { requireRows, wire, type Wire } from '@/api/record';
import { bodyOf, parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import {
  DailyPickupInfoSuccess,
  DailyPickupPhase,
  DailyPickupShowButtonStatusSuccess,
  UnparsedDailyPickupUsersSchema,
} from './records';

const path = (name: string) => `/v1/users/daily_pickup/${name}`;

export const postDailyPickupUsers = (withOpenNextPhase = false) =>
  memberRequest({
    path: '/v2/users/daily_pickup/daily_pickup_users',
    query: { with_open_next_phase: withOpenNextPhase ? 1 : undefined },
    json: {},
    quiet: true,
  });
export const postSkip = (targetUserId: number) =>
  memberRequest({ path: path('skip'), query: { target_user_id: targetUserId }, json: {} });
export const postInterrupt = () => memberRequest({ path: path('interrupt'), json: {}, quiet: true });
export const postReopen = () => memberRequest({ path: path('reopen'), json: {}, quiet: true });
export const getInfo = () => memberRequest({ path: path('info') });
export const getShowButtonStatus = () => memberRequest({ path: path('show_button_status'), quiet: true });
export const getDailyLikeRecommend = () =>
  memberRequest({ path: '/v1/users/daily_like_recommend', quiet: true });

const cardObject = (item: Wire) => wire(item.profile);

export const parseDailyPickupTargetUsers = (reply: Reply) =>
  requireRows(UnparsedDailyPickupUsersSchema, bodyOf(reply).profiles, cardObject).rows;
export const parsePhase = (reply: Reply) => parseReply(reply, DailyPickupPhase);
export const parseInfoResultResponse = (reply: Reply) => parseReply(reply, DailyPickupInfoSuccess);
export const parseShowButtonStatusResultResponse = (reply: Reply) =>
  parseReply(reply, DailyPickupShowButtonStatusSuccess).dailyPickupShowButtonType;
