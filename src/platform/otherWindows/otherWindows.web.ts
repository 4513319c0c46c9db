/*
 * Carries news between the browser's windows; a channel doesn't hear what it posted itself.
 */
import type { OtherWindows } from './contract';

const channel = new BroadcastChannel('quorel');

export const otherWindows: OtherWindows = {
  tell: (news) => channel.postMessage(news),
  onNews: (listener) => channel.addEventListener('message', ({ data }) => listener(String(data))),
  startAnew: () => window.location.reload(),
};
