import type { ActionsOf } from '@/workflow/actionsOf';

import type { NotificationSettings, NotificationSettingsEnum } from './records';

export const ActionType = {
  FetchNotificationSettingsRequest: 'FetchNotificationSettingsRequest',
  FetchNotificationSettingsFailure: 'FetchNotificationSettingsFailure',
  FetchNotificationSettingsSuccess: 'FetchNotificationSettingsSuccess',
  PostNotificationSettingsRequest: 'PostNotificationSettingsRequest',
  PostNotificationSettingsFailure: 'PostNotificationSettingsFailure',
  PostNotificationSettingsSuccess: 'PostNotificationSettingsSuccess',
} as const;

export const fetchNotificationSettingsRequested = () => ({
  type: ActionType.FetchNotificationSettingsRequest,
});
export const fetchNotificationSettingsSucceeded = (payload: NotificationSettings) => ({
  type: ActionType.FetchNotificationSettingsSuccess,
  payload,
});
export const fetchNotificationSettingsFailed = () => ({ type: ActionType.FetchNotificationSettingsFailure });

export const postNotificationSettingsRequested = (option: boolean, id: NotificationSettingsEnum) => ({
  type: ActionType.PostNotificationSettingsRequest,
  option,
  id,
});
export const postNotificationSettingsSucceeded = (option: boolean, id: NotificationSettingsEnum) => ({
  type: ActionType.PostNotificationSettingsSuccess,
  option,
  id,
});
export const postNotificationSettingsFailed = (id: NotificationSettingsEnum) => ({
  type: ActionType.PostNotificationSettingsFailure,
  id,
});

export type NotificationSettingsAction = ActionsOf<typeof import('./actions')>;
