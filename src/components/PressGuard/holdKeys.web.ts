import type { HoldKeys } from './contract';

export const holdKeys: HoldKeys = (guard, isLeaving) => {
  const ground = guard instanceof HTMLElement ? guard.parentElement : null;
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Enter' || event.key === ' ') {
      event.preventDefault();
      event.stopPropagation();
    }
    // Whoever types there, or goes on to another choice, means what comes next.
    else if (!isLeaving) stop();
  };
  const stop = () => ground?.removeEventListener('keydown', onKey, true);
  ground?.addEventListener('keydown', onKey, true);
  return stop;
};
