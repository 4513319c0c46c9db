import { iconFile, line, type IconLook } from './icon.ts';
import type { Picture } from './picture.ts';
import { at, cutOut, disc, gradient, palette } from './svg.ts';

export const brand = [palette.quorelPurple, palette.quorelPink] as const;
export const golden = ['#F0CF7A', '#B98420'] as const;

/** An icon of the family, `size` wide and centred on `x`, `y`. */
export const symbol = (x: number, y: number, size: number, name: string, look?: IconLook) =>
  at(x - size / 2, y - size / 2, size / 24, line(name, look));

/** A white icon on a disc, 24 by 24. */
export const badge = (name: string, paint: string, size = 14.4, look: IconLook = {}) =>
  disc(12, 12, 12, paint) + symbol(12, 12, size, name, { color: palette.white, stroke: 2.4, ...look });

/** The same on a gradient. */
export const richBadge = (name: string, colors: readonly string[], size = 14.4, look: IconLook = {}) =>
  gradient(colors, (paint) => badge(name, paint, size, look));

/** A drawing within 24 by 24 units, `points` wide and high on the screen. */
export const drawnIcon = (file: string, points: number, draw: () => string): Picture => ({
  file: iconFile(file),
  width: 24,
  height: 24,
  scale: (points * 3) / 24,
  lossless: true,
  draw,
});

/** An icon with a smaller one at its lower right corner, which keeps a little room around itself. */
export const marked = (name: string, mark: string, look: IconLook = {}, size = 12) =>
  cutOut(line(name, look), disc(24 - size / 2, 24 - size / 2, size / 2 + 0.6, '#000000'), 24, 24) +
  symbol(24 - size / 2, 24 - size / 2, size, mark, { ...look, fill: 'none', stroke: 3 });

/** An illustration, `width` by `height` points on the screen. */
export const illustration = (
  file: string,
  width: number,
  height: number,
  draw: () => string,
  scale = 3,
): Picture => ({ file, width, height, scale, draw });
