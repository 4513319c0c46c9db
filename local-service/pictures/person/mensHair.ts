/*
 * Builds men's hair as a Hair of SVG strings. The style picks an outline and a point of spread,
 * strands are laid out for it, and filled clips them to the outline; sideburns, loose tufts and a
 * shine complete the front layer. The strands, the tufts and the strand opacities take their draws
 * from one dice in that order, so moving a draw can change the ones after it.
 */
import type { Dice } from '../../members/dice.ts';
import { darker, lighter, mix } from '../color.ts';
import { lock, path } from './shapes.ts';
import type { Point } from './shapes.ts';
import { filled, shine } from './strands.ts';
import type { Hair } from './strands.ts';
import type { HairStyle, Look, Pose } from './types.ts';

const ends = 'C126,-56 124,-194';

/** Masses of men's hair from ear to ear, and the point from which the strands spread. */
const menMasses: Partial<Record<HairStyle, { mass: string; from: Point; low: number }>> = {
  short: {
    from: [14, -186],
    low: -44,
    mass: `M105,6 ${ends} 0,-200 C-124,-194 -126,-56 -105,6 C-102,-16 -98,-36 -93,-58 C-60,-74 60,-74 93,-58 C98,-36 102,-16 105,6 Z`,
  },
  crop: {
    from: [6, -176],
    low: -80,
    mass: 'M102,-14 C122,-70 112,-186 0,-188 C-112,-186 -122,-70 -102,-14 C-98,-40 -94,-62 -88,-82 C-60,-94 60,-94 88,-82 C94,-62 98,-40 102,-14 Z',
  },
  sidePart: {
    from: [-52, -168],
    low: -60,
    mass: 'M105,4 C124,-50 130,-128 98,-170 C60,-216 -18,-214 -58,-184 C-120,-152 -124,-52 -105,4 C-103,-20 -100,-42 -94,-62 C-86,-90 -66,-112 -50,-124 C-34,-86 30,-62 92,-66 C100,-44 102,-20 105,4 Z',
  },
  centerPart: {
    from: [0, -184],
    low: -40,
    mass: `M-4,-118 C10,-92 34,-70 58,-56 C66,-50 74,-46 84,-34 C92,-28 98,-10 102,18 C112,30 118,22 120,4 C134,-60 128,-198 0,-204 C-126,-198 -134,-60 -120,4 C-118,24 -110,28 -102,14 C-98,-12 -92,-26 -82,-38 C-70,-46 -62,-52 -54,-60 C-34,-72 -14,-92 -4,-118 Z`,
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

export function men(look: Look, pose: Pose, dice: Dice): Hair {
  const { hair } = look;
  // Styles without an entry, such as long or bun, fall back to the short mass. The throw below
  // satisfies the Partial type, which can't tell that short is there.
  const style = menMasses[look.hairStyle] ?? menMasses.short;
  if (!style) throw new Error(`no hair of the style ${look.hairStyle}`);
  const { mass, from, low } = style;
  const strands = Array.from({ length: 26 }, (_, index) => {
    // Spreads the 26 strands evenly: index 0 gives -112 and index 25 gives 112.
    const x = (index / 25 - 0.5) * 2 * 112;
    if (look.hairStyle === 'swept')
      return lock([x * 0.86, -84], [x * 0.95, -130], [x + 6, -170], [x * 0.96 + 16, low], 15);
    // Curls are short hooks strewn over the mass at a random height, so from and low play no part
    // here.
    if (look.hairStyle === 'curly') {
      const y = dice.between(-176, -66);
      return lock([x, y], [x + 24, y - 20], [x + 34, y + 8], [x + 10, y + 16], 12);
    }
    // Outer strands reach down to 0 beside the ears; the others stop 6 below low, at -38 for short
    // and -74 for crop.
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
      ? Array.from({ length: 7 }, (_, index) => {
          const x = 88 - index * 25;
          // Tufts hang lower near the middle: for short, x = 88 ends around -52.8 and x = -12
          // around -45.2, each up to 14 off.
          const end = low - Math.abs(x) * 0.1 + dice.between(-14, 14);
          const tone = [hair, darker(hair, 0.12), lighter(hair, 0.04)][index % 3] ?? hair;
          return path(lock([x * 0.7 + 34, -154], [x + 30, -128], [x + 20, -92], [x - 16, end], 54), tone);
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
  // Sideburns come first so that the mass lies over their upper ends. The fringe field carries the
  // outline of the mass, which person hands on to face, and not the tufts of the local fringe.
  return {
    back: '',
    front: burns + filled('hairFront', mass, hair, strands, dice) + fringe + shine(look, pose),
    over: '',
    fringe: mass,
  };
}
