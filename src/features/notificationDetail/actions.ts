import type { ActionsOf } from '@/workflow/actionsOf';

import type { NotificationDetail } from './records';

export const ActionType = {
  NotificationDetailRequest: 'NotificationDetailRequest',
  NotificationDetailSuccess: 'NotificationDetailSuccess',
  NotificationDetailFailure: 'NotificationDetailFailure',
} as const;

/** A link from outside knows a notice's number only. */
export const fetchNotificationDetailRequested = (
  notificationId: number,
  notificationType: string | null = null,
) => ({ type: ActionType.NotificationDetailRequest, notificationId, notificationType });
export const fetchNotificationDetailSucceeded = (payload: NotificationDetail) => ({
  type: ActionType.NotificationDetailSuccess,
  payload,
});
export const fetchNotificationDetailFailed = () => ({ type: ActionType.NotificationDetailFailure });

export type NotificationDetailAction = ActionsOf<typeof import('./actions')>;
