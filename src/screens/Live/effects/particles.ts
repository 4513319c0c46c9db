import type { ImageSourcePropType } from 'react-native';

import type { MovingProps } from '@/components/Moving/contract';
import { Layout } from '@/theme/layout';

import { balloonImages, heartImages, starImages } from './images';

const { width, height } = Layout.screen;

/** One of many pictures, and how it moves. All is drawn by lot once. */
export interface Particle {
  image: ImageSourcePropType;
  size: number;
  left?: number;
  top?: number;
  move: Pick<MovingProps, 'way' | 'durationMs' | 'easing' | 'repeats'>;
  /** Swings it while it moves. */
  sway?: Particle['move'];
}

/** A whole number from 0 to below `bound`. */
const randomize = (bound: number) => Math.floor(Math.random() * bound);
const oneOf = (images: readonly ImageSourcePropType[]) => images[randomize(images.length)] ?? 0;

const rise = (from: number, by: number): Particle['move'] => ({
  way: [
    [0, { translateY: from }],
    [1, { translateY: from - by }],
  ],
  durationMs: 2500,
});

function heart(): Particle {
  const size = randomize(40) + 10;
  return {
    image: oneOf(heartImages),
    size,
    left: randomize(width) - 25,
    move: rise(randomize(height) * 1.5, 20 * size),
  };
}

/** They gather along both edges, and at the top and the bottom over the whole width. */
function star(place: number): Particle {
  const size = randomize(50) + 10;
  const top = randomize(height - 100) + 20;
  const isAnywhere = top < 150 || top > height - 250;
  const left = isAnywhere
    ? randomize(width) - size / 2 - 50
    : place % 2 === 0
      ? randomize(100) - size / 2
      : width - randomize(100) - size / 2;
  return {
    image: oneOf(starImages),
    size,
    left,
    top,
    move: {
      way: [
        [0, { opacity: 0 }],
        [1, { opacity: 1 }],
      ],
      durationMs: randomize(200) + 100,
      easing: 'ease-in-out',
      repeats: 'again',
    },
  };
}

function balloon(): Particle {
  const size = randomize(150) + 100;
  const from = randomize(width) - size / 2;
  return {
    image: oneOf(balloonImages),
    size,
    move: rise(randomize(height) * 1.5, randomize(2 * size) + 2 * size),
    sway: {
      way: [
        [0, { translateX: from }],
        [1, { translateX: from + randomize(size / 5) - size / 5 }],
      ],
      durationMs: 600 + randomize(300),
      easing: 'ease-in-out',
      repeats: 'and back',
    },
  };
}

const kinds: Readonly<Record<string, { count: number; make: (place: number) => Particle }>> = {
  heart: { count: 100, make: heart },
  star: { count: 200, make: star },
  balloon: { count: 30, make: balloon },
};

/** What an effect consists of; nothing for one that nobody knows. */
export function particlesOf(type: string): Particle[] {
  const kind = kinds[type];
  return kind ? Array.from({ length: kind.count }, (_, place) => kind.make(place)) : [];
}
