/*
 * Shares through the browser's own sheet, or copies the message, without its title, where there is
 * none.
 */
import { copyText } from '../clipboard/clipboard';
import type { Share } from './contract';

export const share: Share = async ({ message, title }) => {
  if (!navigator.share) {
    await copyText(message);
    return 'copied';
  }
  try {
    await navigator.share({ text: message, title });
    return 'shared';
  } catch (error) {
    // The browser rejects with AbortError when the sheet is closed unused; other failures go on to
    // the caller.
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
    throw error;
  }
};
