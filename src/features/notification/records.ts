import { z } from 'zod';

import { record } from '@/api/record';

export const NotificationSchema = record('Notification', () =>
  z.object({
    notificationId: z.number(),
    title: z.string().nullable(),
    noticeType: z.string().nullable(),
    createdAt: z.string().nullable(),
    notificationType: z.string().nullable(),
    read: z.boolean(),
    labelType: z.string().nullish(),
    fromSystem: z.boolean().optional(),
  }),
);

/** One notice of the service to the member; its id counts within its `notificationType`. */
export type Notification = z.infer<ReturnType<typeof NotificationSchema.schema>>;

export const NotificationListSchema = record('NotificationList', () =>
  z.object({
    result: z.boolean(),
    message: z.string(),
    unreadCount: z.number(),
    notifications: z.array(NotificationSchema.schema()),
    loadedPageIndex: z.number(),
    badgeCount: z.number(),
  }),
);

export type NotificationList = z.infer<ReturnType<typeof NotificationListSchema.schema>>;
