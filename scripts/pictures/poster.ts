import { golden, illustration, symbol } from './parts.ts';
import { cast, person } from './people.ts';
import { at, box, clip, disc, gradient, palette, shadow, text, tone } from './svg.ts';

/** A member's photo as it lies in the client: a rounded card with a soft shadow. */
export const photoCard = (
  x: number,
  y: number,
  width: number,
  height: number,
  who: keyof typeof cast,
  ground: readonly [string, string],
  turn = 0,
) => {
  const scale = Math.max(width, height * 0.86) / 400;
  const inside = `<rect width="${width}" height="${height}" rx="${width * 0.13}"/>`;
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${shadow(
    box(0, 0, width, height, width * 0.13, palette.white),
  )}${clip(
    inside,
    gradient(ground, (paint) => box(0, 0, width, height, 0, paint)) +
      at((width - 400 * scale) / 2, height - 392 * scale, scale, person(cast[who])),
  )}</g>`;
};

/** A rounded sheet with a ground of its own; `inner` doesn't leave it. */
export const sheet = (
  width: number,
  height: number,
  colors: readonly string[],
  inner: string,
  { radius = 20, direction = [0, 0, 0.3, 1] as readonly [number, number, number, number] } = {},
) =>
  clip(
    box(0, 0, width, height, radius, palette.white),
    gradient(colors, (paint) => box(0, 0, width, height, 0, paint), direction) + inner,
  );

/** One thing to know: an icon, a line in bold, and what it means. */
export interface Point {
  icon: string;
  title: string;
  caption?: string;
}

/** Things to know under each other, each on a white row. */
export const points = (
  x: number,
  y: number,
  width: number,
  rows: readonly Point[],
  {
    height = 62,
    gap = 10,
    colors = [palette.quorelPurple, palette.quorelPink] as readonly string[],
    numbered = false,
  } = {},
) =>
  rows
    .map((row, index) => {
      const top = y + index * (height + gap);
      const middle = top + height / 2;
      const left = x + height * 0.95;
      const room = width - height * 0.95 - 14;
      const lines = row.caption?.split('\n').length ?? 0;
      const mark = numbered
        ? text(x + height * 0.48, middle + 6.5, String(index + 1), {
            size: 18,
            color: palette.white,
            weight: 900,
          })
        : symbol(x + height * 0.48, middle, 21, row.icon, { color: palette.white, stroke: 2.2 });
      return (
        shadow(box(x, top, width, height, 14, palette.white), { dy: 2, blur: 5, opacity: 0.1 }) +
        gradient(colors, (paint) => disc(x + height * 0.48, middle, Math.min(19, height * 0.33), paint)) +
        mark +
        text(left, middle + 5 - lines * 8.5, row.title, {
          size: 14.5,
          color: palette.blackPrimary,
          anchor: 'start',
          fit: room,
        }) +
        (row.caption
          ? text(left, middle + 16 - (lines - 1) * 8.5, row.caption, {
              size: 11.5,
              color: palette.secondaryText,
              weight: 500,
              anchor: 'start',
              fit: room,
            })
          : '')
      );
    })
    .join('');

/** A coin with a letter or an icon's name on it. */
export const coin = (x: number, y: number, radius: number, face = 'P') =>
  shadow(
    gradient(golden, (paint) => disc(x, y, radius, paint)) +
      disc(x, y, radius * 0.76, 'none', `stroke="#FFF3CF" stroke-width="${radius * 0.07}"`) +
      (face.length === 1
        ? text(x, y + radius * 0.39, face, { size: radius * 1.1, color: palette.white, weight: 900 })
        : symbol(x, y, radius * 0.95, face, { color: palette.white, stroke: 2.6 })),
    { dy: 2, blur: 4 },
  );

/** What stands above the words of a list with nothing on it, within 120 by 120. */
export const emptyView = (file: string, draw: () => string) =>
  illustration(
    `icons/empty_view/${file}.webp`,
    120,
    120,
    () => gradient([tone.lavender, tone.blush], (paint) => disc(60, 60, 54, paint)) + draw(),
  );
