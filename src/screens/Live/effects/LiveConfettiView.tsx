/*
 * Adds one piece of confetti after another until the first has landed, then waits for the rest and
 * reports the end. The counter, the pieces in the air and the raining flag share one state, so
 * that a landing changes them in a single step. With reduced motion no rain begins, and the end is
 * reported right after mounting.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Moving } from '@/components/Moving/Moving';
import { useReducedMotion } from '@/components/useReducedMotion';
import { Layout } from '@/theme/layout';

export const ConfettiColors = [
  'rgb(242.2, 102, 68.8)',
  'rgb(255, 198.9, 91.8)',
  'rgb(122.4, 198.9, 163.2)',
  'rgb(76.5, 193.8, 216.7)',
  'rgb(147.9, 99.4, 140.2)',
] as const;

/** How long a piece falls, give or take a quarter. */
const ConfettiAnimationDuraiton = 2500;
/**
 * The shortest fall takes 2500 - 625 = 1875 ms, so at this pace some ninety pieces are under way
 * before the rain can stop.
 */
const spawnMs = 20;
const { width, height } = Layout.screen;

const styles = StyleSheet.create({ piece: { position: 'absolute', top: 0 } });

/**
 * The result is a fraction that may equal min but stays below max. Rounded down, 0 to 5 therefore
 * gives the places 0 to 4, never one past the last colour.
 */
const randomValue = (min: number, max: number) => Math.random() * (max - min) + min;

/**
 * A piece starts 12 above the screen, as high as the tallest piece, and ends 10 below it, so it
 * neither appears nor vanishes in sight.
 */
const createPiece = () => ({
  box: {
    left: randomValue(0, width),
    width: 14 + randomValue(-3, 3),
    height: 9 + randomValue(-3, 3),
    backgroundColor: ConfettiColors[Math.floor(randomValue(0, ConfettiColors.length))],
  },
  durationMs: ConfettiAnimationDuraiton + randomValue(-625, 625),
  way: [
    [0, { translateY: -12, translateX: 0, rotate: '0deg', rotateY: '500deg' }],
    [
      1,
      {
        translateY: height + 10,
        translateX: randomValue(-width / 2, width / 2),
        rotate: `${randomValue(-500, 500)}deg`,
        rotateY: `${randomValue(0, 500)}deg`,
      },
    ],
  ] as const,
});

interface ConfettiProps {
  id: number;
  onAnimationComplete: (id: number) => void;
}

/**
 * The list is drawn anew for each added piece. Since id and callback stay the same, memo spares
 * the pieces that are already falling.
 */
const Confetti = memo(({ id, onAnimationComplete }: ConfettiProps) => {
  // The lot is drawn once at mounting; drawn at each rendering, it would change the course in
  // mid-fall.
  const [{ box, ...fall }] = useState(createPiece);
  return <Moving {...fall} onEnd={() => onAnimationComplete(id)} style={[styles.piece, box]} />;
});

/**
 * Rains until the first piece has landed, and lets the others fall to their end. Mount it anew for another shower.
 */
export function LiveConfettiView({ onAnimationComplete }: { onAnimationComplete: () => void }) {
  const [{ next, falling, isRaining }, setShower] = useState({
    next: 0,
    falling: [] as number[],
    isRaining: true,
  });
  const isStill = useReducedMotion();
  const rains = isRaining && !isStill;
  useEffect(() => {
    if (!rains) return undefined;
    const timer = setInterval(
      () => setShower((last) => ({ ...last, next: last.next + 1, falling: [...last.falling, last.next] })),
      spawnMs,
    );
    return () => clearInterval(timer);
  }, [rains]);

  // Calls the callback of the latest rendering without making it a dependency, so a new function
  // from the parent doesn't report the end again.
  const ended = useEffectEvent(onAnimationComplete);
  const isOver = isStill || (!isRaining && falling.length === 0 && next > 0);
  useEffect(() => {
    if (isOver) ended();
  }, [isOver]);

  // Made once, so that its identity never changes. It removes by id because pieces land out of
  // order: of [3, 4], piece 4 may go first.
  const [land] = useState(
    () => (id: number) =>
      setShower((last) => ({
        ...last,
        isRaining: false,
        falling: last.falling.filter((other) => other !== id),
      })),
  );
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      {falling.map((id) => (
        <Confetti key={id} id={id} onAnimationComplete={land} />
      ))}
    </View>
  );
}
