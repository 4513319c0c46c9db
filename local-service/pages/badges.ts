import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';

/** A round picture of an icon of the client's icon family, on a colour such as "#cf3377". */
export const badgePath = (icon: string, color: string): string =>
  `/pictures/badges/${icon}-${color.slice(1).toLowerCase()}.png`;

const size = 360;

/** The icon in white on its colour; undefined when the path names none. */
export async function renderBadge(path: string): Promise<Buffer | undefined> {
  const [, icon, digits] = /^\/pictures\/badges\/([a-z0-9-]+)-([0-9a-f]{6})\.png$/.exec(path) ?? [];
  if (icon === undefined) return undefined;
  const file = new URL(`../../node_modules/lucide-static/icons/${icon}.svg`, import.meta.url);
  const source = await readFile(fileURLToPath(file), 'utf8').catch(() => undefined);
  const strokes = source?.replace(/^.*?<svg.*?>|<\/svg>/gs, '');
  if (strokes === undefined) return undefined;
  const color = `#${digits}`;
  return sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 48 48">
      <defs><radialGradient id="ground" cx="0.35" cy="0.25" r="0.9">
        <stop stop-color="${color}" stop-opacity="0.72"/><stop offset="1" stop-color="${color}"/>
      </radialGradient></defs>
      <circle cx="24" cy="24" r="23" fill="url(#ground)"/>
      <g transform="translate(10.2 10.2) scale(1.15)" fill="#fff" fill-opacity="0.18" stroke="#fff" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">${strokes}</g>
    </svg>`),
  )
    .png()
    .toBuffer();
}
