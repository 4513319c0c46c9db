/*
 * Plays the phone's part for `push`: `mockPhone` holds the system's answers, the listeners
 * registered with it and the notifications shown. Tests call those listeners to let a push arrive
 * or be tapped. The phone isn't reset between tests, so what one of them changes reaches the next.
 */
import type { Notification, NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';

import { push } from './push';

const isAndroid = Platform.OS === 'android';

const mockPhone = {
  granted: true,
  channelImportance: 6,
  token: 'token-1' as string | Error,
  received: new Set<(message: Notification) => void>(),
  tapped: new Set<(response: NotificationResponse) => void>(),
  lastTap: null as NotificationResponse | null,
  shown: [] as unknown[],
};
/**
 * Gives back a subscription as the package does, while the set lets a test call whoever is still
 * listening.
 */
const mockListen = (listeners: Set<unknown>) => (listener: unknown) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
};
jest.mock('expo-notifications', () => ({
  AndroidImportance: { NONE: 2, HIGH: 6 },
  setNotificationHandler: () => undefined,
  addPushTokenListener: () => undefined,
  setNotificationChannelAsync: async () => undefined,
  getNotificationChannelAsync: async () => ({ importance: mockPhone.channelImportance }),
  getPermissionsAsync: async () => ({ granted: mockPhone.granted }),
  requestPermissionsAsync: async () => ({ granted: mockPhone.granted }),
  getDevicePushTokenAsync: async () => {
    if (mockPhone.token instanceof Error) throw mockPhone.token;
    return { data: mockPhone.token };
  },
  scheduleNotificationAsync: async ({ content }: { content: unknown }) => mockPhone.shown.push(content),
  // Jest lifts this mock above the constants, so `mockListen` and `mockPhone` may be looked up
  // only when a listener is added.
  addNotificationReceivedListener: (listener: unknown) => mockListen(mockPhone.received)(listener),
  addNotificationResponseReceivedListener: (listener: unknown) => mockListen(mockPhone.tapped)(listener),
  getLastNotificationResponse: () => mockPhone.lastTap,
  clearLastNotificationResponse: () => (mockPhone.lastTap = null),
}));

/**
 * Without a remote message the trigger stays undefined, as for a notification that didn't come as
 * a push.
 */
const notification = (identifier: string, data: Record<string, unknown>, remoteMessage?: object) =>
  ({
    request: {
      identifier,
      content: { title: null, body: 'Mei likes you', data },
      trigger: remoteMessage && { type: 'push', remoteMessage },
    },
  }) as unknown as Notification;
const tap = (of: Notification) => ({ notification: of }) as NotificationResponse;

// Once for all the tests, and after `mockPhone` has been filled.
push.start({ channelName: 'Notices' });

it('tells the token once, also to whoever asks later; without a permission only on Android', async () => {
  const early = jest.fn();
  push.onToken(early);
  // With a permission but no token the answer is still yes; the listener just hears nothing yet.
  mockPhone.token = new Error('No push service');
  await expect(push.requestPermission()).resolves.toBe(true);
  expect(early).not.toHaveBeenCalled();

  mockPhone.token = 'token-1';
  // Now a token can be had but the permission is missing: Android tells it nevertheless, iOS
  // doesn't.
  mockPhone.granted = false;
  await expect(push.requestPermission()).resolves.toBe(false);
  expect(early).toHaveBeenCalledTimes(isAndroid ? 1 : 0);

  mockPhone.granted = true;
  // On iOS this is the request that brings the token. The second one finds the same token and must
  // not tell it again.
  await push.requestPermission();
  await push.requestPermission();
  const late = jest.fn();
  // Nothing is awaited before the check, so a late listener must get the known token while it
  // registers.
  push.onToken(late);
  expect([early.mock.calls, late.mock.calls]).toEqual([[['token-1']], [['token-1']]]);
});

it('counts pushes as off where the member has silenced them', async () => {
  await expect(push.isEnabled()).resolves.toBe(true);
  // 2 is the mock's `NONE`, a silenced channel. iOS has no channels, so there the permission alone
  // counts.
  mockPhone.channelImportance = 2;
  await expect(push.isEnabled()).resolves.toBe(!isAndroid);
});

it('follows each tap once, the one that started the client too', () => {
  const link = { push_link: 'quorel://chat/12' };
  mockPhone.lastTap = tap(notification('start', link));
  const listener = jest.fn();
  push.onTapped(listener);
  const respond = (response: NotificationResponse) => mockPhone.tapped.forEach((tell) => tell(response));
  // The tap that started the client may be reported a second time. It has the same identifier and
  // must not be followed again, while "next" must.
  respond(tap(notification('start', link)));
  expect(listener).toHaveBeenCalledTimes(1);
  respond(tap(notification('next', link)));
  expect(listener).toHaveBeenCalledTimes(2);
  expect(listener).toHaveBeenLastCalledWith({ title: undefined, body: 'Mei likes you', data: link });
  expect(mockPhone.lastTap).toBeNull();
});

it('knows what the sender of a push put in besides', () => {
  // The listener of the test before is still registered; without this it would hear the tap, too.
  mockPhone.tapped.clear();
  const listener = jest.fn();
  push.onTapped(listener);
  const link = { push_link: 'quorel://likes' };
  const message = notification('from outside', isAndroid ? link : {});
  // On iOS the sender's values lie in the trigger's `payload` and `data` is empty; on Android they
  // are in `data`. The listener must get them in `data` either way.
  Object.assign(message.request, { trigger: { type: 'push', payload: isAndroid ? undefined : link } });
  mockPhone.tapped.forEach((tell) => tell(tap(message)));
  expect(listener).toHaveBeenCalledWith(expect.objectContaining({ data: link }));
});

it('shows what Android leaves to the client, and nothing twice', () => {
  const receive = (message: Notification) => mockPhone.received.forEach((tell) => tell(message));
  // It has a `notification` part, which the system shows by itself; a second one from the client
  // would double it.
  receive(notification('shown by the system', {}, { notification: { body: 'Hi' }, data: { message: 'Hi' } }));
  receive(notification('our own', {}));
  // Data without a `message` leaves nothing to show.
  receive(notification('silent', {}, { notification: null, data: { push_link: 'quorel://likes' } }));
  expect(mockPhone.shown).toEqual([]);
  // The one case for the client: no `notification` part, but a `message`, which becomes the body.
  // The link has to stay in `data`, or a tap would lead nowhere.
  receive(
    notification('data', {}, { notification: null, data: { message: 'Hi', push_link: 'quorel://likes' } }),
  );
  expect(mockPhone.shown).toMatchObject(
    isAndroid ? [{ body: 'Hi', data: { push_link: 'quorel://likes' } }] : [],
  );
});
