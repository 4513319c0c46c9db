/**
 * The scene behind a match: light and hearts rise over the brand's colours. White words and two photos lie over it,
 * so it stays calm and deep enough for them. It plays once; what has risen goes on beyond the upper edge.
 */
import { box, disc, glow, gradient, heart, palette, sparkle, tone } from '../svg.ts';

import { height, width } from './dusk.ts';

const { white } = palette;

/** The same "random" numbers in every frame. */
const random = (seed: number) => {
  const value = Math.sin(seed * 127.1 + 311.7) * 43758.5453;
  return value - Math.floor(value);
};

const rising = (
  time: number,
  from: number,
  to: number,
  draw: (x: number, y: number, seed: number) => string,
) =>
  Array.from({ length: to - from }, (_, index) => {
    const seed = from + index;
    const way = (random(seed) + time * (0.55 + random(seed + 50) * 0.5)) % 1;
    const sway = Math.sin((time * 2 + random(seed + 90)) * Math.PI * 2) * 22;
    return draw(random(seed + 20) * width + sway, height * (1.08 - way * 1.16), seed);
  }).join('');

export const matchScene = (time: number) =>
  gradient(
    ['#4A1F8C', '#7A3BD0', '#B4338F', '#8E2468'],
    (paint) => box(0, 0, width, height, 0, paint),
    [0, 0, 0.25, 1],
  ) +
  glow(200 + Math.sin(time * Math.PI * 2) * 60, 420, 420, '#B98BFF', 0.32) +
  glow(560 - Math.sin(time * Math.PI * 2) * 50, 980, 460, '#FF8FB8', 0.3) +
  rising(time, 200, 216, (x, y, seed) => glow(x, y, 26 + random(seed + 7) * 60, white, 0.16)) +
  rising(time, 300, 320, (x, y, seed) =>
    heart(
      x,
      y,
      22 + random(seed + 3) * 40,
      seed % 3 ? tone.rose : white,
      random(seed) * 40 - 20,
      'opacity="0.42"',
    ),
  ) +
  rising(time, 400, 416, (x, y, seed) =>
    seed % 2
      ? sparkle(x, y, 14 + random(seed + 4) * 18, tone.lamp, 'opacity="0.7"')
      : disc(x, y, 3 + random(seed) * 4, white, 'opacity="0.6"'),
  );
