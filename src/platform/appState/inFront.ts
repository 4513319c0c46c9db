import { currentAppState, onAppStateChange } from './appState';

/** Waits until the member comes back to the client. */
export const nextReturn = () =>
  new Promise<void>((resolve) => {
    const stop = onAppStateChange((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });

/** Waits until the client is in front, and whoever else hears of it has done so. */
export async function inFront(): Promise<void> {
  if (currentAppState() === 'active') return;
  await nextReturn();
  await new Promise((resolve) => setTimeout(resolve, 0));
}
