import { at, gradient, heartPath, palette } from './svg.ts';

const brandColors = [palette.quorelPurpleGradientStart, palette.quorelPurpleGradientEnd];

/** The mark: a Q that is also a speech balloon, with a heart inside. 100 by 100, centred on 0, 0. */
export const mark = (paint: string) =>
  `<path d="M37 0 V27 A10 10 0 0 1 27 37 H0 A37 37 0 1 1 37 0 Z" fill="none" stroke="${paint}" stroke-width="13" stroke-linejoin="round"/>
  <path transform="translate(0 2) scale(0.36)" d="${heartPath}" fill="${paint}" stroke="${paint}" stroke-width="8" stroke-linejoin="round"/>`;

/** The name in letters of one line. 520 wide, from 145 above the baseline to 42 below it. */
export const wordmark = (paint: string, weight = 19) =>
  `<g fill="none" stroke="${paint}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">
  <circle cx="50" cy="-50" r="41"/><path d="M91 -91 V32"/>
  <path d="M123 -91 V-44 A35 35 0 0 0 193 -44 V-91 M193 -44 V-9"/>
  <circle cx="264" cy="-50" r="41"/>
  <path d="M337 -91 V-9 M337 -50 A41 41 0 0 1 372 -91"/>
  <path d="M394 -50 H476 A41 41 0 1 0 464 -21"/>
  <path d="M508 -134 V-9"/></g>`;

/** Paints `inner` with the brand's gradient across the given width and height. */
export const branded = (use: (paint: string) => string, box: readonly [number, number, number, number]) =>
  gradient(brandColors, use, box, 'userSpaceOnUse');

export const plusSign = (x: number, y: number, size: number, paint: string) =>
  at(
    x,
    y,
    size / 40,
    `<path d="M0 -16 V16 M-16 0 H16" stroke="${paint}" stroke-width="9" stroke-linecap="round" fill="none"/>`,
  );
