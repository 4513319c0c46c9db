import { camel } from '@/api/record';
import { parseReply, requireSuccess, type Reply } from '@/api/reply';
import { memberRequest } from '@/api/request';

import { NotificationSettings, type NotificationSettingsEnum } from './records';

export const getNotificationSettings = () => memberRequest({ path: '/v1/users/notify', quiet: true }); // The screen says so itself.

export const parseFetchNotificationSettingsResponse = (reply: Reply) =>
  parseReply(reply, NotificationSettings, ({ result, message, notify }) => ({
    result,
    message,
    notify: camel(notify),
  }));

export const postNotificationSetting = (id: NotificationSettingsEnum, option: boolean) =>
  memberRequest({ path: '/v1/users/notify/update', multipart: { [id]: option }, quiet: true });

export const parsePostNotificationSettingsResponse = requireSuccess;
