/*
 * Plays the poses through the browser's own Web Animations: each pose becomes a keyframe, and the
 * element behind the view's ref is animated without a render per frame. An effect starts the
 * animation and cancels it on unmounting, or starts it anew when the wish for less motion changes.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';

import type { MovingComponent, Pose } from './contract';

/** Only what changes: each further field would cost the browser a layer. */
function toFrame(offset: number, { opacity, translateX, translateY, rotate, rotateY }: Pose): Keyframe {
  // All turns share one CSS property, so they are joined in a fixed order: a `translateX` of 10
  // with a `rotate` of "90deg" gives "translate(10px, 0px) rotate(90deg)".
  const turns = [
    (translateX !== undefined || translateY !== undefined) &&
      `translate(${translateX ?? 0}px, ${translateY ?? 0}px)`,
    rotate && `rotate(${rotate})`,
    rotateY && `rotateY(${rotateY})`,
  ].filter(Boolean);
  return {
    offset,
    ...(opacity !== undefined && { opacity }),
    ...(turns.length > 0 && { transform: turns.join(' ') }),
  };
}

/** Left to the browser: the toolkit's own animations would draw each of them anew for every frame. */
export const Moving: MovingComponent = ({
  way,
  durationMs,
  delayMs = 0,
  easing = 'linear',
  repeats,
  onEnd,
  ...view
}) => {
  const box = useRef<HTMLElement>(null);
  const ended = useEffectEvent(() => onEnd?.());
  const isStill = useReducedMotion();
  // With less motion wanted it still runs, once and for 0 ms: `fill` then holds the last pose, and
  // the finish still reports the end.
  const start = useEffectEvent(() => {
    // Not every browser can.
    const move = box.current?.animate?.(
      way.map(([time, pose]) => toFrame(time, pose)),
      {
        duration: isStill ? 0 : durationMs,
        delay: isStill ? 0 : delayMs,
        easing,
        fill: 'both',
        iterations: repeats && !isStill ? Infinity : 1,
        direction: repeats === 'and back' ? 'alternate' : 'normal',
      },
    );
    if (move) move.onfinish = () => ended();
    return move;
  });
  useEffect(() => {
    const move = start();
    return () => {
      // Cleared before cancelling, since a finish that is already queued could otherwise report an
      // end after the cleanup.
      if (move) move.onfinish = null;
      move?.cancel();
    };
  }, [isStill]);
  return <View {...view} ref={box as never} />;
};
