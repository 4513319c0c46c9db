/*
 * Paints festive and outdoor evenings, a dawn and a cinema lobby, again as data plus a draw
 * function that returns a layered SVG string with its light and colour settings. Much here is laid
 * out by arithmetic on an index, such as lanterns, sparks, wheel cabins and awnings, so those
 * parts look the same on each call. The dice adds crowds, stars, houses and loose lights around
 * them. Where glows are made in a loop, their ids are built from the index or the position,
 * because a repeated id would make one glow borrow another's colours.
 */
import { bokeh, circle, foliage, glow, lamp, rect, ridge, shelves, sky, skyline } from './brushes.ts';
import type { Scene } from './types.ts';

export const festival: Scene = {
  colors: ['#2f4372', '#f4ead9', '#a63d4f', '#6b4c86', '#2e5a5c', '#e9b9c0'],
  wear: ['yukata'],
  season: 'warm',
  scale: [1.2, 1.6],
  draw: (dice) => ({
    far:
      sky('night', ['#14163c', '#3a2458', '#6e3350']) +
      [0, 1, 2]
        .map((row) =>
          Array.from({ length: 7 }, (_, index) => {
            // Each row starts 60 further right than the one above, and the sine lets the string of
            // lanterns sway by up to 24. Row 1, index 2 lands at x 370 and y about 307.
            const [x, y] = [index * 165 - 20 + row * 60, 120 + row * 165 + Math.sin(index) * 24];
            // Row and index are joined without a separator, which stays unambiguous only while
            // both have one digit. The glow comes first so that the lantern's body covers its
            // bright middle.
            return (
              glow(`l${row}${index}`, x, y, 130, '#ff7b3a', 0.55) +
              `<ellipse cx="${x}" cy="${y}" rx="38" ry="48" fill="${index % 2 ? '#ff5c3d' : '#fff0d2'}"/>`
            );
          }).join(''),
        )
        .join('') +
      rect(-60, 760, 1080, 500, '#2a1830') +
      bokeh(dice, 22, ['#ffc46b', '#ff7f6b', '#ffe9b8'], { x: [0, 960], y: [640, 1100] }, [16, 44]),
    blur: 8,
    light: { from: -1, rim: '#ffb36b', strength: 0.95, air: [1, 0.87, 0.84], shade: '#231046' },
    grade: { color: '#ff8f5e', share: 0.14 },
  }),
};

export const fireworks: Scene = {
  view: true,
  colors: ['#f4ead9', '#33406b', '#8f4a63', '#5b7f86'],
  wear: ['yukata', 'tee', 'shirt'],
  season: 'warm',
  scale: [0.95, 1.4],
  // Each burst is a centre and two colours. Houses and ground follow the bursts, so anything
  // reaching low passes behind them.
  draw: (dice) => ({
    far:
      sky('night', ['#070b26', '#151a45', '#2d2a58']) +
      [
        [240, 260, '#ffd36a', '#ff7f50'],
        [700, 200, '#8fd8ff', '#b48cff'],
        [520, 470, '#ff8fb0', '#ffe3a0'],
      ]
        .map(
          ([cx, cy, one, other]) =>
            Array.from({ length: 90 }, (_, index) => {
              // Ninety sparks make five full turns, 18 to a turn, and the radius grows by 42 after
              // each turn, giving rings from 40 to 208. Index 20 sits at 40 degrees with radius
              // 82. Since 18 is even, sparks at the same angle share a colour and read as rays.
              const [angle, r] = [(index / 90) * Math.PI * 2 * 5, 40 + Math.floor(index / 18) * 42];
              // The lists mix numbers and text, so their type allows either; Number and String
              // settle it for the compiler and leave the values as they are. The glow's id uses
              // the centre's x, so two bursts in one picture must not share it.
              return circle(
                Number(cx) + Math.cos(angle) * r,
                Number(cy) + Math.sin(angle) * r,
                7,
                String(index % 2 ? one : other),
                0.9,
              );
            }).join('') + glow(`f${cx}`, Number(cx), Number(cy), 320, String(one), 0.45),
        )
        .join('') +
      skyline(dice, 960, [60, 200], ['#0b0f2a', '#12163a'], ['#ffd98f']) +
      rect(-60, 950, 1080, 310, '#0a0e28') +
      foliage(dice, 26, ['#ffd36a', '#8fd8ff', '#ff8fb0'], { x: [0, 960], y: [970, 1200] }, [12, 40]),
    blur: 4,
    light: {
      from: dice.chance(0.5) ? 1 : -1,
      rim: '#ffcf8a',
      strength: 0.95,
      air: [0.88, 0.82, 0.95],
      shade: '#0c0f3a',
    },
    grade: { color: '#7a5cff', share: 0.12 },
  }),
};

export const harbor: Scene = {
  view: true,
  colors: ['#e9e2d6', '#27324a', '#7d5a4a', '#a9b4bf', '#8f4a4a'],
  wear: ['coat', 'knit', 'jacket', 'turtleneck'],
  season: 'cold',
  scale: [1.1, 1.6],
  // The wheel's centre, 710 and 520, is repeated in the rings, the spokes' turn and the cabins,
  // and has to change in all of them. Six lines across the full diameter make twelve spokes.
  // Sixteen cabins sit 22.5 degrees apart, so index 4 hangs at the very bottom, at y 730. Houses
  // come later and may hide the lower part. The water is a second sky from 890 to 1260 with its
  // own id, its colours running over that band alone.
  draw: (dice) => ({
    far:
      sky('dusk', ['#1a2458', '#4a3f86', '#b06a96', '#f0a48a']) +
      `<g stroke="#ffe3f2" stroke-width="7" fill="none" opacity=".9"><circle cx="710" cy="520" r="210"/><circle cx="710" cy="520" r="180" stroke="#8fe0ff"/>${[0, 30, 60, 90, 120, 150].map((turn) => `<path d="M500,520 L920,520" transform="rotate(${turn} 710 520)" stroke="#ff9fd0" stroke-width="4"/>`).join('')}</g>` +
      Array.from({ length: 16 }, (_, index) =>
        circle(
          710 + Math.cos((index / 16) * 6.283) * 210,
          520 + Math.sin((index / 16) * 6.283) * 210,
          17,
          index % 2 ? '#ffd98a' : '#8fe0ff',
        ),
      ).join('') +
      skyline(dice, 900, [90, 330], ['#262a5a', '#2f3168', '#3a3670'], ['#ffdf9a', '#ffd0b0']) +
      sky('water', ['#3a3770', '#1b2050'], 890, 1260) +
      foliage(dice, 40, ['#ffdf9a', '#8fe0ff', '#ff9fd0'], { x: [0, 960], y: [900, 1220] }, [10, 50]),
    blur: 6,
    light: { from: 1, rim: '#ffb9d0', strength: 0.9, air: [0.93, 0.85, 0.96], shade: '#1d1b52' },
    grade: { color: '#b06ae0', share: 0.13 },
  }),
};

export const nightMarket: Scene = {
  colors: ['#f4efe4', '#c9593f', '#3f6b5c', '#e3b04b', '#4a5a80'],
  wear: ['tee', 'shirt', 'batik', 'hoodie'],
  scale: [1.25, 1.7],
  // The awnings are 180 wide at the top and placed 180 apart, so six of them fill -60 to 1020
  // exactly; each narrows by 20 on both sides. The remainder by 3 repeats the colours, so index 4
  // gets the second one.
  draw: (dice) => ({
    far:
      sky('night', ['#1a1836', '#3b2546', '#5c3338']) +
      [0, 1, 2, 3, 4, 5]
        .map(
          (index) =>
            `<path d="M${index * 180 - 60},250 L${index * 180 + 120},250 L${index * 180 + 100},340 L${index * 180 - 40},340 Z" fill="${['#e2553d', '#fff3dc', '#2f9a86'][index % 3]}"/>`,
        )
        .join('') +
      shelves(
        dice,
        { x: [-40, 1000], y: [420, 860] },
        2,
        '#6b3f26',
        ['#f2a33a', '#e0563f', '#8fbf5a', '#ffe08a', '#d98f5a'],
        0.95,
      ) +
      rect(-60, 850, 1080, 410, '#2a1a20') +
      [120, 330, 560, 800]
        .map((x, index) => glow(`bulb${index}`, x, 390, 200, '#ffe2a0', 0.9) + circle(x, 390, 24, '#fffbe6'))
        .join('') +
      bokeh(dice, 14, ['#ffd38a', '#ff9d6b'], { x: [0, 960], y: [60, 260] }, [10, 28]),
    blur: 10,
    light: { from: -1, rim: '#ffd08a', strength: 0.9, air: [1.01, 0.9, 0.8], shade: '#351a2c' },
    grade: { color: '#ffa04e', share: 0.15 },
  }),
};

export const stadium: Scene = {
  colors: ['#d9483b', '#f3f1ec', '#2f4f8a', '#f0b93a', '#3a3f4a'],
  wear: ['tee', 'hoodie', 'jacket'],
  scale: [1.2, 1.65],
  // Three bands cover the height with small overlaps: sky down to 420, stand from 370 to 770,
  // pitch from 760 to 1260. The stand hides the feet of the light masts, and the pitch cuts off
  // the crowd's lower edge. Lighter stripes at 760, 940 and 1120 leave the darker grass showing
  // between them.
  draw: (dice) => ({
    far:
      sky('evening', ['#27407c', '#5f7fb8', '#c7d4e4'], -60, 420) +
      [140, 480, 820]
        .map(
          (x, index) =>
            rect(x - 60, 70, 120, 60, '#e9f2fa') +
            glow(`flood${index}`, x, 100, 260, '#ffffff', 0.9) +
            rect(x - 6, 120, 12, 260, '#8290a5'),
        )
        .join('') +
      rect(-60, 370, 1080, 400, '#56627a') +
      foliage(
        dice,
        240,
        ['#d9483b', '#f3f1ec', '#2f4f8a', '#f0c04a', '#6b7a94', '#e89a8a'],
        { x: [-50, 1010], y: [380, 760] },
        [9, 19],
      ) +
      rect(-60, 760, 1080, 500, '#4f9a4f') +
      [0, 2, 4].map((row) => rect(-60, 760 + row * 90, 1080, 90, '#5fab5a')).join(''),
    blur: 7,
    light: { from: 1, rim: '#ffffff', strength: 0.75, air: [0.99, 1, 1.02], shade: '#2a3a66' },
    grade: { color: '#c8dcf0', share: 0.1 },
  }),
};

export const templeDawn: Scene = {
  view: true,
  colors: ['#fbf3e4', '#b8654a', '#4d5f7a', '#8a7a52', '#d9a878'],
  wear: ['tee', 'shirt', 'batik', 'jacket', 'dress'],
  scale: [1, 1.5],
  draw: (dice) => {
    // The outline stands on y 0 and rises to -240, so base is the ground line and a larger size
    // grows upwards from it. At size 1.4 on 830 the tip reaches 494.
    const stupa = (x: number, base: number, size: number, tone: string) =>
      `<path transform="translate(${x} ${base}) scale(${size})" d="M-90,0 L-90,-24 L-74,-24 C-80,-110 -40,-150 -14,-160 L-12,-210 L-4,-240 L4,-240 L12,-210 L14,-160 C40,-150 80,-110 74,-24 L90,-24 L90,0 Z" fill="${tone}"/>`;
    // Depth comes from order and tone: sun, mountain, pale haze, ground, then the three buildings.
    // The smallest has the highest base and the lightest tone, the largest the lowest base and the
    // darkest. The ground from 720 covers the lower part of the haze.
    return {
      far:
        sky('dawn', ['#6a86b8', '#e3a79a', '#ffc987', '#ffe6b0']) +
        glow('sun', 300, 560, 480, '#fff4cc', 1) +
        `<path d="M500,640 L660,400 L700,410 L880,660 Z" fill="#8a86a8" fill-opacity=".8"/>` +
        foliage(dice, 22, ['#f7d8b4', '#f3c9a6'], { x: [0, 960], y: [640, 760] }, [80, 150]) +
        rect(-60, 720, 1080, 540, '#6f5f68') +
        stupa(120, 800, 1.1, '#5a4d5c') +
        stupa(420, 770, 0.8, '#7a6a74') +
        stupa(820, 830, 1.4, '#4b404f') +
        rect(-60, 900, 1080, 360, '#584a54'),
      blur: 5,
      light: { from: -1, rim: '#ffdf9f', strength: 0.95, air: [1.03, 0.91, 0.85], shade: '#43304f' },
      grade: { color: '#ffb070', share: 0.15 },
    };
  },
};

export const cinemaLobby: Scene = {
  colors: ['#2a2d38', '#efe4d2', '#a8423f', '#4f6a7a', '#cfa56a'],
  scale: [1.3, 1.75],
  // A frame shows 10 units around each poster. The coloured patches may pass the poster's side by
  // up to 4 but never leave the frame: centres go up to 170 with a radius of up to 64, and the
  // frame ends at 240. Colours are looked up by position in the list, so a fourth poster needs a
  // fourth colour.
  draw: (dice) => ({
    far:
      sky('lobby', ['#4a1a24', '#7a2a30', '#2c1018']) +
      [60, 340, 620]
        .map(
          (x, index) =>
            rect(x - 10, 190, 250, 350, '#ffe4a8') +
            rect(x, 200, 230, 330, ['#2f6a86', '#d98a3a', '#5a3f7a'][index] ?? '') +
            foliage(
              dice,
              5,
              ['#ffe3b0', '#ff8f6a', '#e6f0f4'],
              { x: [x + 60, x + 170], y: [260, 460] },
              [26, 64],
            ),
        )
        .join('') +
      Array.from({ length: 16 }, (_, index) => circle(index * 64, 130, 17, '#fff0c0')).join('') +
      lamp('hall', 860, 260, 70, '#d9a24a', '#ffd48a') +
      rect(-60, 900, 1080, 360, '#3a141c'),
    blur: 10,
    light: { from: -1, rim: '#ffd59a', strength: 0.8, air: [1.01, 0.9, 0.84], shade: '#3a0f22' },
    grade: { color: '#ff9a6a', share: 0.13 },
  }),
};

export const campfire: Scene = {
  colors: ['#c9673f', '#56624a', '#e6d8bf', '#3a4660', '#8a6a4f'],
  wear: ['knit', 'hoodie', 'jacket'],
  season: 'cold',
  scale: [1.2, 1.65],
  hands: 'cup',
  // Stars stay above 520 and the hills' line never rises above 590, so the two hardly meet. The
  // ground from 920 covers the foot of the tent. The fire's glow comes after the ground so that it
  // also lights it, and the flames come last, on top of their own glow.
  draw: (dice) => ({
    far:
      sky('night', ['#0b1636', '#1c2d55', '#4a3b5c']) +
      Array.from({ length: 80 }, () =>
        circle(dice.between(0, 960), dice.between(0, 520), dice.between(1.5, 5), '#fff8e0', 0.9),
      ).join('') +
      ridge(dice, 640, 50, 9, '#0f1d33') +
      '<path d="M560,930 L760,520 L990,930 Z" fill="#f2a04a"/><path d="M760,520 L710,930 L800,930 Z" fill="#ffdf9a"/>' +
      rect(-60, 920, 1080, 340, '#1a1a24') +
      glow('fire', 170, 930, 480, '#ff8a35', 1) +
      '<path d="M90,1000 C70,900 150,880 150,780 C220,860 200,900 240,880 C270,940 260,980 240,1000 Z" fill="#ffb13d"/><path d="M130,1000 C120,940 160,920 170,860 C210,920 210,960 200,1000 Z" fill="#fff0b0"/>',
    blur: 7,
    light: { from: -1, rim: '#ff9d4a', strength: 1, air: [0.98, 0.82, 0.74], shade: '#121a3d' },
    grade: { color: '#ff8f4a', share: 0.14 },
  }),
};
