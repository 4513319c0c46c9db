/*
 * Paints rooms as layered SVG strings, each with matching blur, light and grade values. A draw
 * call usually starts with a wall made by sky, adds windows, shelves or pictures, and lays floor
 * or counter over their lower edges. Glows that come late in the string fall across the things
 * painted before them. Fixed furniture keeps its coordinates, while goods, leaves and some colours
 * come from the dice.
 */
import { bokeh, circle, foliage, glow, lamp, rect, shelves, sky, skyline } from './brushes.ts';
import type { Scene } from './types.ts';

export const cafe: Scene = {
  colors: ['#efe7da', '#7d8f86', '#b7705a', '#33405a', '#d9c2a4', '#8a5f4d'],
  scale: [1.35, 1.85],
  season: 'any',
  hands: 'cup',
  draw: (dice) => {
    // Thrown once and kept, because both wall colours depend on it; two throws could pair a green
    // top with a brown bottom.
    const green = dice.chance(0.5);
    const wall = green ? '#6f8075' : '#b98d68';
    // The window is built from the back: bright pane, leaves, then the bars, so that the greenery
    // appears outside. The lamps follow the shelves and cast their glow over them, and each needs
    // its own id for that glow.
    return {
      far:
        sky('wall', [wall, green ? '#4d5c54' : '#8a6246']) +
        rect(-60, 120, 470, 760, '#fdf3dc') +
        foliage(
          dice,
          46,
          ['#a9c08a', '#86a56d', '#c8d8a8', '#e9efd2'],
          { x: [-50, 400], y: [330, 860] },
          [26, 70],
        ) +
        [-60, 170, 400].map((x) => rect(x, 110, 18, 780, '#4a352a')).join('') +
        rect(-60, 480, 470, 14, '#4a352a') +
        shelves(
          dice,
          { x: [560, 1020], y: [250, 720] },
          3,
          '#5a3d2c',
          ['#f1e3c8', '#a5482f', '#3f5a4b', '#d8a657', '#2f2a2a', '#e9e2d4'],
          0.8,
        ) +
        lamp('lampA', 610, 190, 62, '#2f3b36', '#ffd48a') +
        lamp('lampB', 860, 130, 62, '#2f3b36', '#ffd48a') +
        rect(-60, 930, 1080, 330, '#6d4932') +
        rect(-60, 918, 1080, 18, '#c6986c'),
      blur: 13,
      light: { from: -1, rim: '#fff3d6', strength: 0.75, air: [1.02, 0.98, 0.92], shade: '#4c2c1f' },
      grade: { color: '#f0b878', share: 0.14 },
    };
  },
};

export const bookshop: Scene = {
  colors: ['#e9e0cf', '#49573f', '#8b4a3c', '#2f3e52', '#c7a56f', '#7c7f8c'],
  scale: [1.3, 1.75],
  hands: 'book',
  // Shelves fill the whole wall: six rows over 1040 units are about 173 each, with books 97 to 149
  // high. The upright post goes over the books, and its foot at 1040 vanishes under the floor that
  // starts at 1000. The two glows come last to light both.
  draw: (dice) => ({
    far:
      sky('wall', ['#7b5536', '#4b3020']) +
      shelves(
        dice,
        { x: [-60, 1020], y: [-40, 1000] },
        6,
        '#5c3a22',
        ['#b5533c', '#e8d9b5', '#3f5d63', '#d69c45', '#7c8b5a', '#efe8da', '#5a3350', '#2d3a4f'],
        0.95,
      ) +
      rect(430, -60, 46, 1100, '#53351f') +
      rect(-60, 1000, 1080, 260, '#3d281b') +
      glow('bulb', 250, 60, 560, '#ffdc9a', 0.65) +
      glow('bulb2', 780, 200, 420, '#ffd08a', 0.45),
    blur: 11,
    light: { from: -1, rim: '#ffe2ae', strength: 0.65, air: [1, 0.95, 0.86], shade: '#3a2013' },
    grade: { color: '#e8a860', share: 0.16 },
  }),
};

export const cityWindow: Scene = {
  colors: ['#f3ece4', '#9fb0bd', '#c9a9a0', '#5a6a5c', '#ded3c4'],
  scale: [1.4, 1.95],
  // Paler houses stand further back, with roofs from 390 to 750, and the nearer row has roofs from
  // 740 to 980. The window posts and the sill come after them, and the sill from 1030 hides the
  // feet of the nearer row. The sun is last on purpose of the layering: its glow washes over the
  // posts too.
  draw: (dice) => ({
    far:
      sky('day', ['#b9d6ea', '#e6eef0', '#f7efe4']) +
      skyline(dice, 1010, [260, 620], ['#b4c3cf', '#c7d0d6', '#a8b8c6'], ['#e9f4fb']) +
      skyline(dice, 1100, [120, 360], ['#93a6b5', '#a2b2bf'], ['#dcebf5']) +
      [-20, 300, 640, 940].map((x) => rect(x, -60, 22, 1320, '#f6f2ec')).join('') +
      rect(-60, 1030, 1080, 230, '#e9dfd2') +
      glow('sun', 820, 120, 560, '#fffbe9', 0.9),
    blur: 12,
    light: { from: 1, rim: '#ffffff', strength: 0.8, air: [1.02, 1.01, 1], shade: '#6c7690' },
    grade: { color: '#f6dcc8', share: 0.12 },
  }),
};

export const izakaya: Scene = {
  colors: ['#2c3140', '#e8dcc6', '#7b3b32', '#51604f', '#a9835d'],
  scale: [1.35, 1.8],
  // Each lantern is a glow, a red body, a bright core and two dark caps. The body spans 108 to
  // 292, and the caps overlap its ends by 8, so a change to its height means moving the caps as
  // well.
  draw: (dice) => ({
    far:
      sky('dark', ['#2b1712', '#4a2418', '#2a1510']) +
      shelves(
        dice,
        { x: [-40, 1000], y: [330, 800] },
        2,
        '#3a1f14',
        ['#7a4a25', '#d9c9a2', '#3f5a3d', '#b0703a', '#efe3c9'],
        0.85,
      ) +
      [90, 330, 650, 880]
        .map(
          (x, index) =>
            glow(`lantern${index}`, x, 200, 260, '#ff7a3d', 0.75) +
            `<ellipse cx="${x}" cy="200" rx="70" ry="92" fill="#e9452c"/><ellipse cx="${x}" cy="196" rx="40" ry="72" fill="#ffb468" fill-opacity=".8"/>` +
            rect(x - 34, 102, 68, 14, '#1d100c') +
            rect(x - 34, 284, 68, 14, '#1d100c'),
        )
        .join('') +
      rect(-60, 880, 1080, 380, '#7a4a2b') +
      bokeh(dice, 14, ['#ffca7a', '#ff9152'], { x: [0, 960], y: [340, 860] }, [12, 30]),
    blur: 10,
    light: { from: 1, rim: '#ffa862', strength: 0.9, air: [1, 0.87, 0.76], shade: '#3b120d' },
    grade: { color: '#ff8a45', share: 0.16 },
  }),
};

export const livingRoom: Scene = {
  colors: ['#e9dfd0', '#b9c4b1', '#d8a99a', '#8e9bb0', '#f2ede6', '#9a7f6a'],
  wear: ['knit', 'tee', 'hoodie', 'shirt'],
  scale: [1.4, 2],
  hands: 'cup',
  // The window's outline is the same rectangle again without a fill, its stroke passed through the
  // extra attributes; half of the 18 units falls inside the edge and half outside. The leaves come
  // before the pot, which therefore hides their lower part, and the cushions come after the sofa
  // they lie on.
  draw: (dice) => ({
    far:
      sky('wall', ['#f0e6d8', '#e3d3c0']) +
      rect(90, 120, 330, 420, '#fffaf0') +
      rect(90, 120, 330, 420, 'none', 'stroke="#d9c3a6" stroke-width="18"') +
      rect(246, 120, 12, 420, '#d9c3a6') +
      rect(600, 220, 170, 210, dice.pick(['#c98f74', '#7f9a90', '#d9b25f'])) +
      rect(624, 246, 122, 158, '#f3eadb') +
      foliage(
        dice,
        40,
        ['#5f7f5a', '#7d9b6c', '#46664a', '#a3bb88'],
        { x: [790, 1000], y: [330, 760] },
        [22, 64],
      ) +
      rect(840, 740, 130, 170, '#b9795a') +
      `<path d="M-60,820 C100,770 660,770 780,820 L780,1260 L-60,1260 Z" fill="${dice.pick(['#9aa894', '#b58f7a', '#8d9aab'])}"/>` +
      foliage(dice, 3, ['#f1e2c9', '#d99c7a'], { x: [60, 640], y: [850, 920] }, [90, 120]),
    blur: 10,
    light: { from: -1, rim: '#fff6e2', strength: 0.65, air: [1.02, 1, 0.95], shade: '#7a5a48' },
    grade: { color: '#f7cfa3', share: 0.13 },
  }),
};

export const kitchen: Scene = {
  colors: ['#f1ede4', '#9db0a5', '#d68c6f', '#51617a', '#e5c88f'],
  wear: ['tee', 'shirt', 'knit'],
  scale: [1.25, 1.7],
  // Seventy tiles form ten columns and seven rows; they are 4 units smaller than their spacing, so
  // the wall shows through as joints. Index 23 is column 3, row 2, at x 276 and y 374. The pans
  // shrink with the index, from radius 34 to 25, each centred on its 6 wide handle. The herbs come
  // before the counter, which hides their base, and the two round fruits after it, so they rest in
  // front.
  draw: (dice) => ({
    far:
      sky('wall', ['#e9eee8', '#d7dfd6']) +
      Array.from({ length: 70 }, (_, index) =>
        rect(
          -60 + (index % 10) * 112,
          250 + Math.floor(index / 10) * 62,
          108,
          58,
          dice.pick(['#f7faf6', '#eef4f0', '#e3ece8']),
        ),
      ).join('') +
      rect(-60, 80, 1080, 26, '#a9784f') +
      shelves(
        dice,
        { x: [-40, 1000], y: [-60, 92] },
        1,
        '#a9784f',
        ['#ffffff', '#d9836a', '#7e9a8d', '#e9c66f', '#c7d3d6'],
        0.8,
      ) +
      [130, 210, 760, 850]
        .map(
          (x, index) =>
            rect(x, 330, 6, 60, '#4b4b4b') +
            circle(x + 3, 420, 34 - index * 3, ['#c46b4b', '#3d4a4e', '#d9a05a', '#6a6f70'][index] ?? '#444'),
        )
        .join('') +
      foliage(dice, 16, ['#6f9a5a', '#89b06c'], { x: [820, 980], y: [640, 740] }, [18, 40]) +
      rect(-60, 760, 1080, 46, '#d8b48c') +
      rect(-60, 800, 1080, 460, '#8aa096') +
      circle(140, 716, 56, '#d9533f') +
      circle(230, 730, 40, '#f0b23f'),
    blur: 9,
    light: { from: 1, rim: '#fffdf2', strength: 0.7, air: [1.03, 1.01, 0.96], shade: '#66705f' },
    grade: { color: '#f6e0b0', share: 0.1 },
  }),
};

export const gallery: Scene = {
  view: true,
  colors: ['#1f2126', '#e4e0d8', '#b89a7a', '#5f6f7d', '#93463d'],
  scale: [1.1, 1.6],
  // Each picture is given as x, y, width and height. The zeros in the destructuring only satisfy
  // the type, as each row has four numbers.
  draw: (dice) => ({
    far:
      sky('wall', ['#f3f1ec', '#e6e2da']) +
      [
        [40, 180, 280, 380],
        [400, 140, 200, 260],
        [680, 190, 260, 340],
      ]
        .map(([x = 0, y = 0, w = 0, h = 0], index) => {
          // The third colour doubles as the picture's ground, so patches that pick it almost
          // disappear into it.
          const colors = [
            ['#2f5d7c', '#e9b04e', '#f2e5cf'],
            ['#c9553d', '#f4d9c2', '#2e3440'],
            ['#5a7a5e', '#d98f6b', '#f0e9d6'],
          ][index] ?? ['#888888'];
          // Patches are centred at least 50 from the sides with a radius of up to 60, so they pass
          // the picture by 10 at most and stay within the 12 wide frame. A picture narrower than
          // 100 or lower than 120 would turn these ranges around.
          return (
            rect(x - 12, y - 12, w + 24, h + 24, '#3b3029') +
            rect(x, y, w, h, colors[2] ?? '') +
            foliage(dice, 12, colors, { x: [x + 50, x + w - 50], y: [y + 60, y + h - 60] }, [24, 60])
          );
        })
        .join('') +
      rect(-60, 960, 1080, 300, '#bda88e') +
      rect(-60, 950, 1080, 14, '#f9f7f2') +
      glow('spot', 480, -20, 620, '#ffffff', 0.6),
    blur: 6,
    light: { from: 1, rim: '#ffffff', strength: 0.5, air: [1, 0.99, 0.97], shade: '#75706c' },
    grade: { color: '#e9d9c4', share: 0.08 },
  }),
};
