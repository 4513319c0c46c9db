import type { ImageSourcePropType } from 'react-native';

import type { MovingProps } from '@/components/Moving/contract';
import type { ScatteredPicture } from '@/components/Scattered/contract';
import { Layout } from '@/theme/layout';

import { balloonImages, heartImages, starImages } from './images';

const { width, height } = Layout.screen;

/** Pictures that move alike: a hundred motions of their own would be too much for a phone. All is drawn by lot once. */
export interface Particles {
  pictures: readonly ScatteredPicture[];
  move: Pick<MovingProps, 'way' | 'durationMs' | 'easing' | 'repeats'>;
  /** Swings them while they move. */
  sway?: Particles['move'];
}

/** A whole number from 0 to below `bound`. */
const randomize = (bound: number) => Math.floor(Math.random() * bound);
const oneOf = (images: readonly ImageSourcePropType[]) => images[randomize(images.length)] ?? 0;

const several = <T>(count: number, make: (place: number) => T): T[] =>
  Array.from({ length: count }, (_, place) => make(place));

const rise = (by: number): Particles['move'] => ({
  way: [
    [0, { translateY: 0 }],
    [1, { translateY: -by }],
  ],
  durationMs: 2500,
});

/** Anywhere from the top to half a screen below the bottom. */
const start = () => randomize(height) * 1.5;

/** Hearts of one size rise alike, and larger ones faster. */
function hearts(): Particles {
  const size = randomize(40) + 10;
  return {
    pictures: several(10, () => ({
      image: oneOf(heartImages),
      size,
      left: randomize(width) - 25,
      top: start(),
    })),
    move: rise(20 * size),
  };
}

/** They gather along both edges, and at the top and the bottom over the whole width. */
function star(place: number): ScatteredPicture {
  const size = randomize(50) + 10;
  const top = randomize(height - 100) + 20;
  const isAnywhere = top < 150 || top > height - 250;
  const left = isAnywhere
    ? randomize(width) - size / 2 - 50
    : place % 2 === 0
      ? randomize(100) - size / 2
      : width - randomize(100) - size / 2;
  return { image: oneOf(starImages), size, left, top };
}

/** Stars that twinkle together. */
const stars = (): Particles => ({
  pictures: several(10, star),
  move: {
    way: [
      [0, { opacity: 0 }],
      [1, { opacity: 1 }],
    ],
    durationMs: randomize(200) + 100,
    easing: 'ease-in-out',
    repeats: 'again',
  },
});

function balloon(): Particles {
  const size = randomize(150) + 100;
  return {
    pictures: [{ image: oneOf(balloonImages), size, left: randomize(width) - size / 2, top: start() }],
    move: rise(randomize(2 * size) + 2 * size),
    sway: {
      way: [
        [0, { translateX: 0 }],
        [1, { translateX: randomize(size / 5) - size / 5 }],
      ],
      durationMs: 600 + randomize(300),
      easing: 'ease-in-out',
      repeats: 'and back',
    },
  };
}

const kinds: Readonly<Record<string, () => Particles[]>> = {
  heart: () => several(10, hearts),
  star: () => several(20, stars),
  balloon: () => several(30, balloon),
};

/** What an effect consists of; nothing for one that nobody knows. */
export const particlesOf = (type: string): Particles[] => kinds[type]?.() ?? [];
