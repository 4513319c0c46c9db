/*
 * Builds women's hair as the layers of a Hair. The styles share one front: an outline chosen by
 * the fringe, filled with strands from the parting, then the fringe locks and a shine. The hair
 * style adds what hangs or sits behind the head and, for some, pieces beside the face or over the
 * shoulders. Clip ids are fixed names, so each must occur once in a drawing. One dice serves all
 * steps in turn, so their order shapes the result.
 */
import type { Dice } from '../../members/dice.ts';
import { darker, lighter } from '../color.ts';
import { lock, mirrored, path } from './shapes.ts';
import type { Point } from './shapes.ts';
import { filled, shine } from './strands.ts';
import type { Hair } from './strands.ts';
import type { Look, Pose } from './types.ts';

/** Strands that fall from the parting over both sides of the head. */
function crownStrands(part: number, dice: Dice): string[] {
  // Strands alternate between left and right. A small spread stays near the parting and ends high,
  // a large one reaches out to the ear and falls low: on the right, 0.25 gives a tip at about
  // 32,2.5 and 1 gives about 128.5,70.
  return Array.from({ length: 22 }, (_, index) => {
    const side = index % 2 ? 1 : -1;
    const spread = 0.25 + 0.8 * dice.next();
    const end = side * 126 * spread;
    return lock(
      [part + dice.between(-5, 5), -196],
      [part + end * 0.55, -196 + 12 * spread],
      [end * 1.12, -130],
      [end * 1.02, 70 - (1 - spread) * 90],
      dice.between(7, 17),
    );
  });
}

/**
 * Right edge shared by three of the outlines. It ends with the two control points of an unfinished
 * curve, so an end point must follow at once. The side inside crownStrands is a different value, a
 * sign.
 */
const side = 'C98,2 103,26 105,66 L122,66 C140,-52 126,-198';

/** The hair that frames the face, from ear to ear, by the way the fringe falls. */
function frame(look: Look): { mass: string; part: number } {
  // The part is the x at which crownStrands roots the strands, so it has to suit the outline: -42
  // for a side fringe, where the mass also begins.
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

/**
 * These locks lie on top of the filled mass and aren't clipped to it, so their ends can reach over
 * the forehead. For center and none the outline alone makes the edge, and nothing is added.
 */
function fringe(look: Look, dice: Dice): string {
  if (look.fringe === 'full') {
    return Array.from({ length: 13 }, (_, index) => {
      // The 13 locks run from -90 to 90 in steps of 15, and their tips land between -27 and -14.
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
          'fill-opacity=".94"',
        ),
      )
      .join('');
  }
  if (look.fringe === 'side') {
    // Each lock starts slightly further right and ends lower than the one before: the first runs
    // to 88,-10, the fourth to 103,26.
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

function falling(
  length: number,
  width: number,
  wave: number,
  dice: Dice,
): { mass: string; strands: string[] } {
  // Right half from the crown down to the middle of the lower edge. It is left open and uses
  // absolute M and C only, as mirrored has to read it; each half is closed along x = 0 at the end.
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
    `M104,20 C${122 + wave},70 ${126 - wave * 0.4},${length * 0.4} ${140 + wave},${length * 0.62} C${142 + wave},${length * 0.84} ${132 - wave},${length * 0.95} 118,${length} C108,${length + 9} 94,${length + 4} 84,${length - 12} ` +
    `C${90 - wave},${length * 0.82} ${76 - wave},${length * 0.66} ${84 - wave * 0.5},${length * 0.46} C${92},${length * 0.3} 106,70 102,20 Z`;
  const strands = Array.from({ length: 8 }, (_, index) => {
    const x = 88 + index * 7;
    // The strands are flipped point by point to match the mirrored outline; without that, the clip
    // would hide them on the left.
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

function sideWisps(look: Look): string {
  return [-1, 1]
    .map((sign) =>
      path(lock([sign * 98, -50], [sign * 112, 0], [sign * 108, 50], [sign * 92, 96], 11), look.hair),
    )
    .join('');
}

export function women(look: Look, pose: Pose, dice: Dice): Hair {
  const { mass, part } = frame(look);
  const front =
    filled('hairFront', mass, look.hair, crownStrands(part, dice), dice) +
    fringe(look, dice) +
    shine(look, pose);
  const dark = darker(look.hair, 0.28);
  const wave = look.hairStyle === 'wavy' ? 15 : 2;

  switch (look.hairStyle) {
    case 'bob': {
      // The seed picks a length from 128 to 164, so a person keeps hers in all pictures; a seed of
      // 6 gives 152.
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
      // The tail shows on the side away from the turn: a turn to the right puts it on the left.
      // With no turn it is on the right.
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
      // The bun goes into the back layer although it sits on the crown, because the front mass
      // then covers its lower part.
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
      // Long, wavy and any style not named above. A seed of 7 gives 352, and the locks over the
      // shoulders then end at 372 and 346, so that they aren't even.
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
