import { useSyncExternalStore } from 'react';

let count = 0;
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** For a press that soon puts something else in its place, on the same screen: a second one isn't meant for that. */
export function expectSecondPress(): void {
  count += 1;
  listeners.forEach((tell) => tell());
}

/** Changes with each of them. */
export const useExpectedPress = (): number => useSyncExternalStore(listen, () => count);
