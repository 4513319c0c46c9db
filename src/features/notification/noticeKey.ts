import type { Notification } from './records';

/** Numbers are given anew for each kind of notice. */
export const noticeKey = ({
  notificationType,
  notificationId,
}: Pick<Notification, 'notificationId'> & Partial<Pick<Notification, 'notificationType'>>): string =>
  `${notificationType ?? ''} ${notificationId}`;
