import type { AxiosResponse } from 'axios';

import { wire } from '@/api/profileRecords';
import { parseRecord, requireRecord } from '@/api/record';
import { request } from '@/api/request';
import type { Country } from '@/api/servers';

import {
  NotificationErrorSchema,
  NotificationListSchema,
  NotificationSchema,
  type Notification,
  type NotificationError,
  type NotificationList,
} from './records';

/** Without a page, the first one. */
export const getNotifications = (token: string, country: Country, page?: number) =>
  request({ path: '/v1/users/notifications', country, query: { auth_token: token, ...(page && { page }) } });

export function parseNotification(value: unknown): Notification | undefined {
  const notice = wire(value);
  return parseRecord(NotificationSchema, {
    notificationId: notice.notification_id,
    title: notice.title,
    noticeType: notice.notice_type,
    createdAt: notice.created_at,
    notificationType: notice.notification_type,
    read: notice.read,
    labelType: notice.label_type,
    fromSystem: notice.from_system,
  });
}

/** A page of notices, without those that are none; or why the service gives none. */
export function parseFetchNotificationsResponse({
  data,
}: Pick<AxiosResponse<unknown>, 'data'>): NotificationList | NotificationError {
  const body = wire(data);
  const { notifications } = body;
  if (!Array.isArray(notifications)) {
    const { result, message, error_code: errorCode } = body;
    return requireRecord(NotificationErrorSchema, { result, message, errorCode });
  }
  return requireRecord(NotificationListSchema, {
    result: body.result,
    message: body.message,
    unreadCount: body.unread_count,
    notifications: notifications.flatMap((notice) => parseNotification(notice) ?? []),
    loadedPageIndex: body.loaded_page_index,
    badgeCount: body.badge_count,
  });
}
