/*
 * Draws what members meet day by day: the daily cards and their buttons, empty views, safety signs
 * and some logo variants. Most entries are still pictures whose callbacks take no argument. The
 * animated banner is the exception: its draw function gets a time and returns the frame for that
 * moment. No picture uses random numbers or keeps state between calls, so each one comes out the
 * same on every run.
 */
import { branded, mark, plusSign, wordmark } from '../brand.ts';
import { icon } from '../icon.ts';
import { badge, brand, drawnIcon, illustration, symbol } from '../parts.ts';
import type { Picture } from '../picture.ts';
import { emptyView, photoCard, sheet } from '../poster.ts';
import { at, box, disc, glow, gradient, heart, palette, shadow, sparkle, text, tone } from '../svg.ts';

const { white, quorelPurple, quorelPink } = palette;

/** Cards fanned out, of which the first one says who it is. */
const deck = (x: number, y: number, scale: number, front: string) =>
  at(
    x,
    y,
    scale,
    photoCard(-66, -58, 74, 98, 'mei', ['#F3EBFD', '#D5BDF5'], -12) +
      photoCard(-10, -66, 74, 98, 'rin', ['#FFF6DE', '#F6DB9B'], 12) +
      photoCard(-40, -62, 80, 108, 'yui', ['#FFEAF2', '#F9BBD3']) +
      front,
  );

/** Behind a button of the lists' lower edge: white, with a rim in the button's colour. */
const squareGround = (file: string, colors: readonly string[]) =>
  illustration(`icons/${file}.webp`, 72, 72, () =>
    shadow(
      gradient(colors, (paint) => box(4, 3, 64, 64, 18, paint)) + box(6.4, 5.4, 59.2, 59.2, 15.8, white),
      { dy: 2, blur: 3 },
    ),
  );

/**
 * Draws one frame of the banner from the time alone, so frames can be made in any order. Time is
 * read as a share of the loop, from 0 to 1.
 */
const chance = (time: number) => {
  // The entrance takes the first 35 percent of the loop, 560 of the 1600 milliseconds. After that
  // the value is held at 1 and the banner keeps its size.
  const shown = Math.min(1, time / 0.35);
  // Eases out with a small overshoot: 0 at the start, about 1.09 halfway, a peak near 1.1, then
  // exactly 1. At the peak the ribbon's half width of 140 becomes about 154, which still fits the
  // 164 available. A stronger overshoot would be cut off at the edges.
  const grown = 1 + 2.7 * (shown - 1) ** 3 + 1.7 * (shown - 1) ** 2;
  // Swings between 0 and 1 and peaks twice in a loop. Time 0 and time 1 give the same value for
  // any shift, so the sparkles don't jump when the loop starts over. The absolute value keeps
  // sizes from turning negative.
  const twinkle = (shift: number) => Math.abs(Math.sin((time * 2 + shift) * Math.PI));
  return at(
    164,
    44,
    grown,
    gradient(
      ['#FFB13D', '#F0558C'],
      (paint) =>
        `<path d="M-140 -26 H140 L126 0 L140 26 H-140 L-126 0 Z" fill="${paint}" stroke="${white}" stroke-width="4" stroke-linejoin="round"/>`,
    ) +
      text(0, 8.5, "TODAY'S ONE CHANCE", { size: 23, color: white, weight: 900, fit: 224 }) +
      sparkle(-134, -24, 22 * twinkle(0), '#FFE27A') +
      sparkle(132, 22, 24 * twinkle(0.4), '#FFE27A') +
      sparkle(96, -28, 16 * twinkle(0.7), white),
  );
};

/**
 * The default launcher icon at the end repeats app/icon.png from brand.ts in 24 units: 0.139 × 100
 * / 24 is about 0.58, the scale of the mark there. If one changes, the other has to follow.
 */
export const pictures: Picture[] = [
  // The day's members, one card after the other
  {
    file: 'images/daily_pickup/daily_pickup_bg_mask.webp',
    width: 390,
    height: 844,
    scale: 1.5,
    // No ground is laid, only translucent shapes, so whatever lies behind the picture shows
    // through.
    draw: () =>
      glow(60, 140, 190, white, 0.28) +
      glow(350, 520, 230, white, 0.2) +
      glow(90, 780, 170, '#FFC2DA', 0.3) +
      Array.from({ length: 22 }, (_, index) => {
        // Multiplying and taking the remainder scatters the shapes without chance. Index 4 gives x
        // 596 % 390 = 206, y 1228 % 844 = 384 and size 10 + 28 % 18 = 20. Sizes stay between 10
        // and 27.
        const [x, y, size] = [(index * 149) % 390, (index * 307) % 844, 10 + ((index * 7) % 18)];
        // A remainder of 0 counts as false, so every third shape, beginning with the first, is a
        // sparkle: 8 sparkles and 14 hearts. Hearts are turned by 0 to 49 degrees.
        return index % 3
          ? heart(x, y, size, white, (index * 31) % 50, 'opacity="0.2"')
          : sparkle(x, y, size, white, 'opacity="0.3"');
      }).join(''),
  },
  {
    file: 'images/daily_pickup/todays_one_change.gif',
    width: 328,
    height: 88,
    scale: 2,
    milliseconds: 1600,
    draw: chance,
  },
  illustration('backgrounds/daily_pickup_modal.webp', 301, 274, () =>
    sheet(
      301,
      274,
      ['#8A45DE', quorelPurple, quorelPink],
      glow(150, 140, 150, '#FFC2DA', 0.55) +
        deck(150, 142, 1.25, '') +
        shadow(disc(92, 226, 24, white), { dy: 3, blur: 4 }) +
        symbol(92, 226, 27, 'x', { color: palette.heavyGray, stroke: 2.6 }) +
        shadow(disc(208, 226, 24, white), { dy: 3, blur: 4 }) +
        heart(208, 227.4, 27, quorelPink) +
        sparkle(40, 52, 18, tone.lamp) +
        sparkle(262, 66, 22, white),
      { radius: 0 },
    ),
  ),
  drawnIcon('daily_like_recommend/check', 32, () => badge('check', quorelPink, 15)),
  drawnIcon('daily_like_recommend/uncheck', 32, () =>
    disc(12, 12, 11, '#FFFFFFB3', `stroke="${palette.midiumGray}" stroke-width="1.6"`),
  ),
  squareGround('daily_like_recommend/background', brand),
  icon('daily_like_recommend/list', 28, 'gallery-vertical-end', { blend: brand }),
  icon('daily_like_recommend/free_like', 28, 'heart', { blend: brand, fill: palette.quorelLightPink }),
  icon('daily_like_recommend/all_like', 28, 'heart-plus', { blend: brand }),
  squareGround('daily_pickup/purple_background', [palette.dailyPickupButtonGradientStart, tone.lilac]),
  squareGround('daily_pickup/pink_background', [palette.dailyPickupButtonLimitedGradientStart, tone.rose]),
  drawnIcon('daily_pickup/purple_heart', 32, () =>
    heart(12, 12.6, 20, palette.dailyPickupButtonGradientStart),
  ),
  drawnIcon('daily_pickup/pink_heart', 32, () =>
    heart(12, 12.6, 20, palette.dailyPickupButtonLimitedGradientStart),
  ),

  // Favorites, visitors, notices
  icon('favorite/order', 20, 'arrow-down-up', { color: quorelPurple }),
  emptyView(
    'favorite',
    () =>
      photoCard(26, 34, 40, 52, 'yui', ['#FFEAF2', '#F9BBD3'], -7) +
      gradient(['#FFD95E', '#F2A61E'], (paint) =>
        at(
          79,
          68,
          1,
          shadow(symbol(0, 0, 56, 'star', { color: white, fill: paint, stroke: 1.6 }), { dy: 3, blur: 4 }),
        ),
      ) +
      sparkle(98, 32, 12, quorelPurple) +
      sparkle(18, 94, 9, quorelPink),
  ),
  emptyView(
    'visitor',
    () =>
      shadow(box(36, 22, 48, 78, 8, white)) +
      gradient(brand, (paint) => box(42, 28, 36, 72, 5, paint)) +
      disc(70, 66, 3.4, tone.lamp) +
      [
        [30, 96, -24],
        [88, 88, 18],
        [96, 70, 24],
      ]
        .map(([x = 0, y = 0, turn = 0]) =>
          at(x, y, 1, symbol(0, 0, 19, 'footprints', { color: quorelPurple, stroke: 2.2 }), turn),
        )
        .join('') +
      sparkle(98, 32, 12, quorelPink) +
      sparkle(20, 50, 10, quorelPurple),
  ),
  emptyView(
    'notification',
    () =>
      gradient(brand, (paint) =>
        shadow(symbol(60, 62, 66, 'bell', { color: white, fill: paint, stroke: 1.2 }), { dy: 3, blur: 5 }),
      ) +
      heart(60, 58, 19, white) +
      sparkle(98, 34, 12, quorelPurple) +
      sparkle(18, 76, 10, quorelPink),
  ),

  // Safety
  icon('captured_detector_alert/alert', 96, 'triangle-alert', { color: palette.badgeRed, stroke: 1.8 }),
  {
    file: 'images/safety_center/quorel_plus.webp',
    width: 96,
    height: 26,
    scale: 3,
    lossless: true,
    draw: () =>
      gradient(brand, (paint) => box(0, 0, 96, 26, 13, paint)) +
      at(12, 18.2, 0.113, wordmark(white, 24)) +
      plusSign(80, 13, 12, white),
  },

  // The client's name on white, and its own launcher icon among the others
  {
    file: 'icons/quorel-logo/quorel-logo-with-text-black.webp',
    width: 456,
    height: 114,
    scale: 1.4,
    lossless: true,
    // Only the mark is wrapped in branded, so the word stays black. The span from -40 to 40 is in
    // the mark's own units, before at scales and moves it. Both parts sit higher than in the logo
    // in brand.ts, since this picture is 114 high and not 130.
    draw: () =>
      at(51, 57, 0.98, branded(mark, [-40, -40, 40, 40])) + at(122, 86, 0.59, wordmark(palette.blackPrimary)),
  },
  drawnIcon(
    'quorel-logo/defaulticon',
    60,
    () =>
      gradient(['#8A45DE', quorelPurple, quorelPink], (paint) => box(0, 0, 24, 24, 5.4, paint)) +
      at(12, 12, 0.139, mark(white)),
  ),
];
