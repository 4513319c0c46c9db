import { globSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

const width = 390;
const gap = 16;

/** All pictures of a journey side by side in `sheet.png`, to be looked at in one go. */
export async function makeSheet(folder: string): Promise<void> {
  const files = globSync('**/[0-9]*.png', { cwd: folder }).sort();
  const pictures = await Promise.all(
    files.map((file) => sharp(join(folder, file)).resize({ width }).toBuffer({ resolveWithObject: true })),
  );
  if (pictures.length === 0) return;
  const height = Math.max(...pictures.map(({ info }) => info.height));
  await sharp({
    create: { width: pictures.length * (width + gap) - gap, height, channels: 3, background: '#888888' },
  })
    .composite(pictures.map(({ data }, index) => ({ input: data, left: index * (width + gap), top: 0 })))
    .png()
    .toFile(join(folder, 'sheet.png'));
}
