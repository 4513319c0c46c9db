import type { Light } from '../scenes/types.ts';
import { headFromBehind } from './behind.ts';
import { clothes, neck } from './clothes.ts';
import { face } from './face.ts';
import { hair } from './hair.ts';
import { hands } from './hands.ts';
import { round } from './shapes.ts';
import type { Look, Outfit, Pose } from './types.ts';

/** A person from the crown to below the waist; 0,0 lies between the eyes. */
export function person(look: Look, pose: Pose, outfit: Outfit, light: Light): string {
  // The half of the face and the clothes that is turned away from the light.
  const dusk =
    `<linearGradient id="dusk" x1="${light.from < 0 ? 0 : 1}" y1=".2" x2="${light.from < 0 ? 1 : 0}" y2=".5">` +
    `<stop offset=".42" stop-color="${light.shade}" stop-opacity="0"/><stop offset="1" stop-color="${light.shade}" stop-opacity=".42"/></linearGradient>`;
  const lean = `rotate(${round(pose.tilt)} 0 150)`;
  const raise = look.sex === 'male' ? -34 : -16;
  // Shoulders follow the head half of the way: narrower, and one lower than the other.
  const twist = `translate(${round(-pose.turn * 10)} ${raise}) translate(0 200) skewY(${round(pose.turn * 3.4)}) scale(${round((1 - Math.abs(pose.turn) * 0.09) * 100) / 100} 1) translate(0 -200)`;
  const scarf = outfit.scarf ?? outfit.accent;

  if (pose.back) {
    const plain: Outfit = { ...outfit, scarf: null };
    return `${dusk}<g transform="${twist}">${neck(look)}${clothes(look, plain, true)}</g><g transform="${lean}">${headFromBehind(look, scarf)}</g>`;
  }
  const { back, front, over, fringe } = hair(look, pose, scarf);
  return (
    dusk +
    `<g transform="${lean}">${back}</g>` +
    `<g transform="${twist}">${neck(look)}${clothes(look, outfit, false)}</g>` +
    `<g transform="${lean}">${face(look, pose, fringe)}${front}</g>` +
    over +
    `<g transform="${twist}">${hands(look, pose, outfit)}</g>`
  );
}
