/*
 * Builds the list of brand pictures: logos, app and launcher icons, the splash screen and the plus
 * badges. Each entry holds a size, a scale and a draw callback that returns SVG text, so nothing
 * is drawn until the callback is called. The launcher pictures share a drawing area of 100 by 100,
 * while the wide logos have units of their own. Later strings in a sum paint over earlier ones.
 */
import { branded, mark, plusSign, wordmark } from '../brand.ts';
import type { Picture } from '../picture.ts';
import { at, box, disc, gradient, heart, palette, tone } from '../svg.ts';

const ground = (size: number, radius = 0) =>
  gradient(['#8A45DE', palette.quorelPurple, palette.quorelPink], (paint) =>
    box(0, 0, size, size, radius, paint),
  );

/**
 * Takes its paint from outside, so that branded can hand in a gradient and the plain variant a
 * flat white. Moving a number here shifts both logo files.
 */
const logo = (paint: string) => at(51, 65, 0.98, mark(paint)) + at(122, 96, 0.62, wordmark(paint));

/**
 * Drawings stay in 100 units whatever the output: 1024 gives a scale of 10.24, and 96 gives 0.96.
 */
const square = (file: string, size: number, draw: () => string): Picture => ({
  file,
  width: 100,
  height: 100,
  scale: size / 100,
  lossless: true,
  draw,
});

export const pictures: Picture[] = [
  {
    file: 'images/quorel_logo.webp',
    width: 456,
    height: 130,
    scale: 2,
    lossless: true,
    draw: () => branded(logo, [0, 20, 450, 110]),
  },
  {
    file: 'icons/quorel-logo/quorel-logo-with-text.webp',
    width: 456,
    height: 128.45,
    scale: 1.4,
    lossless: true,
    draw: () => logo('#FFFFFF'),
  },
  square('app/icon.png', 1024, () => ground(100) + at(50, 50, 0.58, mark('#FFFFFF'))),
  // Android cuts the adaptive icon to a shape of the phone's own: only the middle two thirds are sure to show.
  square('app/adaptive_icon_foreground.png', 1024, () => at(50, 50, 0.44, mark('#FFFFFF'))),
  square('app/adaptive_icon_background.png', 1024, () => ground(100)),
  square('app/adaptive_icon_monochrome.png', 1024, () => at(50, 50, 0.44, mark('#FFFFFF'))),
  square('app/splash.png', 1024, () => at(50, 50, 0.5, branded(mark, [-40, -40, 40, 40]))),
  square('app/favicon.png', 96, () => ground(100, 24) + at(50, 50, 0.68, mark('#FFFFFF'))),
  // Android shows a notification's icon as a white shape; the system finds it under this name.
  square('app/quorelicon.png', 96, () => at(50, 50, 0.82, mark('#FFFFFF'))),
  square(
    'icons/quorel_circle_icon.webp',
    144,
    () =>
      gradient([palette.quorelPurple, palette.quorelPink], (paint) => disc(50, 50, 50, paint)) +
      at(50, 50, 0.58, mark('#FFFFFF')),
  ),
  {
    file: 'icons/quorel_plus_white_icon.webp',
    width: 290,
    height: 90,
    scale: 1,
    lossless: true,
    draw: () => at(4, 68, 0.45, wordmark('#FFFFFF', 22)) + plusSign(264, 46, 44, '#FFFFFF'),
  },
  {
    file: 'icons/quorel_plus_icon.webp',
    width: 290,
    height: 90,
    scale: 1,
    lossless: true,
    // One branded call spans the word and the plus sign, so both get the same paint. The positions
    // repeat those of the white icon above and have to change together with them.
    draw: () =>
      branded(
        (paint) => at(4, 68, 0.45, wordmark(paint, 22)) + plusSign(264, 46, 44, paint),
        [0, 0, 290, 90],
      ),
  },
  // The launcher icon that a member may choose: a letter in place of the mark.
  square('app/letter_icon.png', 1024, () => {
    const envelope =
      box(20, 30, 60, 42, 7, '#FFFFFF') +
      `<path d="M23 35 L46 53 Q50 56 54 53 L77 35" fill="none" stroke="${tone.lilac}" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>`;
    // The heart comes last because it overlaps the envelope's upper right corner.
    return (
      ground(100) + envelope + heart(76, 32, 20, palette.quorelPink, 12, 'stroke="#FFFFFF" stroke-width="14"')
    );
  }),
];
