import { useSyncExternalStore } from 'react';

/** Missing where tests play a browser. */
const wish = window.matchMedia?.('(prefers-reduced-motion: reduce)');

function subscribe(listener: () => void) {
  wish?.addEventListener('change', listener);
  return () => wish?.removeEventListener('change', listener);
}

/** Whether the member asked the browser for less motion. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => wish?.matches ?? false);
