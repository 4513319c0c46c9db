import { currentAppState, onAppStateChange } from './appState';

/** Waits until the client is in front, and whoever else hears of it has done so. */
export const inFront = () =>
  new Promise<void>((resolve) => {
    if (currentAppState() === 'active') return resolve();
    const stop = onAppStateChange((state) => {
      if (state !== 'active') return;
      stop();
      setTimeout(resolve, 0);
    });
  });
