import type { AxiosResponse } from 'axios';

import { camel, requireRows } from '@/api/record';
import { bodyOf, parseReply, requireStatus, requireSuccess, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import type { SeenNotices } from './actions';
import { NotificationListSchema, NotificationSchema, type NotificationList } from './records';

/** Without a page, the first one. */
export const getNotifications = (page?: number) =>
  memberRequest({ path: '/v1/users/notifications', query: { page }, quiet: true });

/** Nobody waits for it, so nobody hears that it failed. */
export const getEmergencyNotifications = () =>
  memberRequest({ path: '/v1/users/emergency_notifications', quiet: true });

export interface NotificationPage extends NotificationList {
  /** How many notices came, with those that were left out as unreadable. */
  sent: number;
}

/** A page of notices, without those that are none. */
export function parseFetchNotificationsResponse(reply: Reply): NotificationPage {
  const { rows: notifications, sent } = requireRows(NotificationSchema, bodyOf(reply).notifications);
  const page = parseReply(reply, NotificationListSchema, (body) => ({ ...camel(body), notifications }));
  return { ...page, sent };
}

export const postAllRead = () =>
  memberRequest({ path: '/v1/users/notifications/read_all', json: {}, tokenIn: 'body', quiet: true });

export function parseAllReadResponse(reply: AxiosResponse<unknown>): true {
  requireSuccess(reply);
  return requireStatus(201, reply);
}

export const postEmergencySkip = ({ lastIdCommonNotice, lastIdUserNotice }: SeenNotices) =>
  memberRequest({
    path: '/v1/users/emergency_notifications/mark_skip',
    json: { last_id_common_notice: lastIdCommonNotice, last_id_user_notice: lastIdUserNotice },
    tokenIn: 'body',
    quiet: true,
  });
