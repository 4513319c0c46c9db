/*
 * Draws the scarf as SVG path strings for the layers of a Hair. The back panel lies behind the
 * neck, the hood frames the face in front, and the drape lies over the clothes. Hood and drape are
 * full-colour shapes with translucent folds in lighter and darker tones on top, so a change to a
 * shape's outline has to be followed in its folds.
 */
import { darker, lighter } from '../color.ts';
import { path, round } from './shapes.ts';
import type { Hair } from './strands.ts';
import type { Pose } from './types.ts';

/** A scarf around head and neck, in folds that meet under the chin. */
export function hijab(color: string, pose: Pose): Hair {
  const shade = darker(color, 0.2);
  const light = lighter(color, 0.25);
  // Only the lower edge of the face opening follows the turn. A turn of 0.5 gives 4, which moves
  // its corners from 46 and -46 to 50 and -42.
  const s = round(pose.turn * 8);
  const fold = (d: string, tone: string, opacity: number) => path(d, tone, `fill-opacity="${opacity}"`);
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
        'fill-opacity=".8"',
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
