import { globSync } from 'node:fs';
import { join } from 'node:path';

import sharp from 'sharp';

const width = 390;
const gap = 16;
const perRow = 6;
const perSheet = 2 * perRow;

/** The pictures of a journey side by side in `sheet-1.png` and so on, to be looked at in one go. */
export async function makeSheets(folder: string): Promise<void> {
  const files = globSync('**/[0-9]*.png', { cwd: folder }).sort();
  for (let first = 0; first < files.length; first += perSheet) {
    const pictures = await Promise.all(
      files
        .slice(first, first + perSheet)
        .map((file) => sharp(join(folder, file)).resize({ width }).toBuffer({ resolveWithObject: true })),
    );
    const height = Math.max(...pictures.map(({ info }) => info.height));
    const rows = Math.ceil(pictures.length / perRow);
    const columns = Math.min(pictures.length, perRow);
    await sharp({
      create: {
        width: columns * (width + gap) - gap,
        height: rows * (height + gap) - gap,
        channels: 3,
        background: '#888888',
      },
    })
      .composite(
        pictures.map(({ data }, index) => ({
          input: data,
          left: (index % perRow) * (width + gap),
          top: Math.floor(index / perRow) * (height + gap),
        })),
      )
      .png()
      .toFile(join(folder, `sheet-${first / perSheet + 1}.png`));
  }
}
