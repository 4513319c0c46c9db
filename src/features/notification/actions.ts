import type { ActionsOf } from '@/workflow/actionsOf';

import type { NotificationPage } from './api';
import type { Notification } from './records';

export const ActionType = {
  NotificationRequest: 'NotificationRequest',
  NotificationSuccess: 'NotificationSuccess',
  NotificationFailure: 'NotificationFailure',
  NotificationAllReadRequest: 'NotificationAllReadRequest',
  NotificationAllReadSuccess: 'NotificationAllReadSuccess',
  NotificationAllReadFailure: 'NotificationAllReadFailure',
  RefreshNotifications: 'RefreshNotifications',
  ResetNotifications: 'ResetNotifications',
  MarkNotificationAsReadRequested: 'MarkNotificationAsReadRequested',
  EmergencyNotificationRequest: 'EmergencyNotificationRequest',
  EmergencyNotificationSuccess: 'EmergencyNotificationSuccess',
  EmergencyNotificationFailure: 'EmergencyNotificationFailure',
  ReadEmergencyNotificationsRequest: 'ReadEmergencyNotificationssRequest',
} as const;

export const fetchNotificationsRequested = () => ({ type: ActionType.NotificationRequest });
export const fetchNotificationsSucceeded = (payload: NotificationPage) => ({
  type: ActionType.NotificationSuccess,
  payload,
});
export const fetchNotificationsFailed = () => ({ type: ActionType.NotificationFailure });
export const refreshNotifications = () => ({ type: ActionType.RefreshNotifications });
export const resetNotifications = () => ({ type: ActionType.ResetNotifications });

export const notificationAllReadRequested = () => ({ type: ActionType.NotificationAllReadRequest });
export const notificationAllReadSucceeded = () => ({ type: ActionType.NotificationAllReadSuccess });
export const notificationAllReadFailed = () => ({ type: ActionType.NotificationAllReadFailure });

/** The service hears of it when the notice's content is asked for. */
export const markNotificationAsReadRequested = (
  notificationId: number,
  notificationType: Notification['notificationType'],
) => ({ type: ActionType.MarkNotificationAsReadRequested, notificationId, notificationType });

export const fetchEmergencyNotificationsRequested = () => ({ type: ActionType.EmergencyNotificationRequest });
export const fetchEmergencyNotificationsSucceeded = (payload: NotificationPage) => ({
  type: ActionType.EmergencyNotificationSuccess,
  payload,
});
export const fetchEmergencyNotificationsFailed = () => ({ type: ActionType.EmergencyNotificationFailure });

/** The highest number of each kind that the member has seen. */
export interface SeenNotices {
  lastIdUserNotice?: number;
  lastIdCommonNotice?: number;
}
export const readEmergencyNotificationssRequested = (seen: SeenNotices) => ({
  type: ActionType.ReadEmergencyNotificationsRequest,
  ...seen,
});

export type NotificationAction = ActionsOf<typeof import('./actions')>;
