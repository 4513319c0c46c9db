import type { NotificationSettingsEnum, Notify } from './records';

/** Where `Notify` holds a setting. */
export const fieldOf = (id: NotificationSettingsEnum) =>
  id.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase()) as keyof Notify;
