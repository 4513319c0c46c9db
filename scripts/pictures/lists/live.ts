/*
 * Builds the pictures of the live broadcast part of the app as a list of entries, pairing an
 * output path and a size with SVG markup made of shapes, gradients and text. The small helpers
 * come in two kinds: `medal` and `onTheAir` return markup to be placed inside a larger drawing,
 * while `rank`, `flying`, `balloon`, `ring` and `liveBadge` give complete entries for the list.
 * Colours flow from the palette and the constants below into `gradient`, which hands a paint value
 * to a callback that uses it as fill or stroke. Within a drawing, later pieces of the string lie
 * over earlier ones, so the order of the `+` parts matters.
 */
import { icon } from '../icon.ts';
import { brand, drawnIcon, golden, illustration, richBadge, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { coin, photoCard, sheet } from '../poster.ts';
import { at, box, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink, blackPrimary } = palette;

/**
 * The light colour comes first and the dark one second, as in the bronze and purple pairs, so that
 * the metals are shaded the same way; swapping the two would turn the shading round for this metal
 * alone.
 */
const silver = ['#DDE1EA', '#7E8799'] as const;
const bronze = ['#E0A57C', '#8F5630'] as const;
const purple = ['#B98BFF', '#6429B3'] as const;
/**
 * The keys do two jobs: they pick the colours and they become part of the path, as in
 * `images/live_ranking/medal_gold_rank`. Renaming a key therefore renames pictures. `Metal` is
 * derived from this object, so a new metal needs only an entry here before `medal` and `rank`
 * accept it, but no picture of it exists until the list below asks for one.
 */
const metals = { gold: golden, silver, bronze, purple } as const;
type Metal = keyof typeof metals;

/** A medal on its ribbon, with a place on it. */
const medal = (x: number, y: number, scale: number, metal: Metal, place: string) =>
  at(
    x,
    y,
    scale,
    gradient(
      brand,
      (paint) => `<path d="M-22 -46 H-6 L6 -14 L-8 -8 Z M22 -46 H6 L-6 -14 L8 -8 Z" fill="${paint}"/>`,
    ) +
      shadow(
        gradient(metals[metal], (paint) => disc(0, 14, 28, paint)),
        { dy: 2, blur: 3 },
      ) +
      disc(0, 14, 21.5, 'none', `stroke="${white}" stroke-width="2" opacity="0.75"`) +
      (place
        ? text(0, 24, place, { size: 28, color: white, weight: 900 })
        : symbol(0, 14, 27, 'crown', { color: white, fill: white })),
  );

/** The mark of a place in the ranking: small, so without a ribbon. */
const rank = (metal: Metal, place: string) =>
  drawnIcon(
    `images/live_ranking/medal_${metal}_rank`,
    30,
    () =>
      gradient(metals[metal], (paint) => disc(12, 12, 11, paint, `stroke="${white}" stroke-width="1.6"`)) +
      (place
        ? text(12, 17, place, { size: 14, color: white, weight: 900 })
        : symbol(12, 12, 12, 'crown', { color: white, fill: white })),
  );

/** What flies over the picture when a gift arrives. */
const flying = (file: string, width: number, height: number, draw: () => string) =>
  illustration(`images/effects/${file}.webp`, width, height, draw);

/**
 * The balloon fills a canvas of 60 by 92 from top to bottom: body from y 4 to 64, knot down to 69,
 * string down to 90. The knot starts at y 62, inside the body, so no gap shows between them, and
 * the highlight is drawn last to lie on the body. `name` goes into the path as it is given, so
 * `perple` makes `balloon_perple`, and respelling it would change which file is written.
 */
const balloon = (name: string, colors: readonly [string, string]) =>
  flying(
    `balloon_${name}`,
    60,
    92,
    () =>
      gradient(
        colors,
        (paint) =>
          `<path d="M30 4 C46 4 56 17 56 32 C56 48 42 60 30 64 C18 60 4 48 4 32 C4 17 14 4 30 4 Z M25 69 L30 62 L35 69 Z" fill="${paint}"/>`,
      ) +
      `<path d="M30 69 Q24 78 30 90" fill="none" stroke="${white}" stroke-width="1.6" opacity="0.8"/><path d="M16 18 Q20 11 27 10" fill="none" stroke="${white}" stroke-width="4" stroke-linecap="round" opacity="0.6"/>`,
  );

/**
 * A stroke is centred on its radius, so 37.5 with a width of 4 covers 35.5 to 39.5 and stays just
 * inside the half width of 40; a larger radius or stroke would be cut at the edges. The fill is
 * `none`, which leaves the middle open. The colours may be two or more, as the three stops of
 * `vip_background` show.
 */
const ring = (file: string, colors: readonly string[]) =>
  illustration(`icons/profilemovies/${file}.webp`, 80, 80, () =>
    gradient(colors, (paint) => disc(40, 40, 37.5, 'none', `stroke="${paint}" stroke-width="4"`)),
  );

/**
 * The canvas is fixed and does not grow with its label, so a longer word than LIVE would need a
 * new width here and new numbers in `draw`. The variants differ just in path and colours.
 */
const liveBadge = (file: string, colors: readonly string[]): Picture => ({
  file: `icons/profilemovies/${file}.webp`,
  width: 46,
  height: 20,
  scale: 3,
  lossless: true,
  // The box is inset by 1 because half of its 2 wide outline falls outside the shape: 1 + 44 + 1
  // gives exactly the width of 46, and 1 + 18 + 1 the height of 20. The corner radius of 9 is half
  // of 18, which makes the ends fully round.
  draw: () =>
    gradient(
      colors,
      (paint) => box(1, 1, 44, 18, 9, paint, `stroke="${white}" stroke-width="2"`),
      [0, 0, 1, 0],
    ) + text(23, 14, 'LIVE', { size: 11, color: white, weight: 900 }),
});

/**
 * The same two tones lie behind the VIP crown badges in the lists for messages and my page, so a
 * change here alone would make the live badge differ from them. The VIP ring does not use this
 * pair; it runs from lamp through plum back to lamp.
 */
const vip = [tone.plum, tone.night];

/** A member on the air, with hearts that rise. */
const onTheAir = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    scale,
    photoCard(-50, -66, 100, 132, 'rin', ['#FFEAF2', '#F9BBD3']) +
      box(-42, -58, 40, 18, 9, '#E23F53') +
      text(-22, -45, 'LIVE', { size: 11, color: white, weight: 900 }) +
      heart(40, -50, 20, quorelPink, 12) +
      heart(54, -20, 15, tone.rose, -10) +
      heart(44, 8, 24, quorelPink, 6),
  );

/**
 * Where entries come from an array, the position counts. Star colours give `star1` to `star5` with
 * sizes 44, 41, 38, 35 and 32, and the medals get their place from `index + 1`, so gold must stay
 * first to carry the 1. Inserting a colour in the middle would move the later ones to other files.
 * Drawings made around their own origin, such as `medal`, are centred by `at`: 32, 48 is the
 * middle of a picture of 64 by 96. For `sheet`, the size is written twice, once for the picture
 * and once for the sheet, and both have to change together.
 */
export const pictures: Picture[] = [
  // On the air
  icon('live/live_close_btn', 28, 'x', { color: white }),
  icon('live/camera', 28, 'switch-camera', { color: white }),
  icon('live/beauty_filter_button', 28, 'wand-sparkles', { color: white }),
  icon('live/caution', 20, 'triangle-alert', { color: palette.badgeRed, stroke: 2.2 }),
  drawnIcon('live/gift_button', 40, () => richBadge('gift', brand, 13, { stroke: 2.2 })),
  icon('live/gift_plus', 28, 'gift', { color: white }),
  icon('chat/chat-send-button', 28, 'send-horizontal', { color: white }),
  illustration('icons/live/coin.webp', 24, 24, () => coin(12, 11.4, 10.4, 'C')),
  drawnIcon(
    'prohibited_mark',
    24,
    () =>
      disc(12, 12, 9.6, white, `stroke="${palette.badgeRed}" stroke-width="3"`) +
      `<path d="M5.4 5.4 L18.6 18.6" stroke="${palette.badgeRed}" stroke-width="3"/>`,
  ),
  illustration(
    'backgrounds/live/gift.webp',
    72,
    72,
    () =>
      gradient([quorelPurple, quorelPink], (paint) =>
        box(2, 2, 68, 68, 16, paint, `stroke="${white}" stroke-width="2"`),
      ) + glow(36, 30, 34, white, 0.35),
  ),
  illustration(
    'backgrounds/live/gift_gold_bg.webp',
    72,
    72,
    () =>
      gradient(['#FFE9A8', '#D3A846', '#F7D980'], (paint) =>
        box(2, 2, 68, 68, 16, paint, `stroke="${white}" stroke-width="2"`),
      ) + glow(36, 30, 36, white, 0.6),
  ),

  // Gifts
  ...(
    [
      ['pink', ['#FFC2DA', '#F07BA8']],
      ['red', ['#FF7A7A', '#D0343F']],
      ['redpink', ['#FF7FAF', '#CF3377']],
    ] as const
  ).map(([name, colors]) =>
    flying(
      name,
      60,
      56,
      () =>
        gradient(colors, (paint) => heart(30, 29, 54, paint)) +
        heart(19, 18, 11, white, -24, 'opacity="0.5"'),
    ),
  ),
  ...(['#FFD95E', '#FF9EC0', '#B98BFF', '#7FD3F2', '#FFFFFF'] as const).map((color, index) =>
    flying(
      `star${index + 1}`,
      56,
      56,
      () => glow(28, 28, 28, color, 0.5) + sparkle(28, 28, 44 - index * 3, color),
    ),
  ),
  balloon('green', ['#9BE3B4', '#2DB47A']),
  balloon('orange', ['#FFC98A', '#F2802E']),
  balloon('perple', ['#CDA9FA', '#7A3BD0']),
  balloon('pink', ['#FFC2DA', '#E85C96']),
  balloon('red', ['#FF9C9C', '#D0343F']),
  balloon('skyblue', ['#B6E6FA', '#3D9FD6']),
  balloon('yellow', ['#FFEDA3', '#F0B429']),

  // Who is on the air
  ring('background', brand),
  ring('gold_background', golden),
  ring('vip_background', [tone.lamp, tone.plum, tone.lamp]),
  liveBadge('movie_gallery_livecast', ['#E23F53', quorelPink]),
  liveBadge('movie_gallery_livecast_gold', golden),
  liveBadge('movie_gallery_livecast_vip', vip),
  illustration(
    'images/livecast/livecast_notification_empty.webp',
    206,
    180,
    () =>
      gradient([tone.lavender, tone.blush], (paint) => disc(103, 90, 86, paint)) +
      onTheAir(96, 92, 0.9) +
      shadow(disc(152, 134, 22, white), { dy: 3, blur: 4 }) +
      symbol(152, 134, 25, 'bell-off', { color: quorelPurple, stroke: 2.2 }) +
      sparkle(40, 40, 17, quorelPurple) +
      sparkle(178, 62, 14, quorelPink),
  ),

  // Ranking
  icon('images/live_ranking/crown_black', 24, 'crown', { color: blackPrimary }),
  icon('live/question', 24, 'circle-question-mark', { color: blackPrimary }),
  rank('gold', '1'),
  rank('silver', '2'),
  rank('bronze', '3'),
  rank('purple', ''),
  ...(['gold', 'silver', 'bronze'] as const).map((metal, index) =>
    illustration(`images/live_ranking/medal_${metal}.webp`, 64, 96, () =>
      medal(32, 48, 1, metal, String(index + 1)),
    ),
  ),
  icon('images/live_ranking/live_notification_on', 28, 'bell-ring', {
    blend: brand,
    fill: palette.quorelLightPink,
  }),
  icon('images/live_ranking/live_notification_off', 28, 'bell', { color: palette.heavyGray }),
  icon('eye/private_mode_ranking_eye_icon', 20, 'eye-off', { color: palette.heavyGray }),

  // Before going on the air: what it is like, and marks of what there is to know (of gifts, that of their button)
  illustration('backgrounds/live/prelive_explanation.webp', 350, 176, () =>
    sheet(
      350,
      176,
      [tone.lavender, '#FFF3F8'],
      glow(175, 88, 120, white, 0.9) +
        onTheAir(175, 88, 1.08) +
        sparkle(84, 50, 19, quorelPurple) +
        sparkle(276, 130, 17, quorelPink),
    ),
  ),
  drawnIcon('live/explanation_press', 40, () => richBadge('video', brand, 13)),
  drawnIcon('live/explanation_staff', 40, () => richBadge('shield-check', brand, 13)),
  // Before cash can be paid out, a person has to be who they say
  illustration('backgrounds/general_purpose_modal_bg.webp', 312, 158, () =>
    sheet(
      312,
      158,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(156, 80, 120, '#FFC2DA', 0.55) +
        shadow(box(84, 40, 108, 76, 11, white)) +
        disc(112, 70, 13, tone.lilac) +
        `<path d="M92 102 Q92 87 112 87 Q132 87 132 102 Z" fill="${tone.lilac}"/>` +
        [58, 72, 86].map((y, index) => box(142, y, 38 - (index % 2) * 10, 6, 3, palette.lightGray)).join('') +
        coin(206, 108, 25, 'japanese-yen') +
        sparkle(58, 46, 18, white) +
        sparkle(254, 44, 22, tone.lamp),
      { radius: 0 },
    ),
  ),
  icon('live/checkbox', 24, 'check', { color: quorelPurple, stroke: 2.8 }),
];
