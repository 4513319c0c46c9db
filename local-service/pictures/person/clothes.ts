/*
 * Draws what is worn on the upper body as one string of SVG with its own defs. clothes turns the
 * garment into a looseness, gets outlines from trunk and a fill from fabric, then stacks folds, a
 * front neckline or a back collar, sleeves, shading and an optional scarf. Later markup covers
 * earlier markup, so the order of concatenation decides what is visible. neck stands apart and
 * draws bare skin. x = 0 is the body's middle, y grows downwards, and the garment outlines run to
 * y = 900.
 */
import { darker, lighter, mix } from '../color.ts';
import { line, mirrored, path, round, symmetric } from './shapes.ts';
import type { Look, Outfit } from './types.ts';

/** The outline of the trunk from the neck to below the picture's edge, and of the right sleeve. */
function trunk(look: Look, loose: number): { body: string; sleeve: string; seam: string; shoulder: number } {
  const male = look.sex === 'male';
  // Half the shoulder width. A man of build 1 in a hoodie (loose 3) gets 218 + 18 = 236 here and
  // 168 + 48 = 216 at the waist, so a loose cut widens the waist far more than the shoulders.
  const shoulder = (male ? 218 : 192) * look.build + loose * 6;
  const neck = male ? 62 : 50;
  const slope = male ? 218 : 226;
  const waist = (male ? 168 : 136) * look.build + loose * 16;
  // The points describe the right half only: neck, shoulder, side, hem. From the side down, x
  // follows shoulder or waist while y stays fixed, so a broader build grows sideways.
  const body = symmetric(
    [neck, slope - 24],
    [
      [
        [neck + 30, slope + 2],
        [shoulder * 0.66, slope + 18],
        [shoulder * 0.86, slope + 34],
      ],
      [
        [shoulder * 0.9, 340],
        [shoulder * 0.84, 430],
        [shoulder * 0.8, 480],
      ],
      [
        [waist + 8, 560],
        [waist, 640],
        [waist + 14, 900],
      ],
    ],
  );
  // Top of the arm's inner edge. The sleeve starts here and inner ends here, so the shape closes
  // on the same point; with shoulder 200 its x is 124.
  const pit = `${round(shoulder * 0.62)},${slope + 16}`;
  // Runs upwards from the picture's lower edge. It closes the sleeve and, with an M in front,
  // becomes the seam, so both follow one curve and the string has to begin with a bare point.
  const inner = `${round(shoulder * 0.74)},900 C${round(shoulder * 0.78)},700 ${round(shoulder * 0.82)},520 ${round(shoulder * 0.8)},420 C${round(shoulder * 0.78)},360 ${round(shoulder * 0.7)},300 ${pit}`;
  const sleeve =
    `M${pit} C${round(shoulder * 0.9)},${slope + 22} ${round(shoulder)},${slope + 56} ${round(shoulder + 8)},${slope + 110} ` +
    `C${round(shoulder + 30)},420 ${round(shoulder + 44)},560 ${round(shoulder + 30 + loose * 8)},900 L${inner} Z`;
  return { body, sleeve, seam: `M${inner}`, shoulder };
}

export function neck(look: Look): string {
  const w = look.sex === 'male' ? 64 : 43;
  const skin = darker(look.skin, 0.05);
  const shade = mix(darker(look.skin, 0.34), '#a8483c', 0.22);
  // The skin runs to a point 90 further down, at 340 for men and 352 for women, so it continues
  // well below the shoulder line.
  const chest = look.sex === 'male' ? 250 : 262;
  return (
    path(
      `M${-w},70 C${-w},150 ${-w - 2},180 ${-w - 22},214 L0,${chest + 90} L${w + 22},214 C${w + 2},180 ${w},150 ${w},70 Z`,
      skin,
    ) +
    path(
      `M${-w},96 C${-w},128 ${-w},140 ${-w + 2},152 C-30,186 30,190 ${w - 2},158 C${w},140 ${w},128 ${w},96 Z`,
      shade,
      'fill-opacity=".55"',
    ) +
    line(`M-14,226 C-34,224 -62,228 -84,238`, shade, 4, 0.3) +
    line(`M14,226 C34,224 62,228 84,238`, shade, 4, 0.3)
  );
}

function folds(color: string, shoulder: number, loose: number): string {
  // The tones come from the plain colour because the garment's fill may be a pattern reference,
  // which cannot be darkened.
  const shade = darker(color, 0.3);
  const light = lighter(color, 0.4);
  // Horizontal positions are multiples of the shoulder width, so the folds spread with the body;
  // heights are fixed.
  const s = shoulder;
  const soft = (d: string, tone: string, opacity: number) => path(d, tone, `fill-opacity="${opacity}"`);
  return (
    soft(
      `M${round(s * 0.78)},410 C${round(s * 0.5)},470 ${round(s * 0.36)},500 ${round(s * 0.2)},500 C${round(s * 0.4)},520 ${round(s * 0.66)},500 ${round(s * 0.8)},450 Z`,
      shade,
      0.3,
    ) +
    soft(
      `M${round(-s * 0.78)},420 C${round(-s * 0.6)},500 ${round(-s * 0.3)},540 ${round(-s * 0.1)},540 C${round(-s * 0.4)},570 ${round(-s * 0.7)},530 ${round(-s * 0.8)},470 Z`,
      shade,
      0.28,
    ) +
    soft(
      `M${round(s * 0.7)},600 C${round(s * 0.4)},650 ${round(s * 0.1)},660 ${round(-s * 0.1)},650 C${round(s * 0.2)},690 ${round(s * 0.6)},670 ${round(s * 0.7)},640 Z`,
      shade,
      0.22 + loose * 0.03,
    ) +
    soft(
      `M${round(-s * 0.5)},270 C${round(-s * 0.3)},350 ${round(-s * 0.34)},430 ${round(-s * 0.44)},520 C${round(-s * 0.2)},430 ${round(-s * 0.22)},340 ${round(-s * 0.5)},270 Z`,
      light,
      0.2,
    ) +
    soft(
      `M${round(s * 0.98)},330 C${round(s * 1.08)},420 ${round(s * 1.1)},520 ${round(s * 1.06)},640 C${round(s * 1.02)},520 ${round(s * 1.0)},420 ${round(s * 0.98)},330 Z`,
      light,
      0.22,
    )
  );
}

/** Pattern fills stay inside one picture, so their ids need no prefix. */
function fabric(outfit: Outfit): { defs: string; fill: string } {
  const { color, accent } = outfit;
  // userSpaceOnUse measures tiles in picture units. Body and sleeves are filled as separate
  // shapes, and this keeps their pattern on one grid; the default units would size the tiles by
  // each shape's box.
  switch (outfit.garment) {
    case 'knit':
      return {
        fill: 'url(#fabric)',
        defs: `<pattern id="fabric" width="18" height="14" patternUnits="userSpaceOnUse"><rect width="18" height="14" fill="${color}"/><path d="M0,2 L9,9 L18,2" fill="none" stroke="${darker(color, 0.28)}" stroke-width="2.6" stroke-opacity=".42"/></pattern>`,
      };
    // The four corner dots are cut to quarters by the tile's edge and join the neighbouring tiles'
    // quarters into whole circles.
    case 'batik':
      return {
        fill: 'url(#fabric)',
        defs:
          `<pattern id="fabric" width="76" height="76" patternUnits="userSpaceOnUse" patternTransform="rotate(45)"><rect width="76" height="76" fill="${color}"/>` +
          `<g fill="none" stroke="${accent}" stroke-width="4"><circle cx="38" cy="38" r="22"/><path d="M38,16 C50,28 50,48 38,60 C26,48 26,28 38,16 M16,38 C28,26 48,26 60,38 C48,50 28,50 16,38"/></g><circle cx="0" cy="0" r="7" fill="${accent}"/><circle cx="76" cy="0" r="7" fill="${accent}"/><circle cx="0" cy="76" r="7" fill="${accent}"/><circle cx="76" cy="76" r="7" fill="${accent}"/></pattern>`,
      };
    // Two flowers per tile, the second at 0.8 of the size and set diagonally from the first;
    // petals turned in steps of 72 degrees fill the circle with five.
    case 'yukata':
      return {
        fill: 'url(#fabric)',
        defs:
          `<pattern id="fabric" width="130" height="150" patternUnits="userSpaceOnUse" patternTransform="rotate(8)"><rect width="130" height="150" fill="${color}"/>` +
          [
            [34, 40, 1],
            [98, 112, 0.8],
          ]
            .map(
              ([x, y, size]) =>
                `<g transform="translate(${x} ${y}) scale(${size})" fill="${accent}">${[0, 72, 144, 216, 288].map((turn) => `<ellipse cx="0" cy="-15" rx="9" ry="14" transform="rotate(${turn})"/>`).join('')}<circle r="5" fill="#fff3c9"/></g>`,
            )
            .join('') +
          '</pattern>',
      };
    default:
      return { fill: color, defs: '' };
  }
}

/**
 * Works by painting over the finished body: usually a skin-coloured opening first, then collar,
 * lapels or edging on top. It has to come before the sleeves, which then cover the outer ends of
 * wide pieces.
 */
function neckline(look: Look, outfit: Outfit, shoulder: number): string {
  const { color, accent } = outfit;
  const shade = darker(color, 0.3);
  const w = look.sex === 'male' ? 66 : 56;
  const skin = darker(look.skin, 0.03);
  // depth is where the control points sit, not the lowest point: the curve reaches 198 / 4 + depth
  // * 3 / 4, so 250 gives 237.
  const opening = (depth: number, width: number) =>
    path(
      `M${-width},198 C${-width * 0.8},${depth} ${width * 0.8},${depth} ${width},198 L${w - 18},150 L${-w + 18},150 Z`,
      skin,
    );
  switch (outfit.garment) {
    case 'turtleneck':
      return (
        path(
          `M${-w + 4},128 C-30,150 30,150 ${w - 4},128 L${w + 16},214 C40,240 -40,240 ${-w - 16},214 Z`,
          color,
        ) +
        path(
          `M${-w + 4},128 C-30,150 30,150 ${w - 4},128 L${w},146 C30,170 -30,170 ${-w},146 Z`,
          lighter(color, 0.14),
        ) +
        line(`M${-w - 10},206 C-40,232 40,232 ${w + 10},206`, shade, 4, 0.5)
      );
    case 'shirt':
    case 'batik': {
      const collar = outfit.garment === 'batik' ? color : lighter(color, 0.16);
      // Only the right flap is written out, and mirrored makes the left one. The strokes further
      // down repeat its lower edge by hand for each side, so moving a corner means changing them
      // too.
      const lapel = `M${w - 14},170 C${w + 10},182 ${w + 22},200 ${w + 30},216 L${round(w * 0.72)},286 L0,246 Z`;
      return (
        path(`M${-w},190 L0,292 L${w},190 L${w - 16},150 L${-w + 16},150 Z`, skin) +
        path(lapel, collar) +
        path(mirrored(lapel), collar) +
        line(`M0,250 L${round(w * 0.72)},286 L${w + 30},216`, shade, 3, 0.4) +
        line(`M0,250 L${round(-w * 0.72)},286 L${-w - 30},216`, shade, 3, 0.4) +
        line('M0,290 L0,900', shade, 3, 0.45) +
        [350, 460, 570, 680]
          .map(
            (y) =>
              `<circle cx="9" cy="${y}" r="5.5" fill="${lighter(color, 0.5)}" stroke="${shade}" stroke-width="1.5"/>`,
          )
          .join('')
      );
    }
    // The hood is painted first as a dark collar, the skin opening is set into it, and the accent
    // rim covers the edge between them.
    case 'hoodie':
      return (
        path(
          `M${-w - 34},196 C-120,240 -60,300 0,316 C60,300 120,240 ${w + 34},196 C${w + 10},150 ${w},140 ${w - 14},136 L${-w + 14},136 C${-w},140 ${-w - 10},150 ${-w - 34},196 Z`,
          darker(color, 0.12),
        ) +
        path(
          `M${-w + 2},160 C-50,220 -20,262 0,274 C20,262 50,220 ${w - 2},160 L${w - 16},140 L${-w + 16},140 Z`,
          skin,
        ) +
        path(
          `M${-w + 2},160 C-50,226 -20,262 0,278 C20,262 50,226 ${w - 2},160 C54,214 28,246 0,258 C-28,246 -54,214 ${-w + 2},160 Z`,
          outfit.accent,
        ) +
        line('M-26,286 C-30,330 -28,370 -32,404', lighter(color, 0.7), 6) +
        line('M26,286 C30,324 30,356 26,390', lighter(color, 0.7), 6)
      );
    // The accent colour shows as the layer beneath: a strip down the front, 26 to each side of the
    // middle at the hem, with the skin opening above it and the lapels over its edges.
    case 'jacket':
    case 'coat': {
      const lapel = `M${w - 6},168 C${w + 16},186 ${w + 34},206 ${w + 42},226 L${w + 66},318 L${w + 34},330 L${w + 40},356 L26,520 C30,420 34,300 ${w - 18},200 Z`;
      return (
        path(`M${-w - 8},180 C-40,300 -30,420 -26,900 L26,900 C30,420 40,300 ${w + 8},180 Z`, accent) +
        opening(256, w - 4) +
        path(lapel, lighter(color, 0.09)) +
        path(mirrored(lapel), lighter(color, 0.09)) +
        line(`M${w + 66},318 L${w + 34},330 L${w + 40},356 L26,520 L24,900`, shade, 3.5, 0.55) +
        line(`M${-w - 66},318 L${-w - 34},330 L${-w - 40},356 L-26,520 L-24,900`, shade, 3.5, 0.55) +
        `<circle cx="44" cy="560" r="9" fill="${shade}"/>`
      );
    }
    // The opening widens with the shoulders instead of the neck, using the same 0.62 that places
    // the top of the sleeves in trunk.
    case 'dress':
      return (
        path(
          `M${-shoulder * 0.62},226 C-90,330 -40,340 0,330 C40,340 90,330 ${shoulder * 0.62},226 L${w},190 L${w - 16},150 L${-w + 16},150 L${-w},190 Z`,
          skin,
        ) +
        line('M-18,232 C-38,230 -66,234 -92,246', darker(look.skin, 0.3), 4, 0.28) +
        line('M18,232 C38,230 66,234 92,246', darker(look.skin, 0.3), 4, 0.28) +
        line('M-44,196 C-20,262 20,262 44,196', '#e8c987', 2.4) +
        '<circle cx="0" cy="248" r="4.6" fill="#f6dfa8"/>'
      );
    // The sash is drawn 800 wide and cut to shape by the trunk clip, whose id clothes defines in
    // the same string.
    case 'yukata':
      return (
        path(`M${-w},186 L8,330 L${w},186 L${w - 16},150 L${-w + 16},150 Z`, skin) +
        path(
          `M${w - 8},172 C${w + 14},190 ${w + 20},200 ${w + 26},214 L-70,470 L-104,450 C-40,380 20,290 ${w - 8},172 Z`,
          lighter(color, 0.55),
        ) +
        path(
          `M${-w + 8},172 C${-w - 14},190 ${-w - 20},200 ${-w - 26},214 L60,480 L100,440 C40,380 -20,290 ${-w + 8},172 Z`,
          lighter(color, 0.62),
        ) +
        path('M-400,560 L400,560 L400,700 L-400,700 Z', accent, 'clip-path="url(#trunk)"') +
        path('M-400,622 L400,622 L400,634 L-400,634 Z', lighter(accent, 0.6), 'clip-path="url(#trunk)"')
      );
    // The band's control points lie 2 below those of the opening, 246 against 244 or 264 against
    // 262, so its stroke of 17 covers the edge of the skin.
    case 'knit':
      return (
        opening(look.sex === 'male' ? 244 : 262, w + 8) +
        line(
          `M${-w - 8},200 C${-w * 0.8},${look.sex === 'male' ? 246 : 264} ${w * 0.8},${look.sex === 'male' ? 246 : 264} ${w + 8},200`,
          lighter(color, 0.12),
          17,
        ) +
        line(
          `M${-w - 2},208 C${-w * 0.76},${look.sex === 'male' ? 256 : 274} ${w * 0.76},${look.sex === 'male' ? 256 : 274} ${w + 2},208`,
          shade,
          2.6,
          0.5,
        )
      );
    default:
      return (
        opening(250, w + 4) +
        line(`M${-w - 4},200 C${-w * 0.8},250 ${w * 0.8},250 ${w + 4},200`, lighter(color, 0.18), 10) +
        line(`M${-w},206 C${-w * 0.76},257 ${w * 0.76},257 ${w},206`, shade, 2, 0.4)
      );
  }
}

export function clothes(look: Look, outfit: Outfit, fromBehind: boolean): string {
  // Garments missing from this table, such as shirt or dress, give undefined and fall back to 0,
  // the closest fit.
  const loose = { hoodie: 3, coat: 3, knit: 2, jacket: 2, yukata: 2 }[outfit.garment as string] ?? 0;
  const { body, sleeve, seam, shoulder } = trunk(look, loose);
  const { defs, fill } = fabric(outfit);
  const shade = darker(outfit.color, 0.34);
  // One rectangle for the shading, clipped to body and both sleeves together, so the gradient runs
  // through the outfit without restarting at each shape. With shoulder 200 it spans x from -250 to
  // 250 and y from 190 to 900.
  const whole = `x="${round(-shoulder - 50)}" y="190" width="${round(2 * shoulder + 100)}" height="710" clip-path="url(#worn)"`;
  const bareArms = outfit.garment === 'dress';
  const arm = bareArms ? darker(look.skin, 0.04) : fill;
  const edge = bareArms ? darker(look.skin, 0.3) : shade;
  // Sleeves follow the neckline so they cover what reaches under them, and the scarf comes last,
  // above the shading. The string refers to #dusk without defining it, so the surrounding picture
  // has to supply it.
  return (
    `<defs>${defs}<clipPath id="trunk"><path d="${body}"/></clipPath><clipPath id="worn"><path d="${body}"/><path d="${sleeve}"/><path d="${mirrored(sleeve)}"/></clipPath><linearGradient id="cloth" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".1"/><stop offset="1" stop-color="#1b1020" stop-opacity=".28"/></linearGradient></defs>` +
    path(body, fill) +
    folds(outfit.color, shoulder, loose) +
    (fromBehind ? collarFromBehind(look, outfit) : neckline(look, outfit, shoulder)) +
    path(sleeve, arm) +
    path(mirrored(sleeve), arm) +
    line(seam, edge, 3, 0.4) +
    line(mirrored(seam), edge, 3, 0.4) +
    `<rect ${whole} fill="url(#cloth)"/>` +
    `<rect ${whole} fill="url(#dusk)"/>` +
    (outfit.scarf && look.hairStyle !== 'hijab' ? scarf(outfit.scarf) : '')
  );
}

function collarFromBehind(look: Look, outfit: Outfit): string {
  const w = look.sex === 'male' ? 74 : 60;
  // These garments get a filled band that rises over the neck; the others get just a stroke along
  // the edge.
  const raised = ['turtleneck', 'shirt', 'batik', 'jacket', 'coat', 'hoodie', 'yukata'].includes(
    outfit.garment,
  );
  const tone = lighter(outfit.color, 0.1);
  return raised
    ? path(`M${-w},140 C-30,152 30,152 ${w},140 L${w + 26},216 C40,246 -40,246 ${-w - 26},216 Z`, tone)
    : line(`M${-w - 6},204 C-30,222 30,222 ${w + 6},204`, tone, 14);
}

function scarf(color: string): string {
  const shade = darker(color, 0.26);
  // The hanging end is painted first, so the loops around the neck hide where it begins.
  return (
    path('M20,200 C70,240 92,360 84,520 L20,524 C14,400 6,300 -6,230 Z', darker(color, 0.1)) +
    path(
      'M-112,176 C-130,236 -60,286 10,284 C84,284 128,236 112,172 C70,206 30,214 0,212 C-40,212 -80,202 -112,176 Z',
      color,
    ) +
    path(
      'M-96,150 C-118,196 -50,240 6,238 C70,238 112,196 98,146 C60,182 -50,184 -96,150 Z',
      lighter(color, 0.1),
    ) +
    path('M-104,196 C-60,240 50,246 106,200 C60,262 -60,262 -104,196 Z', shade, 'fill-opacity=".5"') +
    line('M34,300 L40,516', shade, 4, 0.35) +
    line('M60,300 L66,512', shade, 4, 0.35)
  );
}
