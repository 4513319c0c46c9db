import type { ReducedMotion } from './contract';

let asked: MediaQueryList | undefined;

/** Unlike the phones, a browser answers at once; asked anew for each thing that moves, it would take its time. */
const query = () => (asked ??= globalThis.matchMedia?.('(prefers-reduced-motion: reduce)'));

export const reducedMotion: ReducedMotion = {
  isWanted: () => query()?.matches ?? false,
  subscribe: (listener) => {
    const wish = query();
    wish?.addEventListener('change', listener);
    return () => wish?.removeEventListener('change', listener);
  },
};
