/*
 * Plays a way of poses with the toolkit's animations: one value runs from 0 to 1, and every
 * animated field is interpolated from it. The value and the style bound to it are made once, at
 * the first render, so a later `way` has no effect. An effect starts the run and stops it on
 * unmounting; with reduced motion it jumps to the last pose instead.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { useReducedMotion } from '@/components/useReducedMotion';

import type { MovingComponent, MovingProps, Pose } from './contract';

const easings = { linear: Easing.linear, 'ease-in-out': Easing.inOut(Easing.ease) };
const turns = ['translateX', 'translateY', 'rotate', 'rotateY'] as const;

function styleOf(way: MovingProps['way'], progress: Animated.Value) {
  const inputRange = way.map(([time]) => time);
  const along = (field: keyof Pose) => {
    // The first pose decides: a field that it lacks is not animated, even if later poses have it.
    const outputRange = way.map(([, pose]) => pose[field]) as number[];
    return outputRange[0] === undefined ? undefined : progress.interpolate({ inputRange, outputRange });
  };
  const transform = turns.flatMap((turn) => {
    const value = along(turn);
    return value ? [{ [turn]: value }] : [];
  });
  return { opacity: along('opacity'), transform: transform as never };
}

export const Moving: MovingComponent = ({
  way,
  durationMs,
  delayMs = 0,
  easing = 'linear',
  repeats,
  onEnd,
  style,
  ...view
}) => {
  const [{ progress, moved }] = useState(() => {
    const progress = new Animated.Value(0);
    return { progress, moved: styleOf(way, progress) };
  });
  const ended = useEffectEvent(() => onEnd?.());
  const isStill = useReducedMotion();
  const start = useEffectEvent(() => {
    const step = (toValue: number) =>
      Animated.timing(progress, {
        toValue,
        duration: durationMs,
        easing: easings[easing],
        useNativeDriver: true,
      });
    // "and back" loops over both directions as one round, so the way back takes another
    // `durationMs`.
    const run =
      repeats === undefined
        ? step(1)
        : Animated.loop(repeats === 'again' ? step(1) : Animated.sequence([step(1), step(0)]));
    // The delay stands outside the loop, so it passes once and not before each round.
    const whole = delayMs > 0 ? Animated.sequence([Animated.delay(delayMs), run]) : run;
    // Stopping calls back as well, with `finished` false; without this check, unmounting would
    // count as reaching the end.
    whole.start(({ finished }) => finished && repeats === undefined && ended());
    return whole;
  });
  useEffect(() => {
    if (isStill) {
      progress.setValue(1);
      ended();
      return undefined;
    }
    const run = start();
    return () => run.stop();
  }, [isStill, progress]);
  return <Animated.View {...view} style={[style, moved]} />;
};
