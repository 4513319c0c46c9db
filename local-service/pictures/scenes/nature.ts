/*
 * Paints outdoor places and a glasshouse as SVG markup, on a sheet of 960 by 1200 with 60 spare on
 * every side. Each exported scene joins fixed hints for the person in the picture with a draw
 * function, which takes the dice and returns a backdrop. Inside draw the strings are joined from
 * back to front: SVG paints later shapes over earlier ones, so moving a term changes what is
 * hidden. Things meant to stand before the person go into a separate string with its own blur.
 * Nothing is kept between two draws, and the variation comes from the dice passed in.
 */
import { bokeh, circle, clouds, foliage, glow, rect, ridge, sky } from './brushes.ts';
import type { Scene } from './types.ts';

/** A tree trunk that leans a little, from the ground up into the leaves. */
const trunk = (x: number, w: number, fill: string) =>
  `<path d="M${x - w},1260 C${x - w * 0.4},800 ${x - w * 0.6},400 ${x - w * 0.2},-60 L${x + w * 0.6},-60 C${x + w * 0.3},400 ${x + w * 0.5},800 ${x + w},1260 Z" fill="${fill}"/>`;

export const beach: Scene = {
  view: true,
  colors: ['#f6f1e7', '#5d89a8', '#e58f6f', '#e9c46a', '#7fa99b', '#ffffff'],
  wear: ['tee', 'dress', 'shirt'],
  season: 'warm',
  scale: [1.05, 1.65],
  hands: 'iceCream',
  // The sky reaches 620 while the sea starts at 600, so no gap opens at the horizon. The white
  // path and the sand path are the same curve 25 units apart (930 and 955 at the left edge), which
  // leaves a strip of foam along the water; change both together. Glints that fall too low are
  // covered by the sand. No sun is painted here, so the light may come from either side.
  draw: (dice) => ({
    far:
      sky('sky', ['#4aa8df', '#9bd4ee', '#e6f5f4'], -60, 620) +
      clouds(dice, 4, { x: [40, 920], y: [180, 480] }, '#ffffff') +
      sky('sea', ['#2f8fc0', '#45b3c9', '#9adfd6'], 600, 960) +
      Array.from({ length: 26 }, () =>
        rect(
          dice.between(-60, 900),
          dice.between(610, 930),
          dice.between(40, 200),
          5,
          '#e8fbfa',
          'fill-opacity=".5"',
        ),
      ).join('') +
      '<path d="M-60,930 C200,890 420,960 640,915 C800,885 900,920 1020,900 L1020,1260 L-60,1260 Z" fill="#ffffff"/>' +
      '<path d="M-60,955 C200,915 420,985 640,940 C800,910 900,945 1020,925 L1020,1260 L-60,1260 Z" fill="#f0dcb8"/>',
    blur: 6,
    light: {
      from: dice.chance(0.5) ? 1 : -1,
      rim: '#fffbe6',
      strength: 0.6,
      air: [1.04, 1.01, 0.96],
      shade: '#6a5a72',
    },
    grade: { color: '#ffd9a0', share: 0.12 },
  }),
};

export const goldenBeach: Scene = {
  view: true,
  colors: ['#fbf0e0', '#c96a4f', '#394a66', '#d9b48a', '#8e5a6b'],
  wear: ['dress', 'shirt', 'tee', 'knit'],
  season: 'warm',
  scale: [1, 1.6],
  // The order sun, then sea matters: the disc reaches down to 610 + 62 = 672, but the sea begins
  // at 655 and cuts off its lowest 17 units, so the sun touches the horizon. The glints start
  // between x 530 and 770 and lie below 668, which keeps them in a column under the sun at 660. As
  // the sun stands right of the middle at 480, the light is fixed to the right.
  draw: (dice) => ({
    far:
      sky('sky', ['#5d6cae', '#d0809a', '#ff9f6b', '#ffd68a'], -60, 660) +
      glow('sun', 660, 610, 520, '#fff3c4', 1) +
      circle(660, 610, 62, '#fffbe4') +
      sky('sea', ['#e88f6a', '#8d5f86', '#3f4274'], 655, 1000) +
      Array.from({ length: 40 }, () =>
        rect(
          660 + dice.between(-130, 110),
          dice.between(668, 980),
          dice.between(20, 120),
          5,
          '#ffe9ae',
          'fill-opacity=".8"',
        ),
      ).join('') +
      '<path d="M-60,1000 C260,960 620,1040 1020,980 L1020,1260 L-60,1260 Z" fill="#59405c"/>',
    blur: 6,
    light: { from: 1, rim: '#ffd590', strength: 1, air: [1.03, 0.87, 0.8], shade: '#4a2a55' },
    grade: { color: '#ff9d5e', share: 0.18 },
  }),
};

export const tropics: Scene = {
  colors: ['#fdf6e6', '#e07a5f', '#3d7a6d', '#f2cc6b', '#6f8fb3'],
  wear: ['tee', 'dress', 'shirt', 'batik'],
  season: 'warm',
  scale: [1.2, 1.75],
  hands: 'iceCream',
  draw: (dice) => {
    // The point x, y is the crown. The trunk runs from there past the lower edge, so size changes
    // its thickness (26 * 1.1 = 28.6) but not its height. Each frond is drawn from the origin
    // towards the right; the transform scales it, turns it and only then moves it to the crown, so
    // all of them meet in that point and cover the end of the trunk.
    const palm = (x: number, y: number, size: number) =>
      `<path d="M${x},${y} C${x - 20},${y + 300} ${x + 40},${y + 600} ${x + 30},1260" stroke="#7a5a3e" stroke-width="${26 * size}" fill="none"/>` +
      [-170, -140, -100, -60, -20, 10, 190]
        .map(
          (turn) =>
            `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" d="M0,0 C90,-60 220,-50 300,40 C220,0 110,0 0,22 Z" fill="${dice.pick(['#2f7a4b', '#3f9158', '#256340'])}"/>`,
        )
        .join('');
    // The paler ridge comes first and the darker, lower one covers its foot. The leaves from 860
    // downwards come after the palms and hide where their trunks leave the picture.
    return {
      far:
        sky('sky', ['#58b9e6', '#b8e6ee', '#fdf3d8']) +
        ridge(dice, 700, 40, 5, '#6fae9a') +
        ridge(dice, 800, 26, 6, '#4f9a72') +
        palm(150, 300, 1.1) +
        palm(820, 200, 1.25) +
        foliage(
          dice,
          60,
          ['#2f7a4b', '#4fa864', '#79c26f', '#1f5c3c'],
          { x: [-40, 1000], y: [860, 1240] },
          [40, 100],
        ) +
        foliage(dice, 10, ['#ff7f7a', '#ffd166', '#ff9fc2'], { x: [0, 960], y: [860, 1160] }, [18, 32]),
      blur: 8,
      light: { from: -1, rim: '#fffbe0', strength: 0.65, air: [1.03, 1.01, 0.94], shade: '#3f5a50' },
      grade: { color: '#ffd98a', share: 0.13 },
    };
  },
};

export const autumnPark: Scene = {
  colors: ['#e9dcc6', '#5c4033', '#7d8a5c', '#a8452f', '#33415a', '#cfa15a'],
  wear: ['coat', 'knit', 'turtleneck', 'jacket'],
  season: 'cold',
  scale: [1.2, 1.75],
  // Trunks run down to 1260, but the ground painted over them from 900 makes them seem to stand
  // there, and the leaves above 640 swallow their upper ends. A trunk of width 30 measures 60 at
  // the bottom and 24 at the top. The near leaves keep to two bands, x -30 to 130 and 830 to 990,
  // so the middle stays open for the person. The zeros in the destructuring are defaults for the
  // type checker; both pairs are complete.
  draw: (dice) => ({
    far:
      sky('air', ['#f7e2b4', '#f3c27a', '#d98f4b']) +
      [110, 330, 700, 880].map((x) => trunk(x, dice.between(18, 40), '#5b3a29')).join('') +
      foliage(
        dice,
        170,
        ['#e2672c', '#f2a03a', '#c23f26', '#f8c85a', '#a83a22', '#ffdc7d'],
        { x: [-50, 1010], y: [-50, 640] },
        [24, 74],
      ) +
      rect(-60, 900, 1080, 360, '#b56a35') +
      foliage(
        dice,
        70,
        ['#e2672c', '#f2a03a', '#f8c85a', '#9c4a26'],
        { x: [-50, 1010], y: [890, 1250] },
        [16, 46],
      ) +
      glow('sun', 260, 170, 460, '#fff3c9', 0.85),
    blur: 11,
    near: [
      [-30, 130],
      [830, 990],
    ]
      .map(([from = 0, to = 0]) =>
        foliage(dice, 3, ['#e8752f', '#f6b64a', '#c9452a'], { x: [from, to], y: [40, 1180] }, [22, 44]),
      )
      .join(''),
    nearBlur: 8,
    light: { from: -1, rim: '#ffe9b0', strength: 0.85, air: [1.04, 0.97, 0.87], shade: '#5a2c1c' },
    grade: { color: '#f5a04e', share: 0.14 },
  }),
};

export const blossoms: Scene = {
  colors: ['#f6efe8', '#a9bccb', '#d8a1a5', '#7f9079', '#4b566e', '#e9d7b9'],
  wear: ['shirt', 'knit', 'dress', 'jacket'],
  scale: [1.2, 1.75],
  // The two branches are painted before the blossoms, which then break up their hard outlines. The
  // petals in front are spread over the whole sheet, the middle included, so their small number
  // and size are what keeps the person visible.
  draw: (dice) => ({
    far:
      sky('sky', ['#a7d3ee', '#d8ecf6', '#fdf0f2']) +
      '<path d="M-60,560 C160,470 300,330 420,60 L470,70 C380,360 220,540 -60,640 Z" fill="#6b4a45"/>' +
      '<path d="M1020,420 C860,380 740,260 690,-60 L740,-60 C790,220 880,330 1020,350 Z" fill="#75524b"/>' +
      foliage(
        dice,
        190,
        ['#fbd3de', '#f7bccd', '#ffe6ec', '#f2a5bd', '#fff5f7'],
        { x: [-50, 1010], y: [-50, 720] },
        [20, 66],
      ) +
      ridge(dice, 900, 14, 5, '#a9c98f') +
      foliage(dice, 30, ['#fbd3de', '#ffe6ec'], { x: [-50, 1010], y: [910, 1240] }, [8, 24]),
    blur: 11,
    near: foliage(dice, 12, ['#ffdbe5', '#f9c0d0', '#fff0f4'], { x: [-20, 980], y: [0, 1200] }, [9, 22]),
    nearBlur: 5,
    light: { from: 1, rim: '#fffafc', strength: 0.6, air: [1.03, 0.99, 1], shade: '#7d6580' },
    grade: { color: '#ffc9d6', share: 0.12 },
  }),
};

export const mountain: Scene = {
  view: true,
  colors: ['#d9553f', '#2f5d73', '#e7b84a', '#7d8a6a', '#e9e4da', '#3a3f4b'],
  wear: ['jacket', 'hoodie', 'knit', 'tee'],
  scale: [0.95, 1.5],
  // The snow caps reuse the summits of the rock path (470,250, 150,430 and 780,450), and their
  // lower corners lie on its slopes: at x 390 the left side of the highest peak is at about 368,
  // just where the cap ends. Move a peak in both paths or the snow comes off the rock. The ridges
  // then cover the foot of the rock, each one lower than the last.
  draw: (dice) => ({
    far:
      sky('sky', ['#3f8fd0', '#8cc5ea', '#e2f1f5']) +
      clouds(dice, 4, { x: [40, 920], y: [140, 400] }, '#ffffff') +
      '<path d="M-60,760 L150,430 L260,560 L470,250 L690,540 L780,450 L1020,720 L1020,900 L-60,900 Z" fill="#6f8fae"/>' +
      '<path d="M470,250 L390,368 L440,352 L470,400 L510,350 L560,368 Z M150,430 L104,502 L150,486 L196,488 Z M780,450 L742,488 L784,482 L830,506 Z" fill="#f7fbfd"/>' +
      ridge(dice, 760, 36, 6, '#5d8a72') +
      ridge(dice, 870, 30, 7, '#437355') +
      ridge(dice, 1000, 24, 6, '#6c9a4f') +
      foliage(dice, 40, ['#8ab55a', '#5a8a44', '#f2d45c'], { x: [-40, 1000], y: [1010, 1240] }, [14, 44]),
    blur: 4.5,
    light: { from: 1, rim: '#ffffff', strength: 0.65, air: [1.02, 1.01, 1], shade: '#3f4f70' },
    grade: { color: '#cfe3f0', share: 0.1 },
  }),
};

export const shrineRoad: Scene = {
  colors: ['#f2ebe0', '#2f3b52', '#c7a27a', '#6d7f6a', '#8a3f3a'],
  scale: [1.1, 1.65],
  draw: (dice) => {
    const gate = (size: number, tone: string) => {
      const [cx, base] = [500, 980];
      const half = 330 * size;
      const top = base - 760 * size;
      // The upper beam starts 60 above the posts and is 62 high, and the dark cap overlaps the
      // beam by 6, all times size, so no slit shows between the parts at any scale.
      return (
        rect(cx - half, top, 54 * size, base - top, tone) +
        rect(cx + half - 54 * size, top, 54 * size, base - top, tone) +
        rect(cx - half - 90 * size, top - 60 * size, 2 * half + 180 * size, 62 * size, tone) +
        rect(cx - half - 104 * size, top - 86 * size, 2 * half + 208 * size, 32 * size, '#2b1d1c') +
        rect(cx - half - 20 * size, top + 78 * size, 2 * half + 40 * size, 44 * size, tone)
      );
    };
    // The road widens from 200 to 840 towards the viewer. Gates are painted from small to large,
    // because the nearest must cover the others.
    return {
      far:
        sky('wood', ['#dcebc0', '#8fb07a', '#49704f']) +
        foliage(
          dice,
          130,
          ['#5f8f56', '#7fae66', '#3d6b45', '#a9cd84', '#dcefb4'],
          { x: [-50, 1010], y: [-50, 800] },
          [30, 80],
        ) +
        '<path d="M380,860 L580,860 L900,1260 L60,1260 Z" fill="#b8ab98"/>' +
        gate(0.42, '#c6452e') +
        gate(0.66, '#d24c31') +
        gate(1, '#dd5536') +
        glow('sun', 520, 420, 380, '#fffbd8', 0.7),
      blur: 7,
      light: { from: -1, rim: '#fbffe0', strength: 0.7, air: [1, 1, 0.93], shade: '#2f4330' },
      grade: { color: '#f0c890', share: 0.12 },
    };
  },
};

export const riceTerrace: Scene = {
  view: true,
  colors: ['#fdf7ea', '#e08a5a', '#4d6f8a', '#d9b95c', '#8a4d4a'],
  wear: ['tee', 'shirt', 'dress', 'batik'],
  season: 'warm',
  scale: [1, 1.55],
  draw: (dice) => ({
    far:
      sky('sky', ['#7fc4e4', '#d9eff0', '#fff3d2'], -60, 560) +
      ridge(dice, 420, 60, 4, '#8fb8b0') +
      ridge(dice, 510, 40, 5, '#5f9a78') +
      Array.from({ length: 10 }, (_, index) => {
        // Each terrace is filled down to 1260 and the next, 66 lower, covers all but a strip of
        // it. The edges start at 560 and end at 1154, so the order of the index must stay.
        const y = 560 + index * 66;
        // Rolled once per terrace, because the filled shape and the dark line along its edge must
        // follow the same curve.
        const bend = dice.between(-34, 34);
        return (
          `<path d="M-60,${y} C240,${y - 50 + bend} 640,${y + 60 - bend} 1020,${y - 10} L1020,1260 L-60,1260 Z" fill="${['#a6cf5a', '#86bb4c', '#bfe07a', '#6fa544'][index % 4]}"/>` +
          `<path d="M-60,${y} C240,${y - 50 + bend} 640,${y + 60 - bend} 1020,${y - 10}" stroke="#4f7a35" stroke-width="9" fill="none"/>`
        );
      }).join('') +
      foliage(dice, 26, ['#2f6d42', '#468a52'], { x: [-40, 240], y: [420, 620] }, [30, 70]),
    blur: 5.5,
    light: { from: -1, rim: '#fffbe0', strength: 0.65, air: [1.03, 1.01, 0.93], shade: '#455c3a' },
    grade: { color: '#ffe0a0', share: 0.13 },
  }),
};

export const flowerField: Scene = {
  colors: ['#fbf7f0', '#8fa7c2', '#d98a7d', '#5f6e55', '#e5cf9d'],
  wear: ['dress', 'shirt', 'knit', 'tee'],
  season: 'warm',
  scale: [1.15, 1.7],
  draw: (dice) => {
    // Picked once, before anything is painted, so that the blurred flowers in front match those in
    // the field.
    const flowers = dice.pick([
      ['#8c7ad0', '#b09be6', '#6f5fb8', '#cdbdf2'],
      ['#ffd23f', '#ffb627', '#ffe07a', '#e89a1c'],
      ['#ff9fb5', '#ffffff', '#f56f8f', '#ffd0da'],
    ]);
    return {
      far:
        sky('sky', ['#7cc0ea', '#cfe8f2', '#fff6e0'], -60, 640) +
        ridge(dice, 580, 24, 5, '#7fae8a') +
        rect(-60, 640, 1080, 620, '#6f9a55') +
        foliage(dice, 210, [...flowers, '#5f8f4a'], { x: [-50, 1010], y: [640, 1250] }, [14, 44]) +
        glow('sun', 160, 160, 460, '#fffbe4', 0.85),
      blur: 8,
      near: foliage(dice, 16, flowers, { x: [-20, 980], y: [1080, 1230] }, [40, 76]),
      nearBlur: 16,
      light: { from: -1, rim: '#fffbe8', strength: 0.65, air: [1.03, 1, 0.97], shade: '#66597a' },
      grade: { color: '#ffe3b8', share: 0.12 },
    };
  },
};

export const snow: Scene = {
  colors: ['#c94f4a', '#f1ede6', '#2e4560', '#b9977a', '#5f7f78', '#e2b13c'],
  wear: ['coat', 'knit', 'turtleneck'],
  season: 'cold',
  scale: [1.2, 1.75],
  draw: (dice) => ({
    far:
      sky('sky', ['#a9bfd6', '#d5e0ea', '#f3f5f7']) +
      Array.from({ length: 12 }, (_, index) => {
        // Trees stand 92 apart from -30 to 982. Even the smallest is 208 * 0.8 = 166 wide, so
        // neighbours overlap into a closed row.
        const [x, y, s] = [index * 92 - 30, dice.between(560, 720), dice.between(0.8, 1.5)];
        // Tree and snow carry the same transform, which keeps the snow on the branches at every
        // size.
        return `<path transform="translate(${x} ${y}) scale(${s})" d="M0,-230 L60,-90 L36,-96 L84,30 L52,24 L104,160 L-104,160 L-52,24 L-84,30 L-36,-96 L-60,-90 Z" fill="${dice.pick(['#5f7f8a', '#7796a0', '#89a7b0'])}"/><path transform="translate(${x} ${y}) scale(${s})" d="M0,-230 L40,-136 L0,-150 L-40,-136 Z M-70,0 L0,-30 L70,0 L0,-10 Z" fill="#ffffff"/>`;
      }).join('') +
      ridge(dice, 880, 20, 4, '#f7fafc') +
      bokeh(dice, 10, ['#ffdfa6'], { x: [0, 960], y: [560, 840] }, [14, 30]),
    blur: 9,
    near: Array.from({ length: 60 }, () => {
      const [x, y] = [dice.between(0, 960), dice.between(0, 1200)];
      // No flakes in front of the face.
      const free = Math.abs(x - 480) > 250 || y < 170 || y > 760;
      // A flake at 500,400 is dropped and one at 100,400 stays, so fewer than 60 may appear. The
      // test looks at the centre only: a flake may still reach up to 12 units into the free area.
      return free ? circle(x, y, dice.between(3, 12), '#ffffff', 0.9) : '';
    }).join(''),
    nearBlur: 3,
    light: { from: 1, rim: '#ffffff', strength: 0.55, air: [1.03, 1, 1], shade: '#5f6684' },
    grade: { color: '#bfd6ee', share: 0.12 },
  }),
};

export const greenhouse: Scene = {
  colors: ['#f6f0e4', '#c97b5a', '#5a6b86', '#d9c07a', '#b08fa0'],
  scale: [1.25, 1.8],
  hands: 'camera',
  // The lower ends of the bars move towards the middle 480 by a factor of 0.6, so the bar at 0
  // ends at 192 and the one at 950 at 762, which gives the roof its depth. The leaves come later
  // and cover the joint with the crossbar. The large near leaves stay in the lower left corner,
  // away from the person.
  draw: (dice) => ({
    far:
      sky('glass', ['#eaf6ee', '#cfe7d2', '#8fb892']) +
      [0, 190, 380, 570, 760, 950]
        .map(
          (x) =>
            `<path d="M${x},-60 L${480 + (x - 480) * 0.6},520 L${480 + (x - 480) * 0.6 + 12},520 L${x + 18},-60 Z" fill="#ffffff"/>`,
        )
        .join('') +
      rect(-60, 500, 1080, 12, '#ffffff') +
      foliage(
        dice,
        170,
        ['#2f6b46', '#4f9160', '#79b56f', '#1f4f38', '#a9d38a'],
        { x: [-50, 1010], y: [380, 1250] },
        [34, 92],
      ) +
      foliage(dice, 12, ['#ff8f7a', '#ffd36a', '#f7a8c4'], { x: [0, 960], y: [480, 1100] }, [16, 34]),
    blur: 11,
    near: foliage(dice, 4, ['#3f8055', '#5fa86a'], { x: [-40, 90], y: [900, 1200] }, [90, 150]),
    nearBlur: 20,
    light: { from: 1, rim: '#f8fff0', strength: 0.6, air: [1.02, 1, 0.95], shade: '#2f4f3a' },
    grade: { color: '#f6e6c0', share: 0.12 },
  }),
};
