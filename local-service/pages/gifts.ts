/*
 * Turns the path of a gift into a PNG: the path is matched against the gift list, the gift's icon
 * is read from `lucide-static`, and `sharp` renders it on a round ground.
 */
import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { gifts } from '../gifts.ts';

export const giftPath = (id: number): string => `/pictures/gifts/${id}.png`;

const size = 360;

/** The gift's icon in white on its colour; undefined when there is no such gift. */
export async function renderGift(path: string): Promise<Buffer | undefined> {
  // Comparing whole paths made by `giftPath` keeps links and lookup in step.
  const gift = gifts.find(({ id }) => giftPath(id) === path);
  if (!gift) return undefined;
  const file = new URL(`../../node_modules/lucide-static/icons/${gift.icon}.svg`, import.meta.url);
  // Strips the outer svg tags and all before them, so that the bare strokes fit into the new
  // drawing.
  const strokes = (await readFile(fileURLToPath(file), 'utf8')).replace(/^.*?<svg.*?>|<\/svg>/gs, '');
  // The icon of 24 units grows to 27.6, and a shift of 10.2 centres it in 48.
  return sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 48 48">
      <defs><radialGradient id="ground" cx="0.35" cy="0.25" r="0.9">
        <stop stop-color="${gift.color}" stop-opacity="0.72"/><stop offset="1" stop-color="${gift.color}"/>
      </radialGradient></defs>
      <circle cx="24" cy="24" r="23" fill="url(#ground)"/>
      <g transform="translate(10.2 10.2) scale(1.15)" fill="#fff" fill-opacity="0.18" stroke="#fff" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">${strokes}</g>
    </svg>`),
  )
    .png()
    .toBuffer();
}
