/*
 * Draws the back of the head as SVG markup, with either a headscarf or a tapered mass of hair. For
 * hair, style and sex set length, width and taper; these shape one outline that serves both as the
 * fill and as the clip for translucent strands.
 */
import { Dice } from '../../members/dice.ts';
import { darker, lighter, mix } from '../color.ts';
import { lock, path, round } from './shapes.ts';
import type { Look } from './types.ts';

const long: readonly string[] = ['long', 'wavy'];

/** The head from behind; hair that falls over the back belongs over the clothes. */
export function headFromBehind(look: Look, scarf: string): string {
  // The offset gives these strands a different seed from the hair function, which uses look.seed
  // itself.
  const dice = new Dice(look.seed + 1);
  if (look.hairStyle === 'hijab') {
    return (
      path(
        'M0,-206 C-110,-206 -140,-110 -132,-10 C-128,90 -150,170 -206,236 C-150,330 150,330 206,236 C150,170 128,90 132,-10 C140,-110 110,-206 0,-206 Z',
        scarf,
      ) +
      path(
        'M-30,-190 C-90,-60 -70,120 -130,270 C-60,150 -50,-20 -30,-190 Z',
        darker(scarf, 0.3),
        'fill-opacity=".35"',
      ) +
      path(
        'M50,-180 C100,-40 70,130 110,280 C40,150 50,-20 50,-180 Z',
        lighter(scarf, 0.4),
        'fill-opacity=".3"',
      )
    );
  }
  const length = long.includes(look.hairStyle)
    ? 330
    : look.hairStyle === 'bob'
      ? 140
      : look.sex === 'female'
        ? 92
        : 84;
  const w = look.sex === 'female' && length > 100 ? 134 : 112;
  // Share of the width left at the hem: a woman's long hair ends near 134 * 0.86 = 115 from the
  // middle, a man's short hair near 112 * 0.66 = 74.
  const taper = length > 100 ? 0.86 : look.sex === 'male' ? 0.66 : 0.6;
  const ears = [-1, 1]
    .map((side) => `<ellipse cx="${side * 106}" cy="28" rx="15" ry="28" fill="${darker(look.skin, 0.08)}"/>`)
    .join('');
  const mass =
    `M0,-202 C-112,-202 -134,-110 -${w - 10},-10 C-${w + 4},${round(length * 0.4)} -${w},${round(length * 0.8)} -${round(w * taper)},${length} ` +
    `C-60,${length + (length > 100 ? 46 : 16)} 60,${length + (length > 100 ? 46 : 16)} ${round(w * taper)},${length} C${w},${round(length * 0.8)} ${w + 4},${round(length * 0.4)} ${w - 10},-10 C134,-110 112,-202 0,-202 Z`;
  // x runs evenly from -w, over 0 at index 8, to w. Strands that reach past the outline are cut by
  // the clip.
  const strands = Array.from({ length: 17 }, (_, index) => {
    const x = (index / 16 - 0.5) * 2 * w;
    const tone = index % 2 ? darker(look.hair, 0.25) : lighter(mix(look.hair, '#b98a6a', 0.2), 0.12);
    return path(
      lock(
        [x * 0.2, -190],
        [x * 0.9, -150],
        [x * 1.08, length * 0.3],
        [x, length + 12],
        dice.between(10, 30),
      ),
      tone,
      'fill-opacity=".2"',
    );
  }).join('');
  const knot =
    look.hairStyle === 'bun'
      ? `<circle cx="0" cy="-150" r="62" fill="${lighter(look.hair, 0.06)}"/>`
      : look.hairStyle === 'ponytail'
        ? path('M-34,-90 C-60,40 -46,180 0,270 C46,180 60,40 34,-90 Z', lighter(look.hair, 0.07))
        : '';
  // Ears come first so the hair overlaps them. The knot stays outside the clip because a ponytail
  // hangs to 270, far below its hair length of 92.
  return `${ears}<clipPath id="behind"><path d="${mass}"/></clipPath>${path(mass, look.hair)}<g clip-path="url(#behind)">${strands}</g>${knot}`;
}
