import { darker, lighter, mix } from '../color.ts';
import { Dice } from '../../members/dice.ts';
import { lock, mirrored, path, round } from './shapes.ts';
import type { Point } from './shapes.ts';
import type { HairStyle, Look, Pose } from './types.ts';

export interface Hair {
  /** Behind the neck and the shoulders. */
  back: string;
  /** Over the face. */
  front: string;
  /** Over the clothes. */
  over: string;
  /** The outline of the hair over the forehead. */
  fringe: string;
}

/** Fills a mass of hair with strands that catch and lose the light; nothing leaves the mass. */
function filled(id: string, mass: string, color: string, strands: string[], dice: Dice): string {
  const tones = [darker(color, 0.35), darker(color, 0.2), lighter(color, 0.12), lighter(color, 0.24)];
  return (
    `<clipPath id="${id}"><path d="${mass}"/></clipPath>${path(mass, color)}<g clip-path="url(#${id})">` +
    strands
      .map((d, index) => path(d, tones[index % 4] ?? color, `opacity="${round(dice.between(1.2, 4)) / 10}"`))
      .join('') +
    '</g>'
  );
}

/** Strands that fall from the parting over both sides of the head. */
function crownStrands(part: number, dice: Dice, reach = 70): string[] {
  return Array.from({ length: 22 }, (_, index) => {
    const side = index % 2 ? 1 : -1;
    const spread = 0.25 + 0.8 * dice.next();
    const end = side * 126 * spread;
    return lock(
      [part + dice.between(-5, 5), -196],
      [part + end * 0.55, -196 + 12 * spread],
      [end * 1.12, -130],
      [end * 1.02, reach - (1 - spread) * 90],
      dice.between(7, 17),
    );
  });
}

const side = 'C98,2 103,26 105,66 L122,66 C140,-52 126,-198';

/** The hair that frames the face, from ear to ear, by the way the fringe falls. */
function frame(look: Look): { mass: string; part: number } {
  switch (look.fringe) {
    case 'center':
    case 'airy':
      return {
        part: 0,
        mass: `M0,-132 C34,-116 70,-82 88,-36 ${side} 0,-204 C-126,-198 -140,-52 -122,66 L-105,66 C-103,26 -98,2 -88,-36 C-70,-82 -34,-116 0,-132 Z`,
      };
    case 'side':
      return {
        part: -42,
        mass: `M-42,-134 C16,-126 78,-88 94,-22 ${side} -6,-204 C-126,-198 -140,-52 -122,66 L-105,66 C-104,26 -102,-6 -96,-44 C-88,-84 -66,-116 -42,-134 Z`,
      };
    case 'full':
      return {
        part: 6,
        mass: `M0,-30 C34,-27 68,-30 95,-42 ${side} 0,-204 C-126,-198 -140,-52 -122,66 L-105,66 C-103,26 -100,-8 -95,-42 C-68,-30 -34,-27 0,-30 Z`,
      };
    case 'none':
      return {
        part: 0,
        mass: `M0,-112 C56,-110 90,-76 97,-28 C101,-10 103,10 104,34 L114,30 C132,-70 122,-198 0,-202 C-122,-198 -132,-70 -114,30 L-104,34 C-103,10 -101,-10 -97,-30 C-90,-76 -56,-110 0,-112 Z`,
      };
  }
}

function fringe(look: Look, dice: Dice): string {
  if (look.fringe === 'full') {
    return Array.from({ length: 13 }, (_, index) => {
      const x = -90 + index * 15;
      const tone =
        index % 3 === 0 ? lighter(look.hair, 0.1) : index % 3 === 1 ? look.hair : darker(look.hair, 0.16);
      return path(
        lock(
          [x * 0.5, -176],
          [x * 0.85, -130],
          [x * 1.02, -80],
          [x + dice.between(-5, 5), -20 + dice.between(-7, 6)],
          25,
        ),
        tone,
      );
    }).join('');
  }
  if (look.fringe === 'airy') {
    // Thin at the ends, so that the forehead shows through.
    return [-78, -58, -37, -15, 9, 32, 54, 76]
      .map((x, index) =>
        path(
          lock(
            [x * 0.35, -164],
            [x * 0.75, -132],
            [x * 0.98, -88],
            [x * 1.1 + dice.between(-3, 3), -34 + Math.abs(x) * 0.12 + dice.between(-9, 5)],
            dice.between(25, 31),
          ),
          index % 3 === 1 ? darker(look.hair, 0.1) : look.hair,
          'opacity=".94"',
        ),
      )
      .join('');
  }
  if (look.fringe === 'side') {
    return [0, 1, 2, 3]
      .map((step) =>
        path(
          lock(
            [-40 + step * 4, -166],
            [10 + step * 12, -140],
            [62 + step * 9, -84],
            [88 + step * 5, -10 + step * 12],
            26,
          ),
          step % 2 ? darker(look.hair, 0.14) : look.hair,
        ),
      )
      .join('');
  }
  return '';
}

/** Soft light on the crown, as smooth hair shows it. */
function shine(look: Look, pose: Pose): string {
  const color = lighter(mix(look.hair, '#c99a78', 0.5), 0.3);
  return (
    `<radialGradient id="shine"><stop offset="0" stop-color="${color}" stop-opacity=".5"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
    `<ellipse cx="${round(-34 + pose.turn * 20)}" cy="-142" rx="66" ry="34" fill="url(#shine)" transform="rotate(-18 -34 -142)"/>`
  );
}

function falling(
  length: number,
  width: number,
  wave: number,
  dice: Dice,
): { mass: string; strands: string[] } {
  const half = `M0,-150 C110,-150 ${124 + wave},-20 ${width},90 C${width + 14 + wave},${length * 0.45} ${width - 14 - wave},${length * 0.7} ${width + wave * 0.4},${length} C${width * 0.6},${length + 22} ${width * 0.3},${length + 8} 0,${length}`;
  const left = mirrored(half);
  const strands = Array.from({ length: 20 }, (_, index): string => {
    const x = (index / 19 - 0.5) * 2 * width;
    return lock(
      [x * 0.8, -60],
      [x * 1.1 + wave, length * 0.3],
      [x - wave, length * 0.65],
      [x + dice.between(-8, 8), length + 14],
      dice.between(10, 22),
    );
  });
  return { mass: `${half} L0,-150 Z ${left} L0,-150 Z`, strands };
}

function shoulderLock(
  look: Look,
  sign: -1 | 1,
  length: number,
  wave: number,
  id: string,
  dice: Dice,
): string {
  const d =
    `M104,20 C${122 + wave},70 ${126 - wave * 0.4},${length * 0.4} ${140 + wave},${length * 0.62} C${142 + wave},${length * 0.84} ${118 - wave},${length * 0.94} 92,${length} ` +
    `C${98 - wave},${length * 0.82} ${76 - wave},${length * 0.66} ${84 - wave * 0.5},${length * 0.46} C${92},${length * 0.3} 106,70 102,20 Z`;
  const strands = Array.from({ length: 8 }, (_, index) => {
    const x = 88 + index * 7;
    const flip = (point: Point): Point => [point[0] * sign, point[1]];
    return lock(
      flip([100 + index * 3, 10]),
      flip([x + 14 + wave, length * 0.35]),
      flip([x + wave, length * 0.66]),
      flip([92 + index * 4, length]),
      dice.between(6, 12),
    );
  });
  return filled(id, sign > 0 ? d : mirrored(d), look.hair, strands, dice);
}

function women(look: Look, pose: Pose, dice: Dice): Hair {
  const { mass, part } = frame(look);
  const front =
    filled('hairFront', mass, look.hair, crownStrands(part, dice), dice) +
    fringe(look, dice) +
    shine(look, pose);
  const dark = darker(look.hair, 0.28);
  const wave = look.hairStyle === 'wavy' ? 15 : 2;

  switch (look.hairStyle) {
    case 'bob': {
      const length = 128 + (look.seed % 4) * 12;
      const { mass: behind, strands } = falling(length, 128, 3, dice);
      const cheek = (sign: -1 | 1) => {
        const d = `M106,-20 C136,20 140,${length * 0.6} 126,${length + 2} C112,${length + 14} 96,${length + 6} 84,${length - 4} C98,${length * 0.7} 106,40 100,-20 Z`;
        return filled(
          `bob${sign > 0 ? 'R' : 'L'}`,
          sign > 0 ? d : mirrored(d),
          look.hair,
          [
            lock([sign * 112, -20], [sign * 132, 30], [sign * 124, 80], [sign * 100, length + 4], 14),
            lock([sign * 106, -20], [sign * 112, 30], [sign * 112, 80], [sign * 92, length], 9),
          ],
          dice,
        );
      };
      return {
        back: filled('hairBack', behind, dark, strands, dice),
        front: front + cheek(-1) + cheek(1),
        over: '',
        fringe: mass,
      };
    }
    case 'ponytail': {
      const sign = pose.turn > 0 ? -1 : 1;
      const tail = `M60,-110 C150,-130 176,-20 160,90 C156,160 150,210 118,262 C120,190 104,150 104,80 C104,0 100,-60 60,-110 Z`;
      const strands = [0, 1, 2, 3, 4, 5].map((step) =>
        lock(
          [sign * 80, -110],
          [sign * (130 + step * 8), -70],
          [sign * (116 + step * 9), 90],
          [sign * 120, 256],
          9,
        ),
      );
      return {
        back: filled('hairBack', sign > 0 ? tail : mirrored(tail), dark, strands, dice),
        front: front + sideWisps(look),
        over: '',
        fringe: mass,
      };
    }
    case 'bun': {
      const bun = 'M-56,-206 C-60,-262 60,-262 56,-206 C54,-168 -54,-168 -56,-206 Z';
      const strands = [-40, -20, 0, 20, 40].map((x) =>
        lock([x, -250], [x * 1.5, -225], [x * 1.2, -200], [x * 0.3, -180], 9),
      );
      return {
        back: filled('hairBack', bun, look.hair, strands, dice),
        front: front + sideWisps(look),
        over: '',
        fringe: mass,
      };
    }
    case 'short': {
      const { mass: behind, strands } = falling(78, 112, 2, dice);
      return { back: filled('hairBack', behind, dark, strands, dice), front, over: '', fringe: mass };
    }
    default: {
      const length = 300 + (look.seed % 5) * 26;
      const { mass: behind, strands } = falling(length, 132, wave, dice);
      return {
        back: filled('hairBack', behind, dark, strands, dice),
        front,
        over:
          shoulderLock(look, -1, length + 20, wave, 'lockL', dice) +
          shoulderLock(look, 1, length - 6, wave, 'lockR', dice),
        fringe: mass,
      };
    }
  }
}

function sideWisps(look: Look): string {
  return [-1, 1]
    .map((sign) =>
      path(lock([sign * 98, -50], [sign * 112, 0], [sign * 108, 50], [sign * 92, 96], 11), look.hair),
    )
    .join('');
}

const ends = 'C126,-56 124,-194';

/** Masses of men's hair from ear to ear, and the point from which the strands spread. */
const menMasses: Partial<Record<HairStyle, { mass: string; from: Point; low: number }>> = {
  short: {
    from: [14, -186],
    low: -44,
    mass: `M105,6 ${ends} 0,-200 C-124,-194 -126,-56 -105,6 C-102,-16 -98,-36 -93,-58 C-60,-72 60,-72 93,-58 C98,-36 102,-16 105,6 Z`,
  },
  crop: {
    from: [6, -176],
    low: -80,
    mass: 'M102,-14 C122,-70 112,-186 0,-188 C-112,-186 -122,-70 -102,-14 C-98,-40 -94,-62 -88,-82 C-60,-96 60,-96 88,-82 C94,-62 98,-40 102,-14 Z',
  },
  sidePart: {
    from: [-52, -168],
    low: -60,
    mass: 'M105,4 C124,-50 130,-128 98,-170 C60,-216 -18,-214 -58,-184 C-120,-152 -124,-52 -105,4 C-103,-20 -100,-42 -94,-62 C-86,-90 -66,-112 -50,-124 C-34,-86 30,-62 92,-66 C100,-44 102,-20 105,4 Z',
  },
  centerPart: {
    from: [0, -184],
    low: -40,
    mass: `M0,-134 C14,-96 54,-62 94,-34 C100,-20 104,-2 107,16 ${ends} 0,-202 C-124,-194 -126,-56 -107,16 C-104,-2 -100,-20 -94,-34 C-54,-62 -14,-96 0,-134 Z`,
  },
  swept: {
    from: [-20, -100],
    low: -210,
    mass: 'M103,2 C120,-50 126,-130 108,-172 C98,-190 92,-188 84,-206 C74,-196 66,-212 48,-218 C40,-206 22,-226 2,-222 C-10,-208 -30,-220 -50,-208 C-60,-196 -78,-198 -88,-182 C-126,-140 -122,-50 -103,2 C-100,-30 -98,-52 -89,-76 C-62,-100 62,-100 89,-76 C98,-52 100,-30 103,2 Z',
  },
  curly: {
    from: [0, -120],
    low: -50,
    mass:
      'M105,6 C124,0 126,-28 116,-40 C134,-54 132,-86 118,-96 C130,-116 118,-146 98,-150 C98,-174 72,-190 52,-184 C40,-206 8,-208 -4,-194 C-24,-210 -56,-200 -62,-180 C-88,-182 -108,-158 -102,-138 C-124,-130 -130,-100 -118,-88 C-132,-70 -128,-44 -116,-36 C-126,-20 -122,0 -105,6 ' +
      'C-102,-16 -98,-36 -94,-58 C-84,-38 -64,-40 -58,-60 C-46,-40 -22,-42 -16,-62 C-4,-40 20,-42 26,-62 C38,-42 60,-42 66,-62 C74,-46 88,-46 94,-58 C98,-36 102,-16 105,6 Z',
  },
};

function men(look: Look, pose: Pose, dice: Dice): Hair {
  const { hair } = look;
  const style = menMasses[look.hairStyle] ?? menMasses.short;
  if (!style) throw new Error(`no hair of the style ${look.hairStyle}`);
  const { mass, from, low } = style;
  const strands = Array.from({ length: 26 }, (_, index) => {
    const x = (index / 25 - 0.5) * 2 * 112;
    if (look.hairStyle === 'swept')
      return lock([x * 0.86, -84], [x * 0.95, -130], [x + 6, -170], [x * 0.96 + 16, low], 15);
    if (look.hairStyle === 'curly') {
      const y = dice.between(-176, -66);
      return lock([x, y], [x + 24, y - 20], [x + 34, y + 8], [x + 10, y + 16], 12);
    }
    const edge = Math.abs(x) > 88 ? 0 : low + 6;
    return lock(
      [from[0] + x * 0.12, from[1]],
      [x * 0.62 + from[0] * 0.5, from[1] - 8],
      [x * 1.04, -116],
      [x, edge],
      dice.between(9, 16),
    );
  });
  const fringe =
    look.hairStyle === 'short' || look.hairStyle === 'crop'
      ? Array.from({ length: 9 }, (_, index) => {
          const x = 84 - index * 20;
          const end = low + 2 - Math.abs(x) * 0.08 + dice.between(-8, 12);
          const tone = [hair, darker(hair, 0.12), lighter(hair, 0.04)][index % 3] ?? hair;
          return path(lock([x * 0.7 + 22, -150], [x + 16, -128], [x + 8, -92], [x - 12, end], 38), tone);
        }).join('')
      : '';
  const burns = [-1, 1]
    .map((sign) =>
      path(
        lock([sign * 101, -40], [sign * 104, -16], [sign * 103, 10], [sign * 99, 34], 17),
        mix(hair, look.skin, 0.35),
      ),
    )
    .join('');
  return {
    back: '',
    front: burns + filled('hairFront', mass, hair, strands, dice) + fringe + shine(look, pose),
    over: '',
    fringe: mass,
  };
}

/** A scarf around head and neck, in folds that meet under the chin. */
function hijab(color: string, pose: Pose): Hair {
  const shade = darker(color, 0.2);
  const light = lighter(color, 0.25);
  const s = round(pose.turn * 8);
  const fold = (d: string, tone: string, opacity: number) => path(d, tone, `opacity="${opacity}"`);
  return {
    back: path('M-128,-40 C-140,90 -150,190 -190,250 L190,250 C150,190 140,90 128,-40 Z', shade),
    front:
      path(
        `M0,-206 C-104,-206 -138,-118 -132,-20 C-128,70 -118,120 -96,170 C-40,214 40,214 96,170 C118,120 128,70 132,-20 C138,-118 104,-206 0,-206 Z ` +
          `M0,-116 C60,-116 94,-74 97,-14 C98,54 78,104 ${46 + s},132 C${24 + s},150 ${-24 + s},150 ${-46 + s},132 C-78,104 -98,54 -97,-14 C-94,-74 -60,-116 0,-116 Z`,
        color,
        'fill-rule="evenodd"',
      ) +
      path(
        'M0,-116 C60,-116 94,-74 97,-14 L91,-18 C86,-68 56,-104 0,-105 C-56,-104 -86,-68 -91,-18 L-97,-14 C-94,-74 -60,-116 0,-116 Z',
        shade,
        'opacity=".8"',
      ) +
      fold('M-60,-184 C-112,-140 -120,-40 -108,60 C-128,-30 -124,-140 -60,-184 Z', light, 0.5) +
      fold('M40,-196 C112,-150 122,-40 106,70 C110,-30 98,-140 40,-196 Z', shade, 0.45) +
      fold('M-96,120 C-60,176 20,186 84,150 C30,206 -50,206 -96,120 Z', shade, 0.4),
    over:
      path(
        'M-104,140 C-60,196 60,196 108,132 C150,190 206,226 226,262 C150,352 40,396 -30,404 C-120,372 -190,320 -222,262 C-190,226 -140,196 -104,140 Z',
        color,
      ) +
      fold('M-100,150 C-60,240 40,300 120,300 C60,330 -70,270 -100,150 Z', shade, 0.4) +
      fold('M100,146 C70,230 -40,300 -150,300 C-60,330 90,270 100,146 Z', light, 0.34) +
      fold('M-60,186 C-30,270 -30,330 -30,404 C-60,350 -80,260 -60,186 Z', shade, 0.3),
    fringe: '',
  };
}

export function hair(look: Look, pose: Pose, scarf: string): Hair {
  const dice = new Dice(look.seed);
  if (look.hairStyle === 'hijab') return hijab(scarf, pose);
  return look.sex === 'female' ? women(look, pose, dice) : men(look, pose, dice);
}
