/*
 * Draws the grounds on which figures are placed. Each function takes no arguments and returns SVG
 * markup for a square of 400, so a caller simply appends its figures to the string. Within a scene
 * the order of the shapes is their depth, because later ones cover earlier ones.
 */
import { box, disc, glow, gradient, palette, tone } from './svg.ts';

/** Where people meet, each filling a square of 400. */
export const places = {
  park: () =>
    gradient(['#BFE3FA', '#EAF7FF', '#FFF6E6'], (paint) => box(0, 0, 400, 400, 0, paint), [0, 0, 0, 1]) +
    glow(320, 70, 90, '#FFE9A8', 0.95) +
    disc(320, 70, 30, '#FFF3C9') +
    `<path d="M0 250 Q90 180 200 232 T400 206 V400 H0 Z" fill="#B9DFC3"/>` +
    [40, 96, 350]
      .map(
        (x, index) =>
          box(x - 5, 214, 10, 70, 4, '#A37A5C') +
          disc(x, 196, 34 + index * 5, ['#7FBF9A', '#93CCA8', '#74B490'][index] ?? tone.leaf),
      )
      .join('') +
    `<path d="M0 290 Q130 246 260 282 T400 272 V400 H0 Z" fill="#97CFA8"/>`,

  // The cord of the first lamp ends at y 52, just where the curve of its shade peaks, halfway
  // between 84 and 20. Cord, glow, shade and bulb of the second lamp all sit 24 lower, so the
  // parts stay together.
  cafe: () =>
    gradient(['#F6E3D0', '#EDD0B6'], (paint) => box(0, 0, 400, 400, 0, paint), [0, 0, 0, 1]) +
    box(28, 46, 150, 190, 14, '#FFFFFF') +
    gradient(['#CDE8F8', '#FDEFD9'], (paint) => box(36, 54, 134, 174, 9, paint), [0, 0, 0, 1]) +
    box(100, 54, 6, 174, 0, '#FFFFFF') +
    box(36, 138, 134, 6, 0, '#FFFFFF') +
    [236, 330]
      .map(
        (x, index) =>
          `<path d="M${x} 0 V${52 + index * 24}" stroke="#7A5542" stroke-width="4"/>` +
          glow(x, 92 + index * 24, 74, tone.lamp, 0.75) +
          `<path d="M${x - 28} ${84 + index * 24} Q${x} ${20 + index * 24} ${x + 28} ${84 + index * 24} Z" fill="#B0613F"/>` +
          disc(x, 88 + index * 24, 9, '#FFF2CC'),
      )
      .join('') +
    box(0, 300, 400, 100, 0, '#C48F69') +
    box(346, 238, 34, 62, 7, '#FFFFFF') +
    [
      'M362 240 Q340 190 322 196 Q330 226 362 240',
      'M364 240 Q372 176 398 178 Q396 222 364 240',
      'M362 240 Q352 172 364 156 Q376 190 362 240',
    ]
      .map((leaf) => `<path d="${leaf} Z" fill="${tone.leaf}"/>`)
      .join(''),

  // The water starts at y 206 and is painted after the sun, which reaches from 154 to 238, so the
  // sun's lower part is hidden.
  sea: () =>
    gradient(['#FFD7B8', '#FFEBD6', '#FDF6EE'], (paint) => box(0, 0, 400, 230, 0, paint), [0, 0, 0, 1]) +
    disc(96, 196, 42, '#FFB787') +
    gradient(['#7FC3DB', '#A9DCE6'], (paint) => box(0, 206, 400, 110, 0, paint), [0, 0, 0, 1]) +
    ['M30 236 H110', 'M180 258 H290', 'M60 280 H140', 'M300 230 H360']
      .map(
        (wave) =>
          `<path d="${wave}" stroke="#FFFFFF" stroke-width="5" stroke-linecap="round" opacity="0.6"/>`,
      )
      .join('') +
    `<path d="M0 312 Q120 288 240 312 T400 300 V400 H0 Z" fill="#F5DDBB"/>`,

  evening: () =>
    gradient(['#3B2268', '#8A3B86', '#F08C8E'], (paint) => box(0, 0, 400, 400, 0, paint), [0, 0, 0, 1]) +
    [0, 62, 130, 214, 280, 344]
      .map((x, index) => {
        // Each block is 250 high, so even the tallest, which starts at 150, reaches the lower edge
        // at 400.
        const top = [210, 160, 236, 180, 222, 150][index] ?? 200;
        // Five windows, 24 apart, with those in odd rows moved 22 to the right: the block at 62
        // with its top at 160 has its second window at 96, 200.
        const lit = [0, 1, 2, 3, 4].map((row) =>
          box(x + 12 + (row % 2) * 22, top + 16 + row * 24, 10, 13, 2, tone.lamp, 'opacity="0.75"'),
        );
        return box(x, top, 58, 250, 5, index % 2 ? '#2F1A52' : '#3F2366') + lit.join('');
      })
      .join('') +
    glow(200, 330, 230, '#FFB48A', 0.5),

  room: () =>
    gradient(
      [palette.statusButtonBackground, tone.lavender],
      (paint) => box(0, 0, 400, 400, 0, paint),
      [0, 0, 0.4, 1],
    ) + glow(120, 100, 190, '#FFFFFF', 0.9),
} as const;
