import { camel, requireRows } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { NotificationListSchema, NotificationSchema } from './records';

/** Without a page, the first one. */
export const getNotifications = (page?: number) =>
  memberRequest({ path: '/v1/users/notifications', query: { page } });

/** A page of notices, without those that are none. */
export const parseFetchNotificationsResponse = (reply: Reply) =>
  parseReply(reply, NotificationListSchema, (body) => ({
    ...camel(body),
    notifications: requireRows(NotificationSchema, body.notifications).rows,
  }));
