import { useSyncExternalStore } from 'react';

const ticking = (onTick: () => void) => {
  const timer = setInterval(onTick, 500);
  return () => clearInterval(timer);
};
const still = () => () => {};

/**
 * What `read` gives as time goes by. It is asked twice a second, and its component drawn anew only when something else
 * comes: a text, a number, or the same record as before. While nothing can change by itself, `isRunning` is false.
 */
export const useClock = <T>(read: () => T, isRunning = true): T =>
  useSyncExternalStore(isRunning ? ticking : still, read);
