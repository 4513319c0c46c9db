/*
 * Draws raised arms and what they hold. hands picks a drawing by pose.hands and stacks it from
 * back to front: forearms, then the object, then grip with the fingers closing over it; the peace
 * sign uses its own sleeve and single fingers instead. A side of -1 or 1 multiplies x, so one set
 * of coordinates serves both arms. Positions of wrist, object and grip are separate numbers that
 * have to be changed together.
 */
import { darker, lighter, mix } from '../color.ts';
import { line, path, round } from './shapes.ts';
import type { Look, Outfit, Pose } from './types.ts';

/** A finger as a rounded bar from its knuckle. */
function finger(x: number, y: number, length: number, turn: number, skin: string, thick = 19): string {
  // The bar starts at the knuckle and points right at a turn of 0; negative turns lift it, -90
  // being straight up. The nail is placed from the length, so it stays near the tip.
  return (
    `<g transform="translate(${round(x)} ${round(y)}) rotate(${round(turn)})">` +
    `<rect x="0" y="${-thick / 2}" width="${length}" height="${thick}" rx="${thick / 2}" fill="${skin}"/>` +
    `<path d="M8,${thick / 2 - 1} L${length - 9},${thick / 2 - 1}" stroke="${darker(skin, 0.3)}" stroke-width="2.4" stroke-linecap="round" stroke-opacity=".45"/>` +
    `<ellipse cx="${length - 8}" cy="-1" rx="5" ry="4.6" fill="${lighter(mix(skin, '#f0a098', 0.3), 0.3)}" fill-opacity=".7"/></g>`
  );
}

/** A forearm in its sleeve, from the elbow at the picture's edge to the wrist. */
function forearm(side: -1 | 1, wristX: number, wristY: number, outfit: Outfit, look: Look): string {
  const bare = outfit.garment === 'dress' || outfit.garment === 'tee';
  const tone = bare ? darker(look.skin, 0.04) : lighter(outfit.color, 0.05);
  const x = (value: number) => round(side * value);
  // Goes from the wrist along the outer edge to the elbow, down to 900 and back up the inner edge.
  // The stroke below repeats that last curve, so the two must match.
  const d =
    `M${x(wristX - 14)},${wristY - 20} C${x(wristX + 60)},${wristY + 24} ${x(210)},${wristY + 110} ${x(262)},${wristY + 190} ` +
    `L${x(250)},900 L${x(120)},900 C${x(150)},${wristY + 250} ${x(wristX + 30)},${wristY + 130} ${x(wristX - 34)},${wristY + 42} Z`;
  return (
    path(d, tone) +
    line(
      `M${x(120)},900 C${x(150)},${wristY + 250} ${x(wristX + 30)},${wristY + 130} ${x(wristX - 34)},${wristY + 42}`,
      darker(tone, 0.4),
      4,
      0.4,
    ) +
    (bare
      ? ''
      : line(
          `M${x(wristX - 12)},${wristY - 18} L${x(wristX - 32)},${wristY + 40}`,
          lighter(outfit.color, 0.2),
          12,
          0.9,
        ))
  );
}

function raisedSleeve(look: Look, outfit: Outfit): string {
  const bare = outfit.garment === 'dress' || outfit.garment === 'tee';
  const tone = bare ? darker(look.skin, 0.04) : lighter(outfit.color, 0.06);
  // Written for the right arm only, with its upper end at y 240, where the palm of the peace sign
  // overlaps it.
  return (
    path('M142,240 L204,240 C226,350 262,470 272,900 L150,900 C156,500 138,360 142,240 Z', tone) +
    line('M142,262 C140,360 156,500 150,900', darker(tone, 0.4), 4, 0.4) +
    (bare ? '' : line('M146,262 L204,262', lighter(outfit.color, 0.22), 13))
  );
}

function grip(side: -1 | 1, x: number, y: number, look: Look, reach = 52): string {
  const skin = darker(look.skin, 0.02);
  const hand = `<ellipse cx="${side * (x + 16)}" cy="${y + 30}" rx="36" ry="48" fill="${darker(skin, 0.06)}" transform="rotate(${side * -16} ${side * (x + 16)} ${y + 30})"/>`;
  // Fingers lie 19 apart, equal to their default thickness, so they touch. With reach 52 the
  // lengths are 46, 51, 48 and 43. The right hand starts from 180 degrees and the left from 0, so
  // both point to the middle.
  const bars = [0, 1, 2, 3]
    .map((index) =>
      finger(
        side * (x + 18),
        y + index * 19,
        reach - Math.abs(index - 1.2) * 5,
        (side > 0 ? 180 : 0) + side * (6 - index * 4),
        skin,
      ),
    )
    .join('');
  return hand + bars;
}

function cup(color: string): string {
  return (
    path('M-56,300 L-50,424 C-46,440 46,440 50,424 L56,300 Z', color) +
    `<ellipse cx="0" cy="300" rx="56" ry="13" fill="${lighter(color, 0.4)}"/><ellipse cx="0" cy="301" rx="48" ry="9.5" fill="#8a5a3c"/>` +
    path('M22,310 L18,428 C34,434 46,434 50,424 L56,304 Z', darker(color, 0.4), 'fill-opacity=".25"') +
    line('M-14,276 C-26,254 -2,242 -12,218', '#ffffff', 7, 0.3) +
    line('M16,280 C4,260 28,246 18,224', '#ffffff', 7, 0.22)
  );
}

function book(color: string): string {
  // The cover goes first and the pages overlap its upper edge, leaving the cover visible below.
  return (
    path(
      'M-138,292 C-90,276 -30,282 0,298 C30,282 90,276 138,292 L132,450 C90,436 30,440 0,456 C-30,440 -90,436 -132,450 Z',
      color,
    ) +
    path(
      'M-130,284 C-90,270 -30,276 0,292 C30,276 90,270 130,284 L130,292 C90,280 30,284 0,300 C-30,284 -90,280 -130,292 Z',
      '#fbf5e8',
    ) +
    line('M0,298 L0,454', darker(color, 0.4), 5, 0.5) +
    `<rect x="40" y="330" width="56" height="9" rx="4" fill="${lighter(color, 0.7)}" fill-opacity=".8"/><rect x="46" y="350" width="44" height="6" rx="3" fill="${lighter(color, 0.7)}" fill-opacity=".6"/>`
  );
}

function camera(): string {
  // The strap comes first so that the camera's body hides its lower ends.
  return (
    '<path d="M-62,210 C-90,260 -96,300 -84,330 M62,210 C90,260 96,300 84,330" stroke="#5b4030" stroke-width="9" fill="none"/>' +
    '<rect x="-92" y="318" width="184" height="112" rx="16" fill="#26262b"/><rect x="-92" y="330" width="184" height="26" fill="#c9c6c0"/><rect x="-34" y="298" width="68" height="34" rx="8" fill="#c9c6c0"/>' +
    '<circle cx="0" cy="382" r="47" fill="#18181c"/><circle cx="0" cy="382" r="34" fill="#2d3a58"/><circle cx="0" cy="382" r="19" fill="#121726"/><circle cx="-12" cy="369" r="9" fill="#b9d4ff" fill-opacity=".8"/>'
  );
}

function iceCream(color: string): string {
  return (
    path('M88,268 L118,400 L150,268 Z', '#d9a05f') +
    line('M98,280 L128,350 M112,272 L138,318 M140,280 L112,350', '#b57c42', 3, 0.7) +
    `<circle cx="119" cy="246" r="38" fill="${color}"/><circle cx="112" cy="206" r="30" fill="#fff6e6"/><circle cx="104" cy="196" r="9" fill="#ffffff" fill-opacity=".8"/>`
  );
}

/** Arms that are raised, with what the hands hold; drawn over the clothes. */
export function hands(look: Look, pose: Pose, outfit: Outfit): string {
  // The seed fixes the colour, so a member holds the same one in every picture: a seed of 7 leaves
  // 2 and picks the green. Whole seeds from 1 up stay within the list, so the fallback only
  // settles the type.
  const thing = ['#f5f1ea', '#d97b5f', '#6f9a8d', '#e8c26a', '#7f8fb0'][look.seed % 5] ?? '#f5f1ea';
  const skin = darker(look.skin, 0.02);
  switch (pose.hands) {
    // The fingers start at x 46 + 18 = 64, just outside the cup's rim at 56, and reach inwards
    // across it.
    case 'cup':
      return (
        forearm(-1, 74, 390, outfit, look) +
        forearm(1, 74, 390, outfit, look) +
        cup(thing) +
        grip(-1, 46, 342, look) +
        grip(1, 46, 342, look)
      );
    case 'book':
      return (
        forearm(-1, 140, 420, outfit, look) +
        forearm(1, 140, 420, outfit, look) +
        book(thing) +
        grip(-1, 116, 380, look, 44) +
        grip(1, 116, 380, look, 44)
      );
    case 'camera':
      return (
        forearm(-1, 106, 410, outfit, look) +
        forearm(1, 106, 410, outfit, look) +
        camera() +
        grip(-1, 80, 356, look, 42) +
        grip(1, 80, 356, look, 42)
      );
    // One arm only. The pale first colour is exchanged for pink, which keeps the lower scoop
    // distinct from the cream one above.
    case 'iceCream':
      return (
        forearm(1, 150, 380, outfit, look) +
        iceCream(thing === '#f5f1ea' ? '#f2a5b5' : thing) +
        grip(1, 124, 318, look, 46)
      );
    // The two raised fingers lean 14 degrees to either side of upright (-104 and -76). The palm
    // covers their knuckles, and the three shorter fingers, drawn later, lie on the palm.
    case 'peace':
      return (
        raisedSleeve(look, outfit) +
        finger(158, 186, 96, -104, skin, 21) +
        finger(178, 186, 98, -76, skin, 21) +
        `<rect x="136" y="172" width="70" height="84" rx="28" fill="${skin}"/>` +
        finger(196, 190, 40, 96, darker(skin, 0.05), 20) +
        finger(180, 186, 42, 94, darker(skin, 0.03), 20) +
        finger(140, 226, 52, -16, lighter(skin, 0.06), 21)
      );
    // Other poses add nothing, and the arms remain those drawn by clothes.
    default:
      return '';
  }
}
