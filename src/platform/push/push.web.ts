import type { Push, PushMessage } from './contract';

/**
 * No push reaches a page, so one is made by an event of the window:
 * `dispatchEvent(new CustomEvent('quorel:push', { detail: { body, data, tapped: true } }))`.
 */
const pushEvent = 'quorel:push';

interface MadePush extends PushMessage {
  tapped?: boolean;
}

function listen(tapped: boolean, listener: (message: PushMessage) => void) {
  const onEvent = (event: Event) => {
    const { tapped: wasTapped = false, ...message } = (event as CustomEvent<MadePush>).detail;
    if (wasTapped === tapped) listener(message);
  };
  window.addEventListener(pushEvent, onEvent);
  return () => window.removeEventListener(pushEvent, onEvent);
}

const isGranted = () => 'Notification' in window && Notification.permission === 'granted';

export const push: Push = {
  start: () => undefined,
  // With no pushes to allow, a page has nothing to ask for, nor to remind of.
  isEnabled: async () => true,
  requestPermission: async () => true,
  onToken: () => () => undefined,
  onReceived: (listener) => listen(false, listener),
  onTapped: (listener) => listen(true, listener),
  async show({ title, body, data }) {
    if (!isGranted()) return;
    const notification = new Notification(title ?? 'Quorel', { body });
    notification.onclick = () =>
      window.dispatchEvent(new CustomEvent(pushEvent, { detail: { title, body, data, tapped: true } }));
  },
};
