import { readFileSync } from 'node:fs';

import type { Picture } from './picture.ts';
import { gradient, palette } from './svg.ts';

const shapes = (name: string) => {
  const source = readFileSync(
    new URL(`../../node_modules/lucide-static/icons/${name}.svg`, import.meta.url),
    'utf8',
  );
  return source.slice(source.indexOf('>', source.indexOf('<svg')) + 1, source.lastIndexOf('</svg>'));
};

export interface IconLook {
  color?: string;
  /** Two colours from the top left to the bottom right, for the line. */
  blend?: readonly [string, string];
  fill?: string;
  stroke?: number;
}

/** An icon of the one family that the client uses, within 24 by 24 units. */
export const line = (
  name: string,
  { color = palette.blackPrimary, blend, fill = 'none', stroke = 2 }: IconLook = {},
) => {
  const drawn = (paint: string) =>
    `<g fill="${fill}" stroke="${paint}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${shapes(name)}</g>`;
  if (!blend) return drawn(color);
  // Straight lines have no box for a gradient of their own, so it spans the whole icon.
  return gradient(blend, drawn, [2, 2, 22, 22], 'userSpaceOnUse');
};

/** Icons lie in `icons/`, but for those whose path says otherwise. */
export const iconFile = (path: string) =>
  `${/^(images|backgrounds)\//.test(path) ? '' : 'icons/'}${path}.webp`;

/** An icon file, `points` wide and high on the screen. */
export const icon = (file: string, points: number, name: string, look: IconLook = {}): Picture => ({
  file: iconFile(file),
  width: 24,
  height: 24,
  scale: (points * 3) / 24,
  lossless: true,
  draw: () => line(name, look),
});

/** An icon that screens show without giving it a size. */
export const ownSizeIcon = (file: string, points: number, name: string, look: IconLook = {}): Picture => ({
  ...icon(file, points, name, look),
  width: points,
  height: points,
  scale: 1,
  ownSize: true,
  draw: () => `<g transform="scale(${points / 24})">${line(name, look)}</g>`,
});
