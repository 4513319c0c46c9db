import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

import { duringSystemSheet } from '../systemSheet/systemSheet';
import type { Push, PushMessage } from './contract';

/** Android puts pushes without a channel of their own here, so this is where all of ours go. */
const defaultChannel = 'expo_notifications_fallback_notification_channel';

const tokenListeners = new Set<(token: string) => void>();
let lastToken: string | undefined;

function tellToken({ data }: { data: unknown }) {
  if (typeof data !== 'string' || data === lastToken) return;
  lastToken = data;
  tokenListeners.forEach((listener) => listener(data));
}

/** Of a push from outside, iOS counts to the content's own data only what lies under one certain name. */
function dataOf({ content, trigger }: Notifications.NotificationRequest): PushMessage['data'] {
  const remote = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined;
  return { ...remote?.payload, ...content.data };
}

const toMessage = ({ request }: Notifications.Notification): PushMessage => ({
  title: request.content.title ?? undefined,
  body: request.content.body ?? undefined,
  data: dataOf(request),
});

const show: Push['show'] = async ({ title, body, data }) => {
  await Notifications.scheduleNotificationAsync({
    content: { title, body, data: { ...data }, sound: 'default' },
    trigger: Platform.OS === 'android' ? { channelId: defaultChannel } : null,
  });
};

/** While the client is in front, Android leaves it to us to show a push that carries data only. */
function showDataMessage({ request }: Notifications.Notification) {
  const trigger = request.trigger as Notifications.PushNotificationTrigger | null;
  const remote = trigger?.type === 'push' ? trigger.remoteMessage : undefined;
  if (!remote || remote.notification || !remote.data.message) return;
  const { title, message, ...data } = remote.data;
  void show({ title, body: message, data });
}

let handled: string | undefined;

export const push: Push = {
  start({ channelName }) {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
    });
    Notifications.addPushTokenListener(tellToken);
    if (Platform.OS !== 'android') return;
    Notifications.addNotificationReceivedListener(showDataMessage);
    Notifications.setNotificationChannelAsync(defaultChannel, {
      name: channelName,
      importance: Notifications.AndroidImportance.HIGH,
    }).catch(() => undefined);
  },
  async isEnabled() {
    const { granted } = await Notifications.getPermissionsAsync();
    if (!granted || Platform.OS !== 'android') return granted;
    const channel = await Notifications.getNotificationChannelAsync(defaultChannel);
    return channel?.importance !== Notifications.AndroidImportance.NONE;
  },
  async requestPermission() {
    const { granted } = await duringSystemSheet(() => Notifications.requestPermissionsAsync());
    // On Android the service needs the token also after a no: whoever takes it back in the phone's settings gets pushes at
    // once. A phone without the system's push service has no token; the client works without it.
    const isWanted = granted || Platform.OS === 'android';
    if (isWanted) await Notifications.getDevicePushTokenAsync().then(tellToken, () => undefined);
    return granted;
  },
  onToken(listener) {
    tokenListeners.add(listener);
    if (lastToken !== undefined) listener(lastToken);
    return () => tokenListeners.delete(listener);
  },
  onReceived(listener) {
    const subscription = Notifications.addNotificationReceivedListener((message) =>
      listener(toMessage(message)),
    );
    return () => subscription.remove();
  },
  onTapped(listener) {
    const tapped = ({ notification }: Notifications.NotificationResponse) => {
      // The tap that started the client is told twice by some systems.
      const { identifier } = notification.request;
      if (identifier === handled) return;
      handled = identifier;
      Notifications.clearLastNotificationResponse();
      listener(toMessage(notification));
    };
    const subscription = Notifications.addNotificationResponseReceivedListener(tapped);
    const first = Notifications.getLastNotificationResponse();
    if (first) tapped(first);
    return () => subscription.remove();
  },
  show,
};
