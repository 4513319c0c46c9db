import { useEffect, useEffectEvent } from 'react';

import type { UseTurning } from './contract';

/** Without news of its place for so long, a wheel rests. */
const restMs = 100;
/** In points: below it, a mouse presses a value. */
const still = 10;

/** By finger, by the wheel of a mouse, or pulled by it. */
export const useTurning: UseTurning = (list, _places, onRest) => {
  const rest = useEffectEvent(onRest);
  useEffect(() => {
    const scroller = list.current?.getScrollableNode() as HTMLElement | undefined;
    if (!scroller) return undefined;
    // Turned to its first value and on, it takes no sheet along.
    scroller.style.overscrollBehaviorY = 'contain';
    let isTurned = false;
    let isHeld = false;
    let pulled: { y: number; top: number } | undefined;
    let resting: ReturnType<typeof setTimeout>;

    const wait = () => {
      clearTimeout(resting);
      if (!isTurned || isHeld) return;
      resting = setTimeout(() => {
        isTurned = false;
        rest(scroller.scrollTop);
      }, restMs);
    };
    const turn = () => {
      isTurned = true;
      wait();
    };
    const hold = () => {
      isHeld = true;
      turn();
    };
    const letGo = () => {
      isHeld = false;
      pulled = undefined;
      wait();
    };
    const pull = ({ buttons, clientY }: MouseEvent) => {
      if (!pulled || buttons !== 1 || (!isHeld && Math.abs(clientY - pulled.y) < still)) return;
      hold();
      getSelection()?.removeAllRanges();
      scroller.scrollTop = pulled.top + pulled.y - clientY;
    };

    const ending = new AbortController();
    const { signal } = ending;
    scroller.addEventListener('scroll', wait, { signal });
    scroller.addEventListener('touchmove', hold, { signal, passive: true });
    scroller.addEventListener('touchend', letGo, { signal });
    scroller.addEventListener('touchcancel', letGo, { signal });
    scroller.addEventListener('wheel', turn, { signal, passive: true });
    const begin = ({ button, clientY }: MouseEvent) => {
      if (button === 0) pulled = { y: clientY, top: scroller.scrollTop };
    };
    scroller.addEventListener('mousedown', begin, { signal });
    window.addEventListener('mousemove', pull, { signal });
    window.addEventListener('mouseup', letGo, { signal });
    return () => {
      clearTimeout(resting);
      ending.abort();
    };
  }, [list]);
  return {};
};
