import type { Dice } from '../../members/dice.ts';
import { darker, lighter, mix } from '../color.ts';
import { path, round } from './shapes.ts';
import type { Look, Pose } from './types.ts';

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
export function filled(id: string, mass: string, color: string, strands: string[], dice: Dice): string {
  const tones = [darker(color, 0.35), darker(color, 0.2), lighter(color, 0.12), lighter(color, 0.24)];
  return (
    `<clipPath id="${id}"><path d="${mass}"/></clipPath>${path(mass, color)}<g clip-path="url(#${id})">` +
    strands
      .map((d, index) =>
        path(d, tones[index % 4] ?? color, `fill-opacity="${round(dice.between(1.2, 4)) / 10}"`),
      )
      .join('') +
    '</g>'
  );
}

/** Soft light on the crown, as smooth hair shows it. */
export function shine(look: Look, pose: Pose): string {
  const color = lighter(mix(look.hair, '#c99a78', 0.5), 0.3);
  return (
    `<radialGradient id="shine"><stop offset="0" stop-color="${color}" stop-opacity=".5"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
    `<ellipse cx="${round(-34 + pose.turn * 20)}" cy="-142" rx="66" ry="34" fill="url(#shine)" transform="rotate(-18 -34 -142)"/>`
  );
}
