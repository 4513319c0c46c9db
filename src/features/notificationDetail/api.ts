import { camel } from '@/api/record';
import { parseReply, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { NotificationDetail } from './records';

/** The service counts the notice as read from then on. */
export const postNotificationContents = (notificationId: number, notificationType: string | null) =>
  memberRequest({
    path: '/v1/users/notifications/contents',
    json: { notification_id: notificationId, notification_type: notificationType },
    tokenIn: 'body',
    quiet: true, // The screen says so itself.
  });

export const parseFetchNotificationDetailResponse = (reply: Reply) =>
  parseReply(reply, NotificationDetail, ({ result, message, notification }) => ({
    result,
    message,
    notificationDetail: camel(notification),
  }));
