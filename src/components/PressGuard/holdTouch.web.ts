import type { HoldTouch } from './contract';

/**
 * A browser clicks what lies there as the finger is lifted, and a busy one learns late of a press: the guard may have gone
 * by then. So what counts is when and where the press began.
 */
export const holdTouch: HoldTouch = (guard, ms) => {
  const ground = guard instanceof HTMLElement ? guard.parentElement : null;
  if (!ground) return;
  const end = ms > 0 ? performance.now() + ms : 0;
  const onClick = (event: MouseEvent) => {
    // A key's click has no press of its own.
    if (event.detail === 0) return;
    event.preventDefault();
    event.stopPropagation();
    document.removeEventListener('click', onClick, true);
  };
  const onPress = ({ target, timeStamp }: PointerEvent) => {
    // A finger that slid away has clicked nothing.
    document.removeEventListener('click', onClick, true);
    const isEarly = timeStamp < end && ground.contains(target as Node);
    if (isEarly || target === guard) document.addEventListener('click', onClick, true);
    else if (!(guard as HTMLElement).isConnected) document.removeEventListener('pointerdown', onPress, true);
  };
  document.addEventListener('pointerdown', onPress, true);
};
