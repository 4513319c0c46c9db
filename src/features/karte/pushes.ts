import { marketing } from '@/platform/marketing/marketing';

/** Gives the marketing service the address of this phone, for pushes of its own. */
export async function sendFCMTokenToKarte(): Promise<void> {
  await marketing.registerForPushes().catch(() => undefined);
}

/** Whether a remote message is one that is shown, and no silent one. */
export const pushNotificationViaKarte = (message: { messageId?: string; notification?: object }): boolean =>
  Boolean(message.messageId && message.notification);

const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

/** Where a push of the marketing service leads and what it shows; undefined for any other push. */
export function createUserInfo(
  data: Readonly<Record<string, unknown>>,
): { url?: string; image?: string } | undefined {
  if (typeof data.krt_attributes !== 'string') return undefined;
  try {
    const { url, attachment_url: image } = JSON.parse(data.krt_attributes) as Record<string, unknown>;
    return { url: textOf(url), image: textOf(image) };
  } catch {
    return undefined;
  }
}

export const hasUrlInRemoteNotification = (data: Readonly<Record<string, unknown>>): string | undefined =>
  createUserInfo(data)?.url;
