import type { KeepAwake } from './contract';

/** Browsers take the lock away whenever the page is hidden, and some never give it. */
export const keepAwake: KeepAwake = () => {
  let isOver = false;
  let lock: WakeLockSentinel | undefined;

  async function hold(): Promise<void> {
    if (document.visibilityState === 'hidden') return;
    const given = await navigator.wakeLock?.request('screen').catch(() => undefined);
    if (isOver) void given?.release();
    else lock = given ?? lock;
  }

  const onChange = () => void hold();
  document.addEventListener('visibilitychange', onChange);
  onChange();
  return () => {
    isOver = true;
    document.removeEventListener('visibilitychange', onChange);
    void lock?.release();
  };
};
