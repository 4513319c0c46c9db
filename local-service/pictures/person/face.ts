/*
 * Builds the front of the head as SVG, from the ears to the glasses. face computes the outline,
 * paints ears, toned skin, blush, fringe shadow and beard, and then places nose, mouth, eyes and
 * brows in a slightly enlarged group. pose.turn imitates a turned head by shifting parts sideways
 * by different amounts.
 */
import { darker, lighter, mix } from '../color.ts';
import { brow, eye, glasses, mouth } from './features.ts';
import { line, path, round } from './shapes.ts';
import type { Look, Pose } from './types.ts';

/** Outline of the head without hair; 0,0 lies between the eyes. */
function headOutline(look: Look, turn: number): string {
  const w = 104 * look.faceWidth;
  // look.jaw moves the jaw's half-width from 60 at 0 to 85 at 1, and the chin's below from 20 to
  // 37; a value of 0.4 gives 70 and 26.8.
  const jaw = 60 + look.jaw * 25;
  const chin = 20 + look.jaw * 17;
  // The shift is applied in full at the chin, 0.7 of it at the jaw and 0.3 at the cheeks, while
  // the skull stays put.
  const s = turn * 9;
  const bottom = look.sex === 'male' ? 157 : 150;
  return (
    `M${-w},-30 C${-w - 1},26 ${round(-w * 0.95 + s * 0.3)},62 ${round(-jaw + s * 0.7)},104 ` +
    `C${round(-jaw * 0.72 + s)},132 ${round(-chin + s)},${bottom} ${s},${bottom} ` +
    `C${round(chin + s)},${bottom} ${round(jaw * 0.72 + s)},132 ${round(jaw + s * 0.7)},104 ` +
    `C${round(w * 0.95 + s * 0.3)},62 ${w + 1},26 ${w},-30 C${w},-124 58,-172 0,-172 C-58,-172 ${-w},-124 ${-w},-30 Z`
  );
}

function goatee(look: Look, turn: number): string {
  const color = mix(look.hair, look.skin, 0.25);
  // Same factor as in mouth, so the beard follows the lips when the head turns.
  const x = round(turn * 21);
  return (
    `<g transform="translate(${x} 0)" opacity=".75">` +
    path('M-34,94 C-20,82 -8,84 0,88 C8,84 20,82 34,94 C20,92 8,92 0,94 C-8,92 -20,92 -34,94 Z', color) +
    path('M-24,132 C-14,126 14,126 24,132 C22,152 10,160 0,160 C-10,160 -22,152 -24,132 Z', color) +
    '</g>'
  );
}

/** `fringe` is the mass of hair over the forehead, which throws a shadow on it. */
export function face(look: Look, pose: Pose, fringe: string): string {
  const { skin } = look;
  const turn = pose.turn;
  const shade = mix(darker(skin, 0.3), '#b4524a', 0.25);
  const outline = headOutline(look, turn);
  // Ears move against the turn while the features move with it, which makes the head seem to
  // rotate.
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
  // The nose shifts furthest, 30 against 21 for the mouth and 17 for the eyes, as the part nearest
  // to the viewer.
  const nose = turn * 30;
  const noseSide = turn < 0 ? -1 : 1;
  const lines =
    look.age > 44
      ? line(`M${-44 + nose * 0.6},68 C-52,82 -52,90 -47,102`, shade, 2.6, 0.35) +
        line(`M${44 + nose * 0.6},68 C52,82 52,90 47,102`, shade, 2.6, 0.35)
      : '';
  // Ears precede the head so its edge covers them. Blush, fringe shadow and beard sit inside the
  // clip and cannot spill past the outline; stubble also lies beneath a goatee. The last group is
  // scaled by 1.1 and raised by 5, so the mouth's y of 98 lands at 98 * 1.1 - 5 = 102.8. Glasses
  // close that group to lie over eyes and brows.
  return (
    `<defs><radialGradient id="blush"><stop offset="0" stop-color="#ee6f62" stop-opacity="${look.sex === 'female' ? 0.34 : 0.17}"/><stop offset="1" stop-color="#ee6f62" stop-opacity="0"/></radialGradient>` +
    `<linearGradient id="faceTone" x1="0" y1="0" x2="0" y2="1"><stop offset=".2" stop-color="${lighter(skin, 0.1)}"/><stop offset="1" stop-color="${darker(skin, 0.07)}"/></linearGradient>` +
    `<linearGradient id="stubble" x1="0" y1="0" x2="0" y2="1"><stop offset=".1" stop-color="${look.hair}" stop-opacity="0"/><stop offset=".6" stop-color="${look.hair}" stop-opacity=".2"/></linearGradient>` +
    `<clipPath id="headClip"><path d="${outline}"/></clipPath></defs>` +
    ear(-1) +
    ear(1) +
    path(outline, 'url(#faceTone)') +
    path(outline, 'url(#dusk)') +
    `<g clip-path="url(#headClip)">` +
    cheek(-1) +
    cheek(1) +
    (fringe && path(fringe, shade, 'transform="translate(0 13)" fill-opacity=".38" fill-rule="evenodd"')) +
    (look.beard !== 'none' ? `<path d="M-104,20 L104,20 L104,170 L-104,170 Z" fill="url(#stubble)"/>` : '') +
    (look.beard === 'goatee' ? goatee(look, turn) : '') +
    '</g>' +
    `<g transform="translate(0 -5) scale(1.1)">` +
    path(
      `M${round(nose - 13)},62 C${round(nose - 7)},69 ${round(nose + 7)},69 ${round(nose + 13)},62 C${round(nose + 9)},74 ${round(nose - 9)},74 ${round(nose - 13)},62 Z`,
      shade,
      'fill-opacity=".5"',
    ) +
    line(
      `M${round(nose * 0.5 - noseSide * 6)},14 C${round(nose * 0.7 - noseSide * 5)},34 ${round(nose - noseSide * 12)},48 ${round(nose - noseSide * 14)},60`,
      shade,
      3,
      0.2,
    ) +
    `<ellipse cx="${round(nose + 1)}" cy="52" rx="5" ry="7" fill="#fff" fill-opacity=".16"/>` +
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
