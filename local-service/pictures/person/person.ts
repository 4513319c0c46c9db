import { clothes, neck } from './clothes.ts';
import { face } from './face.ts';
import { hair } from './hair.ts';
import type { Light } from '../scenes/types.ts';
import type { Look, Outfit, Pose } from './types.ts';

/** A person from the crown to below the waist; 0,0 lies between the eyes. */
export function person(look: Look, pose: Pose, outfit: Outfit, light: Light): string {
  const { back, front, over, fringe } = hair(look, pose, outfit.scarf ?? outfit.accent);
  const lean = `rotate(${pose.tilt} 0 150)`;
  // The half of the face and the clothes that is turned away from the light.
  const dusk =
    `<linearGradient id="dusk" x1="${light.from < 0 ? 0 : 1}" y1=".2" x2="${light.from < 0 ? 1 : 0}" y2=".5">` +
    `<stop offset=".42" stop-color="${light.shade}" stop-opacity="0"/><stop offset="1" stop-color="${light.shade}" stop-opacity=".42"/></linearGradient>`;
  return (
    dusk +
    `<g transform="${lean}">${back}</g>` +
    `<g transform="translate(0 -16)">${neck(look)}${clothes(look, outfit)}</g>` +
    `<g transform="${lean}">${face(look, pose, fringe)}${front}</g>` +
    over
  );
}
