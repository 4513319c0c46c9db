import { z } from 'zod';

import { record } from '@/api/record';

/** What one notice says. */
const NotificationSchema = record('NotificationContent', () =>
  z.object({
    title: z.string().nullable(),
    body: z.string().nullable(),
    createdAt: z.string().nullable(),
  }),
);
export type Notification = z.infer<ReturnType<typeof NotificationSchema.schema>>;

export const NotificationDetail = record('NotificationDetail', () =>
  z.object({
    result: z.boolean(),
    message: z.string().nullable(),
    notificationDetail: NotificationSchema.schema(),
  }),
);
export type NotificationDetail = z.infer<ReturnType<typeof NotificationDetail.schema>>;
