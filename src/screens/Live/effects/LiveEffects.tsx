import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Moving } from '@/components/Moving/Moving';
import { Scattered } from '@/components/Scattered/Scattered';
import { useReducedMotion } from '@/components/useReducedMotion';

import { particlesOf, type Particles } from './particles';

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' } });

const fade = [
  [0, { opacity: 0 }],
  [0.95, { opacity: 1 }],
  [1, { opacity: 0 }],
] as const;
const lifeMs = 2000;

const Together = memo(({ pictures, move, sway }: Particles) => {
  const moving = (
    <Moving {...move} style={StyleSheet.absoluteFill}>
      <Scattered pictures={pictures} />
    </Moving>
  );
  if (!sway) return moving;
  return (
    <Moving {...sway} style={StyleSheet.absoluteFill}>
      {moving}
    </Moving>
  );
});

/**
 * Mounted in one go, they would stop the room for a moment. They come frame by frame: nearly transparent at first,
 * nobody misses the rest.
 */
function Show({ type, onEnd }: { type: string; onEnd: () => void }) {
  const [particles] = useState(() => particlesOf(type));
  const [count, setCount] = useState(1);
  const isWhole = count >= particles.length;
  useEffect(() => {
    if (isWhole) return undefined;
    const frame = requestAnimationFrame(() => setCount((last) => last + 1));
    return () => cancelAnimationFrame(frame);
  }, [count, isWhole]);
  return (
    <Moving way={fade} durationMs={lifeMs} onEnd={onEnd} style={StyleSheet.absoluteFill}>
      {particles.slice(0, count).map((together, place) => (
        <Together key={place} {...together} />
      ))}
    </Moving>
  );
}

/** What a gift lets rain over the room. It takes no touch, and ends by itself. */
export function LiveEffects({ type }: { type: string }) {
  const [isOver, setOver] = useState(false);
  if (useReducedMotion() || isOver) return null;
  return (
    <View pointerEvents="none" style={styles.layer}>
      <Show type={type} onEnd={() => setOver(true)} />
    </View>
  );
}
