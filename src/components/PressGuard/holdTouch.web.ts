import type { HoldTouch } from './contract';

/** A browser clicks what lies under the finger as it's lifted, when the guard may have gone. */
export const holdTouch: HoldTouch = (guard) => {
  if (!(guard instanceof HTMLElement)) return;
  const onClick = (event: MouseEvent) => {
    // A key's click has no press of its own.
    if (event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
    stop();
  };
  const stop = () => {
    document.removeEventListener('click', onClick, true);
    document.removeEventListener('touchstart', stop, true);
  };
  const onTouch = () => {
    document.addEventListener('click', onClick, true);
    // A finger that slid away has clicked nothing: the next press is a new one.
    document.addEventListener('touchstart', stop, true);
  };
  guard.addEventListener('touchstart', onTouch, { passive: true });
};
