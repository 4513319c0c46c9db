import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Image } from '@/components/Image/Image';
import { Moving } from '@/components/Moving/Moving';
import { useReducedMotion } from '@/components/useReducedMotion';

import { particlesOf, type Particle } from './particles';

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  particle: { position: 'absolute' },
});

const fade = [
  [0, { opacity: 0 }],
  [0.95, { opacity: 1 }],
  [1, { opacity: 0 }],
] as const;
const lifeMs = 2000;
/** Mounted in one go, they would stop the room for a moment; nearly transparent at first, nobody misses the rest. */
const portion = 12;

const One = memo(({ image, size, left, top, move, sway }: Particle) => {
  const picture = <Image source={image} resizeMode="contain" style={{ width: size, height: size }} />;
  if (!sway) {
    return (
      <Moving {...move} style={[styles.particle, { left, top }]}>
        {picture}
      </Moving>
    );
  }
  return (
    <Moving {...sway} style={styles.particle}>
      <Moving {...move}>{picture}</Moving>
    </Moving>
  );
});

function Particles({ type, onEnd }: { type: string; onEnd: () => void }) {
  const [particles] = useState(() => particlesOf(type));
  const [count, setCount] = useState(portion);
  const isWhole = count >= particles.length;
  useEffect(() => {
    if (isWhole) return undefined;
    const frame = requestAnimationFrame(() => setCount((last) => last + portion));
    return () => cancelAnimationFrame(frame);
  }, [count, isWhole]);
  return (
    <Moving way={fade} durationMs={lifeMs} onEnd={onEnd} style={StyleSheet.absoluteFill}>
      {particles.slice(0, count).map((particle, place) => (
        <One key={place} {...particle} />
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
      <Particles type={type} onEnd={() => setOver(true)} />
    </View>
  );
}
