/**
 * Records the moving pictures behind whole screens: `npm run pictures:video`, or `npm run pictures:video -- match`
 * for those whose path contains a word. It needs ffmpeg (`apt-get install ffmpeg`). The still that shows until a
 * video runs is its first frame, among the pictures.
 */
import { execFileSync } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

import { chromium } from 'playwright-core';

import { dusk, height, width } from './dusk.ts';
import { matchScene } from './match.ts';

const framesPerSecond = 30;
const words = process.argv.slice(2);
const scenes = [
  { place: 'welcome', seconds: 7, draw: dusk },
  { place: 'match', seconds: 8, draw: matchScene },
].filter(({ place }) => words.length === 0 || words.some((word) => place.includes(word)));

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
try {
  for (const scene of scenes) await record(scene);
} finally {
  await browser.close();
}

async function record({ place, seconds, draw }: (typeof scenes)[number]) {
  const count = seconds * framesPerSecond;
  const path = `../../../assets/backgrounds/${place}/background_video.mp4`;
  const target = fileURLToPath(new URL(path, import.meta.url));
  const folder = await mkdtemp(join(tmpdir(), 'frames-'));
  let next = 0;
  await Promise.all(
    Array.from({ length: 4 }, async () => {
      const page = await browser.newPage({ viewport: { width, height } });
      await page.setContent('<style>body{margin:0}svg{display:block}</style>');
      for (let frame = next++; frame < count; frame = next++) {
        await page.evaluate(
          (markup) => void (document.body.innerHTML = markup),
          `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${draw(frame / count)}</svg>`,
        );
        await writeFile(
          join(folder, `${String(frame).padStart(4, '0')}.jpg`),
          await page.screenshot({ type: 'jpeg', quality: 96 }),
        );
      }
      await page.close();
    }),
  );
  const input = ['-framerate', String(framesPerSecond), '-i', join(folder, '%04d.jpg')];
  // What every browser, iPhone and Android phone can play; the index comes first, so that playing starts at once.
  const format = [
    '-c:v',
    'libx264',
    '-profile:v',
    'main',
    '-level',
    '4.0',
    '-pix_fmt',
    'yuv420p',
    '-movflags',
    '+faststart',
  ];
  const quality = ['-preset', 'veryslow', '-crf', '24', '-tune', 'animation', '-an'];
  execFileSync(
    'ffmpeg',
    ['-y', '-loglevel', 'error', ...input, '-vf', 'scale=out_range=tv', ...format, ...quality, target],
    {
      stdio: 'inherit',
    },
  );
  await rm(folder, { recursive: true });
}
