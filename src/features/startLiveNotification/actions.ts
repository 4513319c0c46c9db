import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  AnnounceLive: 'AnnounceLive',
  StartLiveNotification: 'StartLiveNotification',
} as const;

/** Somebody has just gone live. */
export interface StartLiveInfo {
  userId: number;
  name: string;
  age: number;
  city: string | null;
  uniqueKey: string;
}

/** The service told of it. Whether the member is told, too, depends on who has blocked whom. */
export const announceLive = (info: StartLiveInfo) => ({ type: ActionType.AnnounceLive, info });

/** Holds the news for the banner; without any, the banner goes. */
export const startLiveNotification = (payload?: StartLiveInfo) => ({
  type: ActionType.StartLiveNotification,
  payload,
});

export type StartLiveNotificationAction = ActionsOf<typeof import('./actions')>;
