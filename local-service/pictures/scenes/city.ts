/*
 * Describes places in and around a city as data plus a draw function. Calling draw with a dice
 * paints the background from back to front into one string, far, and returns it with the blur,
 * light and grade values that belong to it. The fixed parts of a scene keep their coordinates,
 * while houses, discs and the like fall differently with the dice. Ground rectangles come after
 * the houses, so that they hide the houses' feet.
 */
import { bokeh, circle, foliage, glow, height, rect, shelves, sky, skyline, width } from './brushes.ts';
import type { Scene } from './types.ts';

/**
 * Houses stand on 900 and reach ten units lower, while the ground starts at 890, so the two
 * overlap without a gap. Roofs lie between 80 and 580.
 */
export const nightStreet: Scene = {
  colors: ['#1f2430', '#d8cbb8', '#5b2f36', '#394a63', '#a98467', '#e6e2dd'],
  wear: ['coat', 'knit', 'turtleneck', 'jacket'],
  scale: [1.3, 1.8],
  season: 'cold',
  // Properties are evaluated in the order written, so the throw for the light's side comes after
  // all the throws made for far.
  draw: (dice) => ({
    far:
      sky('night', ['#0d1430', '#251d45', '#5b2d54', '#1b1730']) +
      skyline(dice, 900, [320, 820], ['#141a36', '#1c1f40', '#241f3f'], ['#ffd98f', '#ff9f68', '#8fd0ff']) +
      rect(-60, 890, 1080, 370, '#171428') +
      foliage(dice, 18, ['#ffb45e', '#ff6f7d', '#7fb8ff'], { x: [0, 960], y: [930, 1200] }, [20, 60]) +
      bokeh(
        dice,
        46,
        ['#ffc56e', '#ff8a5c', '#ff6f91', '#ffe6ad', '#79c2ff'],
        { x: [-20, 980], y: [120, 900] },
        [16, 54],
      ),
    blur: 9,
    light: {
      from: dice.chance(0.5) ? -1 : 1,
      rim: '#ffb070',
      strength: 0.95,
      air: [0.95, 0.87, 0.91],
      shade: '#1b1440',
    },
    grade: { color: '#7a5bb0', share: 0.12 },
  }),
};

export const rooftop: Scene = {
  view: true,
  colors: ['#2e3550', '#efe2cf', '#b5584b', '#6f7d6a', '#d9a06b'],
  scale: [1.05, 1.6],
  // Two rows of houses give depth: roofs of the back row lie between 560 and 840, those of the
  // darker front row between 820 and 1020. The sun is drawn before both and so stays behind them.
  // It stands left of the middle, and from is fixed at -1 instead of being thrown; consider the
  // two together when moving it.
  draw: (dice) => ({
    far:
      sky('dusk', ['#3b4a8c', '#a8649a', '#f58f6d', '#ffcf8a', '#ffe3ae']) +
      glow('sun', 300, 690, 520, '#fff0c0', 0.95) +
      skyline(dice, 980, [140, 420], ['#6a4a78', '#7d5480', '#5b4272'], ['#ffdf9a']) +
      skyline(dice, 1120, [100, 300], ['#3a2c54', '#453159'], ['#ffc77d', '#ffe7b0']) +
      rect(-60, 1040, 1080, 220, '#2c2242') +
      rect(-60, 1000, 1080, 12, '#1f1833'),
    blur: 7,
    light: { from: -1, rim: '#ffd08c', strength: 1, air: [1, 0.86, 0.86], shade: '#3a2352' },
    grade: { color: '#ff9e6b', share: 0.2 },
  }),
};

export const aquarium: Scene = {
  view: true,
  colors: ['#e8edf2', '#22304f', '#93b4c8', '#d9c9d8', '#41505f'],
  scale: [1.15, 1.6],
  // The seven beams of light lean left by 180 on their way down and widen from 70 to 130. As they
  // start 120 apart, neighbours overlap by 10 at the bottom. The large dark shape follows the
  // small fish, so it passes in front of them.
  draw: (dice) => ({
    far:
      sky('water', ['#37b6e6', '#1577bf', '#0b3f86', '#06204f']) +
      Array.from(
        { length: 7 },
        (_, index) =>
          `<path d="M${120 * index},-60 L${120 * index + 70},-60 L${120 * index - 60},900 L${120 * index - 190},900 Z" fill="#bff1ff" fill-opacity=".11"/>`,
      ).join('') +
      Array.from({ length: 34 }, () => {
        const [x, y, s] = [dice.between(0, 960), dice.between(60, 800), dice.between(0.5, 1.7)];
        // The outline has its tail on the right, so 1 leaves the fish facing left and -1 mirrors
        // it.
        const flip = dice.chance(0.7) ? 1 : -1;
        // Only the horizontal scale carries the sign; on both it would turn the fish upside down.
        // Translate stands first so that the position itself is not scaled.
        return `<path transform="translate(${x} ${y}) scale(${flip * s} ${s})" d="M-26,0 C-10,-13 12,-12 24,0 L38,-10 L36,10 L24,0 C12,11 -10,12 -26,0 Z" fill="${dice.pick(['#dff6ff', '#ffd37a', '#8fd8f5', '#ff9f7a'])}" fill-opacity=".85"/>`;
      }).join('') +
      '<path d="M560,330 C640,270 780,280 860,340 C900,330 930,300 950,290 C940,330 940,370 950,410 C920,400 890,380 862,366 C780,420 640,410 560,330 Z" fill="#0a2f66" fill-opacity=".75"/>' +
      rect(-60, 1010, 1080, 250, '#030d24'),
    blur: 5,
    light: {
      from: dice.chance(0.5) ? 1 : -1,
      rim: '#8fe3ff',
      strength: 0.95,
      air: [0.7, 0.86, 1.02],
      shade: '#04143c',
    },
    grade: { color: '#3f8ad8', share: 0.09 },
  }),
};

export const rainyStreet: Scene = {
  colors: ['#d7b25a', '#31425a', '#e8e3dc', '#7a8c93', '#a3564d'],
  wear: ['coat', 'jacket', 'hoodie', 'knit'],
  season: 'cold',
  scale: [1.3, 1.75],
  // Besides far, this scene returns a near layer of 70 pale drops with a blur of its own, 1.2
  // against 11, so the drops stay much sharper than the street.
  draw: (dice) => ({
    far:
      sky('rain', ['#8b9bab', '#a9b3bb', '#6f7b88']) +
      skyline(dice, 860, [300, 760], ['#7c8a99', '#8c98a4', '#6b7988'], ['#ffe9bd', '#f3f7fa']) +
      rect(-60, 850, 1080, 410, '#56606d') +
      bokeh(
        dice,
        26,
        ['#ffd9a0', '#ff9d8a', '#a8e0d0', '#f4f7f9'],
        { x: [0, 960], y: [420, 900] },
        [14, 44],
      ) +
      foliage(dice, 12, ['#ffd9a0', '#ff9d8a', '#cfe3ea'], { x: [0, 960], y: [920, 1200] }, [24, 70]),
    blur: 11,
    near: Array.from({ length: 70 }, () =>
      circle(dice.between(0, width), dice.between(0, height), dice.between(2, 6), '#ffffff', 0.4),
    ).join(''),
    nearBlur: 1.2,
    light: { from: -1, rim: '#f3f8ff', strength: 0.5, air: [1, 0.98, 0.99], shade: '#4a5068' },
    grade: { color: '#7d9cc0', share: 0.14 },
  }),
};

export const concert: Scene = {
  colors: ['#202026', '#e9e4de', '#5c2f56', '#2d4a66', '#b54c4c'],
  wear: ['tee', 'hoodie', 'jacket'],
  scale: [1.25, 1.7],
  draw: (dice) => {
    // Picked once, ahead of the result, because beams, glow, discs, rim and grade must share the
    // same two colours. The const assertion keeps each entry a pair, so both names are known to be
    // strings.
    const [one, other] = dice.pick([
      ['#ff4f9a', '#5a5bff'],
      ['#ff8a3d', '#c63dff'],
      ['#3de0ff', '#5b46ff'],
    ] as const);
    // Beams widen from 40 to 220 and meet edge to edge at 900: the one with index 3 runs from
    // 560–600 at the top to 400–620 there, and the next begins at 620. Odd ones take the first
    // colour, even ones the second. The dark crowd comes last, in front of them.
    return {
      far:
        sky('stage', ['#120a28', '#2b1250', '#12081f']) +
        [0, 1, 2, 3, 4, 5]
          .map(
            (index) =>
              `<path d="M${80 + index * 160},-60 L${120 + index * 160},-60 L${index * 220 - 40},900 L${index * 220 - 260},900 Z" fill="${index % 2 ? one : other}" fill-opacity=".34"/>`,
          )
          .join('') +
        glow('stageLight', 480, 420, 620, one, 0.7) +
        bokeh(dice, 36, [one, other, '#fff2d0'], { x: [0, 960], y: [60, 760] }, [10, 36]) +
        foliage(dice, 60, ['#0c0618', '#150a28'], { x: [-40, 1000], y: [880, 1260] }, [40, 80]),
      blur: 8,
      light: {
        from: dice.chance(0.5) ? 1 : -1,
        rim: one,
        strength: 1,
        air: [0.86, 0.74, 0.94],
        shade: '#1a0a45',
      },
      grade: { color: other, share: 0.18 },
    };
  },
};

export const gym: Scene = {
  colors: ['#2b2f38', '#d7dde2', '#e06a4f', '#4c7a78', '#9aa0ab'],
  wear: ['tee', 'hoodie'],
  scale: [1.25, 1.7],
  // Three shelves share 400 units, about 133 each, so the goods are roughly 75 to 115 high. At
  // 0.8, about one place in five stays empty.
  draw: (dice) => ({
    far:
      sky('hall', ['#5c6470', '#7c8590', '#4a515c']) +
      rect(-60, 130, 700, 520, '#dfeaf0') +
      [110, 290, 470].map((x) => rect(x, 130, 14, 520, '#3e4550')).join('') +
      foliage(dice, 26, ['#8fb48f', '#b3cfa8'], { x: [-40, 620], y: [470, 640] }, [30, 70]) +
      shelves(
        dice,
        { x: [680, 1010], y: [420, 820] },
        3,
        '#23272e',
        ['#2b2f36', '#3b4048', '#e2644a', '#f0b64a'],
        0.8,
      ) +
      rect(-60, 900, 1080, 360, '#3a4049') +
      bokeh(dice, 6, ['#ffffff'], { x: [60, 900], y: [0, 90] }, [24, 36]),
    blur: 10,
    light: { from: -1, rim: '#f4fbff', strength: 0.75, air: [0.98, 1, 1.01], shade: '#2d3547' },
    grade: { color: '#7fa6b8', share: 0.1 },
  }),
};
