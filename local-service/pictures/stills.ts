/*
 * Paints pictures without a person: dishes seen from above on a wooden table, a pet by a window
 * and a vase of flowers. The dishes hand their markup to one shared function, which lays it on
 * planks and puts everything into the far layer with a slight blur. The pets and the flowers
 * instead blur the room strongly and put their subject into the sharp layer. In both cases shapes
 * are joined from back to front, as later SVG covers earlier SVG. Nothing is painted until an
 * entry of the exported table is called with a dice.
 */
import type { Dice } from '../members/dice.ts';
import { darker, lighter } from './color.ts';
import { line, path, round } from './person/shapes.ts';
import { circle, foliage, glow, rect, sky } from './scenes/brushes.ts';
import type { Backdrop } from './scenes/types.ts';

type Still = (dice: Dice) => Backdrop;

/**
 * Strength 0 and factors of 1 make this light neutral. The one object is shared by every backdrop
 * that the table function returns, so treat it as read-only.
 */
const light: Backdrop['light'] = { from: -1, rim: '#ffffff', strength: 0, air: [1, 1, 1], shade: '#000000' };

/** Things in focus are drawn a second time larger, dark and soft, as their shadow. */
function table(content: string, wood: string, dice: Dice, color = '#f2c48a'): Backdrop {
  // Planks are 178 wide but 182 apart, so 4 units of the dark ground show between them as joints.
  // The sixth ends at 850 + 178 = 1028, just past the right edge of the sheet with its margin at
  // 1020.
  const planks = Array.from({ length: 6 }, (_, index) =>
    rect(-60 + index * 182, -60, 178, 1320, darker(wood, dice.between(0, 0.12))),
  ).join('');
  // The window glow lies on the wood but under the content, so it does not wash out the dishes.
  return {
    far: darkLines(wood) + planks + glow('window', 120, 60, 900, '#fff3d8', 0.5) + content,
    blur: 1.4,
    light,
    grade: { color, share: 0.16 },
  };
}

/**
 * Used by the function above it, which works because that function first runs when a still is
 * painted, long after this constant is set.
 */
const darkLines = (wood: string) => rect(-60, -60, 1080, 1320, darker(wood, 0.5));

/**
 * Must come before the thing that casts it. The offset of 26 and 34 sends the shadow to the lower
 * right, away from the window glow: for r 360 it shows about 84 units on the right but 32 on the
 * left. The id holds only x and y, so two shadows on one centre, as under the latte, share it.
 * That works because the gradient is the same for every r and stretches with its ellipse; if the
 * stops ever depend on r, the id must too.
 */
const shadow = (x: number, y: number, r: number) =>
  `<radialGradient id="s${x}${y}"><stop offset=".72" stop-color="#1d0f0a" stop-opacity=".5"/><stop offset="1" stop-color="#1d0f0a" stop-opacity="0"/></radialGradient><ellipse cx="${x + 26}" cy="${y + 34}" rx="${r * 1.16}" ry="${r * 1.16}" fill="url(#s${x}${y})"/>`;

/**
 * Brings its own shadow, so callers add none for the plate itself. The two inner circles leave a
 * darker groove of 0.03 * r, about 10 units for r 330.
 */
const plate = (x: number, y: number, r: number, color = '#f8f5ef') =>
  shadow(x, y, r) +
  circle(x, y, r, color) +
  `<circle cx="${x}" cy="${y}" r="${r * 0.76}" fill="${darker(color, 0.05)}"/><circle cx="${x}" cy="${y}" r="${r * 0.73}" fill="${lighter(color, 0.3)}"/>`;

const latte: Still = (dice) => {
  // Six petals grow downwards, from half-width 34 at y 480 to 134 at y 700. Reversing the list
  // paints the largest first, so the smaller ones above stay visible. The odd ones have the colour
  // of the coffee and read as gaps between the milk.
  const leaf = Array.from({ length: 6 }, (_, index) => {
    const [y, w] = [480 + index * 44, 34 + index * 20];
    return path(
      `M470,${y - 34} C${470 - w * 1.2},${y - 50} ${470 - w * 1.5},${y + 14} 470,${y + 30} C${470 + w * 1.5},${y + 14} ${470 + w * 1.2},${y - 50} 470,${y - 34} Z`,
      index % 2 ? '#b9783f' : '#fbeed8',
    );
  })
    .reverse()
    .join('');
  // The handle starts at x 680, inside the cup, whose edge lies at 724; painting the cup
  // afterwards hides the joint.
  return table(
    plate(470, 600, 360) +
      shadow(470, 600, 250) +
      rect(680, 560, 170, 84, '#f4efe6', 'rx="42"') +
      circle(470, 600, 254, '#fbf8f2') +
      circle(470, 600, 224, '#a9662f') +
      circle(470, 600, 212, '#b9783f') +
      leaf +
      `<g transform="translate(800 980) rotate(-24)">${rect(-20, -190, 26, 300, '#c9c4ba', 'rx="13"')}<ellipse cx="-7" cy="-210" rx="34" ry="52" fill="#dcd7cd"/></g>` +
      foliage(dice, 7, ['#c79a63', '#b98750'], { x: [90, 260], y: [990, 1120] }, [26, 34]),
    '#8a5d3e',
    dice,
  );
};

/**
 * The dice moves only the two middle control points of each noodle. All four points stay within
 * the soup's radius of 330, and a Bézier curve never leaves the hull of its points, so no noodle
 * hangs over the rim. Toppings follow the noodles, and the chopsticks come last to lie across the
 * bowl.
 */
const ramen: Still = (dice) =>
  table(
    shadow(480, 620, 380) +
      circle(480, 620, 384, '#2e3a4f') +
      circle(480, 620, 350, '#e8e2d4') +
      circle(480, 620, 330, '#c98a43') +
      Array.from({ length: 18 }, (_, index) =>
        line(
          `M${250 + index * 12},${500 + (index % 3) * 12} C${330 + index * 10},${640 + dice.between(-30, 30)} ${420 + index * 8},${560 + dice.between(-30, 30)} ${500 + index * 12},${720 + (index % 4) * 14}`,
          index % 2 ? '#f4d58d' : '#eac476',
          13,
        ),
      ).join('') +
      [
        [350, 470],
        [480, 430],
      ]
        .map(
          ([x = 0, y = 0]) =>
            circle(x, y, 88, '#a8623f') +
            circle(x, y, 74, '#d99b78') +
            line(`M${x - 48},${y} C${x - 20},${y - 34} ${x + 20},${y + 34} ${x + 48},${y}`, '#f3d3b8', 13),
        )
        .join('') +
      `<ellipse cx="640" cy="560" rx="78" ry="62" fill="#fffaf0"/><circle cx="644" cy="562" r="36" fill="#f39a2d"/><circle cx="636" cy="552" r="11" fill="#ffd38a"/>` +
      rect(610, 660, 150, 190, '#24372b', 'transform="rotate(16 680 750)"') +
      foliage(dice, 60, ['#6fae4e', '#8fc965', '#e9f2d0'], { x: [360, 520], y: [690, 830] }, [7, 13]) +
      `<g transform="rotate(38 820 300)">${rect(800, -60, 17, 760, '#7a2f26')}${rect(836, -60, 17, 760, '#8a382d')}</g>`,
    '#5f3d29',
    dice,
    '#f0a050',
  );

/**
 * The top and the two sides of the slice share corners, such as 330,800, so a corner has to be
 * moved in each path that uses it. The cream stripe comes after the sponge it crosses.
 */
const cake: Still = (dice) =>
  table(
    plate(470, 660, 350, dice.pick(['#f7f3ec', '#dfe8ea', '#f3dfd8'])) +
      path('M250,610 L640,480 L700,640 L330,800 Z', '#fff8ee') +
      path('M330,800 L700,640 L700,760 L334,930 Z', '#f1cf8f') +
      path('M330,836 L700,676 L700,700 L332,862 Z', '#ffffff') +
      path('M250,610 L330,800 L334,930 L254,730 Z', '#e2b871') +
      [
        [400, 640],
        [500, 600],
        [600, 570],
      ]
        .map(
          ([x = 0, y = 0]) =>
            `<path d="M${x - 46},${y - 20} C${x - 44},${y - 76} ${x + 44},${y - 76} ${x + 46},${y - 20} C${x + 34},${y + 40} ${x - 34},${y + 40} ${x - 46},${y - 20} Z" fill="#d8342f"/>` +
            foliage(dice, 8, ['#ffd98a'], { x: [x - 26, x + 26], y: [y - 46, y + 8] }, [3, 5]) +
            `<path d="M${x - 30},${y - 58} L${x},${y - 40} L${x + 30},${y - 58} L${x},${y - 74} Z" fill="#5f9a45"/>`,
        )
        .join('') +
      shadow(770, 260, 120) +
      circle(770, 260, 128, '#fbf8f2') +
      circle(770, 260, 106, '#7a3f20') +
      circle(740, 232, 22, '#b9723f', 0.7),
    '#c9a07c',
    dice,
    '#ffc8b0',
  );

/**
 * The grains fill a rectangle while the rice below is an ellipse, so some land beside the heap;
 * even the corner 275,485 is only about 245 from the middle of the plate, whose radius is 330. The
 * cucumber slices are 84 wide and 66 apart, so each overlaps the one before.
 */
const friedRice: Still = (dice) =>
  table(
    path(
      'M480,180 C800,220 920,520 840,820 C720,1080 260,1080 130,830 C40,560 160,220 480,180 Z',
      '#2f6b3f',
    ) +
      line('M480,190 L470,1020', '#4f8f5a', 12) +
      plate(480, 620, 330) +
      `<ellipse cx="450" cy="640" rx="196" ry="176" fill="#c9803a"/>` +
      foliage(
        dice,
        260,
        ['#d9954a', '#e9ad62', '#b96f2f', '#f0c27a'],
        { x: [275, 620], y: [485, 800] },
        [8, 14],
      ) +
      foliage(dice, 20, ['#5f9a3f', '#d8442f'], { x: [300, 600], y: [510, 780] }, [8, 13]) +
      path(
        'M340,560 C360,470 560,450 600,560 C640,640 540,700 460,680 C380,690 320,640 340,560 Z',
        '#fffdf6',
      ) +
      circle(470, 580, 56, '#f7a528') +
      circle(452, 560, 15, '#ffdc92') +
      [0, 1, 2, 3]
        .map(
          (index) =>
            circle(690 - index * 8, 500 + index * 66, 42, '#9ccb7a') +
            circle(690 - index * 8, 500 + index * 66, 32, '#d9efc0'),
        )
        .join('') +
      circle(650, 800, 46, '#e0452f') +
      circle(650, 800, 36, '#f2705a'),
    '#7a5238',
    dice,
    '#f5b45e',
  );

/** A cat or a dog sits in the light of a window and looks out of the picture. */
function pet(kind: 'cat' | 'dog'): Still {
  // Only the kind is fixed here; fur and hairs are rolled anew whenever the returned function
  // runs.
  return (dice) => {
    const fur =
      kind === 'cat'
        ? dice.pick(['#e0914a', '#7d7a78', '#3a3536', '#e9d8bf'])
        : dice.pick(['#d9935a', '#e6c9a0', '#8a5a3f']);
    const pale = lighter(fur, kind === 'dog' ? 0.75 : 0.5);
    const dark = darker(fur, 0.3);
    // Side mirrors the shape about x 480: the tip of a cat's ear lies at 304 or 656. The head is
    // painted later and covers the roots.
    const ear = (side: -1 | 1) =>
      kind === 'cat'
        ? path(`M${480 + side * 60},400 L${480 + side * 176},236 L${480 + side * 194},470 Z`, fur) +
          path(`M${480 + side * 100},400 L${480 + side * 164},290 L${480 + side * 172},440 Z`, '#e9a79a')
        : path(
            `M${480 + side * 66},370 C${480 + side * 90},250 ${480 + side * 160},250 ${480 + side * 186},290 L${480 + side * 200},450 Z`,
            fur,
          ) + path(`M${480 + side * 110},370 L${480 + side * 158},300 L${480 + side * 172},420 Z`, dark);
    // The white glint is shifted by the same amount in both eyes and not mirrored, as one window
    // would reflect.
    const eye = (side: -1 | 1) =>
      kind === 'cat'
        ? `<ellipse cx="${480 + side * 84}" cy="510" rx="36" ry="37" fill="#d9b84a"/><ellipse cx="${480 + side * 84}" cy="510" rx="17" ry="30" fill="#17120f"/>` +
          circle(480 + side * 84 + 10, 496, 9, '#ffffff')
        : `<ellipse cx="${480 + side * 80}" cy="500" rx="23" ry="25" fill="#1d1411"/>` +
          circle(480 + side * 80 + 8, 491, 8, '#ffffff');
    // Short, faint hairs that break up the flat fur. They go over body and chest but under the
    // head.
    const fluff = Array.from({ length: 90 }, () => {
      const [x, y] = [dice.between(250, 720), dice.between(760, 1200)];
      return line(
        `M${round(x)},${round(y)} l${round(dice.between(-8, 8))},${round(dice.between(22, 46))}`,
        dice.chance(0.5) ? dark : pale,
        4,
        0.3,
      );
    }).join('');
    // The darkest cat gets no stripes, and the test compares the exact colour, so a change in the
    // list of furs has to be repeated there. Muzzle, eyes, nose and mouth build on each other in
    // this order; whiskers, or tongue and collar, close the picture.
    return {
      far:
        sky('room', ['#efe0c8', '#d9bd9a']) +
        rect(60, -60, 380, 640, '#fff9ea') +
        rect(240, -60, 16, 640, '#d9bf9f') +
        foliage(dice, 26, ['#8fb07a', '#b9cf9f'], { x: [70, 430], y: [300, 560] }, [20, 50]) +
        foliage(dice, 20, ['#7d9b6c', '#5f7f5a'], { x: [760, 1000], y: [160, 620] }, [34, 80]) +
        `<path d="M-60,900 C200,830 800,830 1020,900 L1020,1260 L-60,1260 Z" fill="${dice.pick(['#8fa6a0', '#b9806a', '#7f8cab'])}"/>`,
      blur: 13,
      sharp:
        path('M300,1260 C220,1000 270,760 400,680 L560,680 C690,760 740,1000 660,1260 Z', fur) +
        path('M400,1260 C360,1020 380,820 480,760 C580,820 600,1020 560,1260 Z', pale) +
        fluff +
        ear(-1) +
        ear(1) +
        path(
          'M480,330 C640,330 716,440 704,550 C690,680 590,730 480,730 C370,730 270,680 256,550 C244,440 320,330 480,330 Z',
          fur,
        ) +
        (kind === 'cat' && fur !== '#3a3536'
          ? [-46, 0, 46].map((x) => line(`M${480 + x},344 L${480 + x * 0.8},408`, dark, 15, 0.6)).join('')
          : '') +
        path(
          kind === 'dog'
            ? 'M480,470 C540,470 640,560 640,620 C620,710 560,730 480,730 C400,730 340,710 320,620 C320,560 420,470 480,470 Z'
            : 'M480,560 C540,550 590,600 580,650 C560,716 530,728 480,728 C430,728 400,716 380,650 C370,600 420,550 480,560 Z',
          pale,
        ) +
        eye(-1) +
        eye(1) +
        path(
          kind === 'dog'
            ? 'M438,570 C450,552 510,552 522,570 C520,600 494,614 480,616 C466,614 440,600 438,570 Z'
            : 'M460,586 C468,578 492,578 500,586 C496,602 486,608 480,610 C474,608 464,602 460,586 Z',
          kind === 'dog' ? '#1d1411' : '#d98078',
        ) +
        line('M480,612 C480,650 440,664 416,648 M480,612 C480,650 520,664 544,648', '#3a2420', 6, 0.8) +
        (kind === 'cat'
          ? [-1, 1]
              .map((side) =>
                [-14, 4, 22]
                  .map((y) =>
                    line(
                      `M${480 + side * 90},${628 + y * 0.5} C${480 + side * 160},${620 + y} ${480 + side * 210},${618 + y * 1.6} ${480 + side * 262},${630 + y * 2.2}`,
                      '#fffaf0',
                      3.4,
                      0.8,
                    ),
                  )
                  .join(''),
              )
              .join('')
          : path(
              'M452,662 C460,654 500,654 508,662 C510,716 494,730 480,730 C466,730 450,716 452,662 Z',
              '#ee8f8a',
            ) +
            path('M330,742 C420,800 540,800 630,742 L640,786 C540,846 420,846 320,786 Z', '#c9453a') +
            circle(480, 826, 20, '#f0c04e')),
      light: { from: -1, rim: '#fff6e0', strength: 0.8, air: [1.02, 0.99, 0.94], shade: '#4a3026' },
      grade: { color: '#f5c890', share: 0.14 },
    };
  };
}

const flowers: Still = (dice) => {
  const palette = dice.pick([
    ['#f4a8a8', '#fbe3dc', '#d9686a', '#f7c9b4'],
    ['#f7d774', '#fff4d0', '#eda83f', '#f3ece0'],
    ['#b9a3dc', '#eee6fa', '#8a78c0', '#f6d9e6'],
  ]);
  const bloom = (x: number, y: number, size: number) => {
    // One colour per flower, from a palette picked once per picture, so the bunch stays in
    // harmony.
    const color = dice.pick(palette);
    return (
      [1, 0.7, 0.42]
        .map((ring, layer) =>
          Array.from({ length: 8 - layer }, (_, index) => {
            // The rings have 8, 7 and 6 petals and each starts 21 degrees further, so the petals
            // do not line up with those below.
            const turn = index * (360 / (8 - layer)) + layer * 21;
            // The petal is first pushed outwards, then turned about the centre of the flower. Its
            // half-length of 0.58 exceeds the push of 0.55, so it reaches just past the centre and
            // leaves no hole: 69.6 against 66 for size 120.
            return `<ellipse transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)}) translate(0 ${round(-size * ring * 0.55)})" rx="${round(size * ring * 0.42)}" ry="${round(size * ring * 0.58)}" fill="${layer % 2 ? lighter(color, 0.25) : darker(color, index % 2 ? 0.05 : 0)}"/>`;
          }).join(''),
        )
        .join('') + circle(x, y, size * 0.14, darker(color, 0.25))
    );
  };
  // The vase is painted last because the stems run down to 820, below its rim at 760. Among the
  // flowers the largest comes last and stands in front.
  return {
    far:
      sky('wall', ['#e9e2d6', '#cfc3b2']) +
      glow('sun', 160, 120, 760, '#fffaf0', 0.9) +
      rect(-60, 980, 1080, 280, '#a98a6e'),
    blur: 12,
    sharp:
      [-150, -80, -20, 50, 120, 170]
        .map((x) =>
          line(
            `M${480 + x * 0.3},820 C${480 + x * 0.4},700 ${480 + x},620 ${480 + x * 1.5},460`,
            '#5f8050',
            11,
          ),
        )
        .join('') +
      foliage(dice, 34, ['#6f9460', '#8fae7a', '#4f7048'], { x: [210, 760], y: [360, 760] }, [24, 58]) +
      [
        [330, 420, 120],
        [620, 400, 128],
        [480, 300, 112],
        [250, 590, 96],
        [710, 590, 100],
        [470, 540, 138],
      ]
        .map(([x = 0, y = 0, size = 0]) => bloom(x, y, size))
        .join('') +
      path(
        'M390,760 L570,760 C560,860 610,960 590,1120 C580,1150 380,1150 370,1120 C350,960 400,860 390,760 Z',
        '#dfe9ea',
      ) +
      path(
        'M540,770 L566,770 C556,860 604,960 586,1110 C570,960 536,880 540,770 Z',
        '#9fb4b8',
        'fill-opacity=".6"',
      ),
    light: { from: -1, rim: '#ffffff', strength: 0.5, air: [1.02, 1, 0.97], shade: '#5a4a52' },
    grade: { color: '#f6d9c0', share: 0.12 },
  };
};

/**
 * With satisfies each entry is checked as a still while the exact keys stay known to the type,
 * which a plain Record annotation would lose.
 */
export const stills = {
  latte,
  ramen,
  cake,
  friedRice,
  cat: pet('cat'),
  dog: pet('dog'),
  flowers,
} satisfies Record<string, Still>;
