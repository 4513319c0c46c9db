/*
 * Draws eyes, brows, mouth and glasses as separate SVG groups around the middle of the face.
 * Proportions come from the look; expression, gaze and sideways shift come from the pose. Eyes and
 * brows are written once for the right side and flipped through a negative horizontal scale, so
 * inside such a group positive x points outwards.
 */
import { darker, lighter, mix } from '../color.ts';
import { line, path, round } from './shapes.ts';
import type { Look, Pose } from './types.ts';

export function eye(look: Look, pose: Pose, side: -1 | 1): string {
  const ink = darker(look.hair, 0.45);
  // The eye on the side the head turns to gets narrower: a turn of 0.5 gives 0.92. At 0 the sign
  // is 0 and matches neither side.
  const far = side === Math.sign(pose.turn) ? 1 - Math.abs(pose.turn) * 0.16 : 1;
  const size = look.eyeSize * (look.sex === 'female' ? 1.14 : 0.96);
  const x = side * (49 + look.eyeGap) + pose.turn * 17;
  const female = look.sex === 'female';
  const lash = female ? 5.2 : 3.6;
  // The horizontal factor is multiplied by 100 before rounding and divided afterwards to keep its
  // decimals. Because of the flip, a positive tilt raises the outer corner of both eyes.
  const place = `translate(${round(x)} 14) scale(${round(side * far * size * 100) / 100} ${size}) rotate(${round(-look.eyeTilt * 4)})`;

  // Both expressions are drawn as a lid line without an iris, so eyeOpen and gaze have no effect
  // on them.
  if (pose.expression === 'closed' || pose.expression === 'laugh') {
    const arc = pose.expression === 'laugh' ? 'M-22,7 C-12,-9 12,-10 24,5' : 'M-22,0 C-10,9 12,10 24,-1';
    const lashes = look.sex === 'female' ? line('M22,3 L30,-1', ink, 3) : '';
    return `<g transform="${place}">${line(arc, ink, lash)}${lashes}</g>`;
  }

  // Smile and grin narrow the eye to 0.9. A woman with eyeOpen 1 gets 0.936 when smiling and 1.04
  // when calm.
  const open = look.eyeOpen * (pose.expression === 'calm' ? 1 : 0.9) * (female ? 1.04 : 0.82);
  const white = `M-23,4 C-14,${round(-13 * open)} 10,${round(-16 * open)} 25,-1 C16,12 -10,14 -23,4 Z`;
  // Each eye needs its own clip id, as both end up in one picture.
  const clip = `eye${side > 0 ? 'R' : 'L'}`;
  const iris = mix('#3a2218', look.hair, 0.35);
  // Multiplying by side undoes the flip, so both irises move the same way: for the left eye a gaze
  // of 1 gives -6, which the mirrored group shows as +6.
  const aside = side * pose.gaze * 6;
  return (
    `<g transform="${place}"><clipPath id="${clip}"><path d="${white}"/></clipPath>` +
    path(white, mix('#fffaf5', look.skin, 0.18)) +
    `<g clip-path="url(#${clip})"><ellipse cx="${1 + aside}" cy="-1" rx="12.5" ry="13.5" fill="${iris}"/>` +
    `<ellipse cx="${1 + aside}" cy="-1" rx="6.5" ry="7.5" fill="#120b0c"/>` +
    `<ellipse cx="${1 + aside}" cy="6" rx="8" ry="4" fill="${lighter(iris, 0.35)}" fill-opacity=".55"/>` +
    `<path d="M-25,-16 L28,-18 L28,-7 C10,-15 -12,-12 -25,4 Z" fill="#2b1a20" fill-opacity=".22"/></g>` +
    `<circle cx="${round(1 + aside + side * 4.5)}" cy="-6" r="3" fill="#fff" fill-opacity=".95"/>` +
    line(`M-24,5 C-14,${round(-13 * open)} 10,${round(-17 * open)} 27,-2`, ink, lash) +
    (look.sex === 'female' ? line('M25,-3 L32,-8', ink, 3.2) : '') +
    (look.lidFold
      ? line(
          `M-20,-9 C-10,${round(-22 * open)} 12,${round(-24 * open)} 27,-12`,
          darker(look.skin, 0.42),
          1.8,
          0.6,
        )
      : '') +
    line('M-8,13 C2,15 14,13 21,6', darker(look.skin, 0.45), 1.6, 0.5) +
    '</g>'
  );
}

export function brow(look: Look, pose: Pose, side: -1 | 1): string {
  const color = mix(look.hair, look.skin, 0.16);
  const female = look.sex === 'female';
  const weight = (female ? 6.5 : 11.5) * look.browWeight;
  const arch = look.browArch * (female ? 5 : 3);
  // Negative y is up, so laughing and grinning raise the brows by 5.
  const lift = pose.expression === 'laugh' || pose.expression === 'grin' ? -5 : 0;
  const x = side * (50 + look.eyeGap) + pose.turn * 16;
  return (
    `<g transform="translate(${round(x)} ${(female ? -26 : -21) + lift}) scale(${side} 1)">` +
    path(
      `M-27,${round(weight * 0.1)} C-12,${round(-weight * 0.9)} 10,${round(-weight - 2 - arch)} 31,${round(5 - arch * 0.4)} C12,${round(-weight * 0.1 - arch)} -8,${round(weight * 0.1)} -26,${round(weight * 0.85)} Z`,
      color,
      'fill-opacity=".88"',
    ) +
    '</g>'
  );
}

export function mouth(look: Look, pose: Pose): string {
  const x = pose.turn * 21;
  const lip = look.lip;
  const deep = darker(lip, 0.45);
  // All five drawings are built and one is picked below; the Record type makes a new expression
  // without an entry fail to compile.
  const parts: Record<Pose['expression'], string> = {
    smile:
      path('M-25,-2 C-14,-5 -6,-8 0,-5 C6,-8 14,-5 25,-2 C14,13 -14,13 -25,-2 Z', lip, 'fill-opacity=".85"') +
      line('M-29,-5 C-16,5 16,5 29,-5', deep, 3),
    calm:
      path('M-20,0 C-11,-5 -5,-7 0,-4 C5,-7 11,-5 20,0 C11,11 -11,11 -20,0 Z', lip, 'fill-opacity=".85"') +
      line('M-21,0 C-8,3 8,3 21,0', deep, 2.6),
    closed:
      path('M-22,-1 C-12,-5 -5,-7 0,-4 C5,-7 12,-5 22,-1 C12,11 -12,11 -22,-1 Z', lip, 'fill-opacity=".85"') +
      line('M-26,-4 C-14,4 14,4 26,-4', deep, 2.8),
    grin:
      path('M-33,-9 C-18,-6 18,-6 33,-9 C28,17 -28,17 -33,-9 Z', deep) +
      path('M-29,-7 C-16,-4.5 16,-4.5 29,-7 C25,7 -25,7 -29,-7 Z', '#fffaf4') +
      line('M-33,-9 C-28,17 28,17 33,-9', lip, 4, 0.9),
    laugh:
      path('M-34,-11 C-18,-8 18,-8 34,-11 C31,27 -31,27 -34,-11 Z', darker(lip, 0.6)) +
      path('M-30,-9 C-16,-6.5 16,-6.5 30,-9 C27,3 -27,3 -30,-9 Z', '#fffaf4') +
      path('M-17,13 C-8,6 8,6 17,13 C8,20 -8,20 -17,13 Z', mix(lip, '#ff9a90', 0.4)) +
      line('M-34,-11 C-31,27 31,27 34,-11', lip, 4, 0.8),
  };
  return `<g transform="translate(${round(x)} 98) scale(${round(look.mouthWidth * 100) / 100} 1)">${parts[pose.expression]}${line('M-9,21 C-3,23 3,23 9,21', darker(look.skin, 0.4), 2.4, 0.28)}</g>`;
}

export function glasses(look: Look, pose: Pose): string {
  if (look.glasses === 'none') return '';
  // Derived from the seed, so a member keeps the same frame: 9 gives the brown one, 10 the dark
  // one.
  const frame = look.seed % 3 === 0 ? '#8a6a45' : '#2a2426';
  // Same shift as the eyes, so the lenses stay over them, while the outer ends of the arms remain
  // fixed at 102.
  const x = pose.turn * 17;
  const lens = (side: number) =>
    look.glasses === 'round'
      ? `<circle cx="${side * 50}" cy="16" r="35"/>`
      : `<rect x="${side * 50 - 37}" y="-11" width="74" height="52" rx="15"/>`;
  return (
    `<g transform="translate(${round(x)} 0)" fill="#fff" fill-opacity=".1" stroke="${frame}" stroke-width="4.5">${lens(-1)}${lens(1)}` +
    `<path d="M-15,10 C-6,3 6,3 15,10" fill="none"/></g>` +
    line(`M${round(-87 + x)},8 L-102,4`, frame, 4.5) +
    line(`M${round(87 + x)},8 L102,4`, frame, 4.5)
  );
}
