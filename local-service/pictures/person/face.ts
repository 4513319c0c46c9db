import { darker, lighter, mix } from '../color.ts';
import { line, path, round } from './shapes.ts';
import type { Look, Pose } from './types.ts';

/** Outline of the head without hair; 0,0 lies between the eyes. */
export function headOutline(look: Look, turn: number): string {
  const w = 104 * look.faceWidth;
  const jaw = 60 + look.jaw * 22;
  const chin = 20 + look.jaw * 14;
  const s = turn * 9;
  const bottom = look.sex === 'male' ? 158 : 150;
  return (
    `M${-w},-30 C${-w - 1},26 ${round(-w * 0.95 + s * 0.3)},62 ${round(-jaw + s * 0.7)},104 ` +
    `C${round(-jaw * 0.72 + s)},132 ${round(-chin + s)},${bottom} ${s},${bottom} ` +
    `C${round(chin + s)},${bottom} ${round(jaw * 0.72 + s)},132 ${round(jaw + s * 0.7)},104 ` +
    `C${round(w * 0.95 + s * 0.3)},62 ${w + 1},26 ${w},-30 C${w},-124 58,-172 0,-172 C-58,-172 ${-w},-124 ${-w},-30 Z`
  );
}

function eye(look: Look, pose: Pose, side: -1 | 1): string {
  const ink = darker(look.hair, 0.45);
  const far = side === Math.sign(pose.turn) ? 1 - Math.abs(pose.turn) * 0.16 : 1;
  const size = look.eyeSize * (look.sex === 'female' ? 1.14 : 0.96);
  const x = side * 49 + pose.turn * 17;
  const lash = look.sex === 'female' ? 5.4 : 4.2;
  const place = `translate(${round(x)} 14) scale(${round(side * far * size * 100) / 100} ${size}) rotate(${round(-look.eyeTilt * 4)})`;

  if (pose.expression === 'closed' || pose.expression === 'laugh') {
    const arc = pose.expression === 'laugh' ? 'M-22,7 C-12,-9 12,-10 24,5' : 'M-22,0 C-10,9 12,10 24,-1';
    const lashes = look.sex === 'female' ? line('M22,3 L30,-1', ink, 3) : '';
    return `<g transform="${place}">${line(arc, ink, lash)}${lashes}</g>`;
  }

  const open = pose.expression === 'calm' ? 1 : 0.9;
  const white = `M-23,4 C-14,${-13 * open} 10,${-16 * open} 25,-1 C16,12 -10,14 -23,4 Z`;
  const clip = `eye${side > 0 ? 'R' : 'L'}`;
  const iris = mix('#3a2218', look.hair, 0.35);
  const look2 = side * pose.gaze * 6;
  return (
    `<g transform="${place}"><clipPath id="${clip}"><path d="${white}"/></clipPath>` +
    path(white, mix('#fffaf5', look.skin, 0.18)) +
    `<g clip-path="url(#${clip})"><ellipse cx="${1 + look2}" cy="-1" rx="12.5" ry="13.5" fill="${iris}"/>` +
    `<ellipse cx="${1 + look2}" cy="-1" rx="6.5" ry="7.5" fill="#120b0c"/>` +
    `<ellipse cx="${1 + look2}" cy="6" rx="8" ry="4" fill="${lighter(iris, 0.35)}" opacity=".55"/>` +
    `<path d="M-25,-16 L28,-18 L28,-7 C10,-15 -12,-12 -25,4 Z" fill="#2b1a20" opacity=".22"/></g>` +
    `<circle cx="${round(1 + look2 + side * 4.5)}" cy="-6" r="3" fill="#fff" opacity=".95"/>` +
    line(`M-24,5 C-14,${-13 * open} 10,${-17 * open} 27,-2`, ink, lash) +
    (look.sex === 'female' ? line('M25,-3 L32,-8', ink, 3.2) : '') +
    line('M-20,-9 C-10,-22 12,-24 27,-12', darker(look.skin, 0.42), 1.8, 0.6) +
    line('M-8,13 C2,15 14,13 21,6', darker(look.skin, 0.45), 1.6, 0.5) +
    '</g>'
  );
}

function brow(look: Look, pose: Pose, side: -1 | 1): string {
  const color = mix(look.hair, look.skin, 0.16);
  const weight = (look.sex === 'female' ? 6.5 : 10) * look.browWeight;
  const lift = pose.expression === 'laugh' || pose.expression === 'grin' ? -5 : 0;
  const x = side * 50 + pose.turn * 16;
  return (
    `<g transform="translate(${round(x)} ${-26 + lift}) scale(${side} 1)">` +
    path(
      `M-27,${round(weight * 0.1)} C-12,${round(-weight * 0.9)} 10,${round(-weight - 2)} 31,5 C12,${round(-weight * 0.1)} -8,${round(weight * 0.1)} -26,${round(weight * 0.85)} Z`,
      color,
      'opacity=".88"',
    ) +
    '</g>'
  );
}

function mouth(look: Look, pose: Pose): string {
  const x = pose.turn * 21;
  const lip = look.lip;
  const deep = darker(lip, 0.45);
  const parts: Record<Pose['expression'], string> = {
    smile:
      path('M-25,-2 C-14,-5 -6,-8 0,-5 C6,-8 14,-5 25,-2 C14,13 -14,13 -25,-2 Z', lip, 'opacity=".85"') +
      line('M-29,-5 C-16,5 16,5 29,-5', deep, 3),
    calm:
      path('M-20,0 C-11,-5 -5,-7 0,-4 C5,-7 11,-5 20,0 C11,11 -11,11 -20,0 Z', lip, 'opacity=".85"') +
      line('M-21,0 C-8,3 8,3 21,0', deep, 2.6),
    closed:
      path('M-22,-1 C-12,-5 -5,-7 0,-4 C5,-7 12,-5 22,-1 C12,11 -12,11 -22,-1 Z', lip, 'opacity=".85"') +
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
  return `<g transform="translate(${round(x)} 98)">${parts[pose.expression]}${line('M-9,21 C-3,23 3,23 9,21', darker(look.skin, 0.4), 2.4, 0.28)}</g>`;
}

function glasses(look: Look, pose: Pose): string {
  if (look.glasses === 'none') return '';
  const frame = look.seed % 3 === 0 ? '#8a6a45' : '#2a2426';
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

/** `fringe` is the mass of hair over the forehead, which throws a shadow on it. */
export function face(look: Look, pose: Pose, fringe: string): string {
  const { skin } = look;
  const turn = pose.turn;
  const shade = mix(darker(skin, 0.3), '#b4524a', 0.25);
  const outline = headOutline(look, turn);
  const ear = (side: -1 | 1) => {
    const x = side * 103 * look.faceWidth - turn * 7;
    return (
      `<ellipse cx="${round(x)}" cy="28" rx="17" ry="31" fill="${darker(skin, 0.1)}" transform="rotate(${side * 7} ${round(x)} 28)"/>` +
      line(
        `M${round(x + side * 5)},10 C${round(x + side * 12)},22 ${round(x + side * 4)},36 ${round(x)},46`,
        shade,
        3,
        0.5,
      ) +
      (look.earrings
        ? `<circle cx="${round(x)}" cy="64" r="6.5" fill="#f3d9a0"/><circle cx="${round(x - 1.5)}" cy="62" r="2.4" fill="#fff"/>`
        : '')
    );
  };
  const cheek = (side: -1 | 1) =>
    `<ellipse cx="${round(side * 62 + turn * 16)}" cy="62" rx="38" ry="25" fill="url(#blush)"/>`;
  const nose = turn * 30;
  const noseSide = turn < 0 ? -1 : 1;
  const lines =
    look.age > 44
      ? line(`M${-44 + nose * 0.6},68 C-52,82 -52,90 -47,102`, shade, 2.6, 0.35) +
        line(`M${44 + nose * 0.6},68 C52,82 52,90 47,102`, shade, 2.6, 0.35)
      : '';
  return (
    `<defs><radialGradient id="blush"><stop offset="0" stop-color="#ee6f62" stop-opacity="${look.sex === 'female' ? 0.34 : 0.17}"/><stop offset="1" stop-color="#ee6f62" stop-opacity="0"/></radialGradient>` +
    `<linearGradient id="faceTone" x1="0" y1="0" x2="0" y2="1"><stop offset=".2" stop-color="${lighter(skin, 0.1)}"/><stop offset="1" stop-color="${darker(skin, 0.07)}"/></linearGradient>` +
    `<clipPath id="headClip"><path d="${outline}"/></clipPath></defs>` +
    ear(-1) +
    ear(1) +
    path(outline, 'url(#faceTone)') +
    path(outline, 'url(#dusk)') +
    `<g clip-path="url(#headClip)">` +
    cheek(-1) +
    cheek(1) +
    (fringe && path(fringe, shade, 'transform="translate(0 13)" opacity=".38" fill-rule="evenodd"')) +
    (look.stubble
      ? `<path d="M-104,40 C-80,70 -52,78 -32,78 C-14,74 14,74 32,78 C52,78 80,70 104,40 L104,170 L-104,170 Z" fill="${mix(look.hair, skin, 0.3)}" opacity=".17"/>`
      : '') +
    '</g>' +
    `<g transform="translate(0 -5) scale(1.1)">` +
    path(
      `M${round(nose - 13)},62 C${round(nose - 7)},69 ${round(nose + 7)},69 ${round(nose + 13)},62 C${round(nose + 9)},74 ${round(nose - 9)},74 ${round(nose - 13)},62 Z`,
      shade,
      'opacity=".5"',
    ) +
    line(
      `M${round(nose * 0.5 - noseSide * 6)},14 C${round(nose * 0.7 - noseSide * 5)},34 ${round(nose - noseSide * 12)},48 ${round(nose - noseSide * 14)},60`,
      shade,
      3,
      0.2,
    ) +
    `<ellipse cx="${round(nose + 1)}" cy="52" rx="5" ry="7" fill="#fff" opacity=".28"/>` +
    lines +
    mouth(look, pose) +
    eye(look, pose, -1) +
    eye(look, pose, 1) +
    brow(look, pose, -1) +
    brow(look, pose, 1) +
    (look.mole === null
      ? ''
      : `<circle cx="${round(look.mole + turn * 18)}" cy="${look.mole > 0 ? 78 : 36}" r="2.8" fill="${darker(skin, 0.65)}"/>`) +
    glasses(look, pose) +
    '</g>'
  );
}
