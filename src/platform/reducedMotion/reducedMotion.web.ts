import type { ReducedMotion } from './contract';

/** Unlike the phones, a browser answers at once. */
const query = () => globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');

export const reducedMotion: ReducedMotion = {
  isWanted: () => query()?.matches ?? false,
  subscribe: (listener) => {
    const wish = query();
    wish?.addEventListener('change', listener);
    return () => wish?.removeEventListener('change', listener);
  },
};
