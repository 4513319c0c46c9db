import { z } from 'zod';

import { record } from '@/api/record';

/** What members can be told of, and how, as the service calls it. */
export const NotificationSettingsEnum = {
  SMSNotify: 'sms_notify',
  RelationPushNotify: 'relation_push_notify',
  MathPushNotify: 'match_push_notify',
  MatchMessagePushNotify: 'match_message_push_notify',
  VisitorPushNotify: 'visitor_push_notify',
  NotificationPushNotify: 'notification_push_notify',
  RelationMailNotify: 'relation_mail_notify',
  MathMailNotify: 'match_mail_notify',
  MatchMessageMailNotify: 'match_message_mail_notify',
  VisitorMailNotify: 'visitor_mail_notify',
  NotificationMailNotify: 'notification_mail_notify',
  StartInstantDatePushNotify: 'start_instant_date_push_notify',
  LivecastPushNotify: 'livecast_push_notify',
  AllowAllLivecastNotify: 'allow_all_livecast_notify',
} as const;
export type NotificationSettingsEnum =
  (typeof NotificationSettingsEnum)[keyof typeof NotificationSettingsEnum];

export const Notify = record('Notify', () =>
  z.object({
    smsNotify: z.boolean(),
    relationPushNotify: z.boolean(),
    matchPushNotify: z.boolean(),
    matchMessagePushNotify: z.boolean(),
    visitorPushNotify: z.boolean(),
    notificationPushNotify: z.boolean(),
    relationMailNotify: z.boolean(),
    matchMailNotify: z.boolean(),
    matchMessageMailNotify: z.boolean(),
    visitorMailNotify: z.boolean(),
    notificationMailNotify: z.boolean(),
    startInstantDatePushNotify: z.boolean(),
    livecastPushNotify: z.boolean(),
    allowAllLivecastNotify: z.boolean(),
  }),
);
/** Which of them are on. */
export type Notify = z.infer<ReturnType<typeof Notify.schema>>;

export const NotificationSettings = record('NotificationSettings', () =>
  z.object({ result: z.boolean(), message: z.string().nullable(), notify: Notify.schema() }),
);
export type NotificationSettings = z.infer<ReturnType<typeof NotificationSettings.schema>>;
