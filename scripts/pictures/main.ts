/**
 * Draws the client's pictures into `assets/`: `npm run pictures`, or `npm run pictures -- my_page` for those
 * whose path contains a word. With `--sheet` it also puts them side by side in `.cache/pictures.png`, to look at.
 */
import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';

import { chromium, type Page } from 'playwright-core';
import sharp from 'sharp';

import type { Picture } from './picture.ts';

const root = fileURLToPath(new URL('../../', import.meta.url));
const assets = join(root, 'assets');
const words = process.argv.slice(2).filter((argument) => !argument.startsWith('--'));

/**
 * Sorting fixes the order of the lists, and `Promise.all` keeps it whichever import finishes
 * first, so the pictures are queued in the same order on each run.
 */
const lists = (await readdir(new URL('lists/', import.meta.url))).sort();
const pictures = (
  await Promise.all(lists.map((list) => import(`./lists/${list}`) as Promise<{ pictures: Picture[] }>))
)
  .flatMap((list) => list.pictures)
  .filter(({ file }) => words.length === 0 || words.some((word) => file.includes(word)));

/**
 * `indexOf` finds the first place of a path, so what stays are the later ones: `a, b, a` leaves
 * `a`. Two entries with one path would write to the same file, possibly from two pages at the same
 * time.
 */
const doubles = pictures.map(({ file }) => file).filter((file, index, all) => all.indexOf(file) !== index);
if (doubles.length > 0) throw new Error(`listed twice: ${doubles.join(', ')}`);

const fonts = [500, 700, 900]
  .map((weight) => pathToFileURL(join(root, `node_modules/@fontsource/zen-maru-gothic/${weight}.css`)).href)
  .map((href) => `<link rel="stylesheet" href="${href}">`)
  .join('');

/**
 * The viewport and the SVG get the same pixel size while the `viewBox` keeps the drawing's own
 * units, so a 24 by 24 icon at scale 3 fills 72 by 72 pixels and the screenshot needs no cropping.
 */
const render = async (page: Page, picture: Picture, scale: number, time = 1) => {
  const width = Math.round(picture.width * scale);
  const height = Math.round(picture.height * scale);
  await page.setViewportSize({ width, height });
  await page.evaluate(
    async ([markup]) => {
      document.body.innerHTML = markup as string;
      // Typefaces are only asked for once a text that needs them has been laid out.
      document.body.getBoundingClientRect();
      await document.fonts.ready;
      for (const group of document.querySelectorAll<SVGGElement>('g[data-fit]')) {
        const widest = Math.max(
          ...[...group.querySelectorAll('text')].map((line) => line.getComputedTextLength()),
        );
        // A group whose widest line measures 400 for a limit of 320 has an excess of 1.25, and its
        // font size of 40 becomes 32. Texts that already fit keep their size.
        const excess = widest / Number(group.dataset.fit || Infinity);
        if (excess > 1)
          group.setAttribute('font-size', String(Number(group.getAttribute('font-size')) / excess));
      }
    },
    [
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${picture.width} ${picture.height}">${picture.draw(time)}</svg>`,
    ],
  );
  return page.screenshot({ omitBackground: true });
};

/**
 * The ending of the path chooses the format. Screenshots are transparent where nothing was drawn,
 * which JPEG can't hold, so that branch lays white underneath; `lossless` matters for WebP alone.
 */
const save = async (file: string, drawn: Buffer, lossless = false) => {
  const path = join(assets, file);
  await mkdir(dirname(path), { recursive: true });
  const image = sharp(drawn);
  if (file.endsWith('.png')) await image.png({ compressionLevel: 9 }).toFile(path);
  else if (file.endsWith('.jpg'))
    await image.flatten({ background: '#FFFFFF' }).jpeg({ quality: 84, mozjpeg: true }).toFile(path);
  else
    await image
      .webp(lossless ? { lossless, effort: 6 } : { quality: 86, smartSubsample: true, effort: 6 })
      .toFile(path);
};

const frameMs = 50;

/** Moving pictures have no half-transparent edges, so they are drawn for the ground on which they lie. */
const saveMoving = async (page: Page, picture: Picture, milliseconds: number) => {
  const frames: Buffer[] = [];
  // 1200 ms make 24 frames, at the times 1/24, 2/24 and so on up to 1. Counting from 1 leaves out
  // time 0 and ends exactly on the finished drawing.
  const count = Math.round(milliseconds / frameMs);
  for (let frame = 1; frame <= count; frame += 1) {
    frames.push(await render(page, picture, picture.scale, frame / count));
  }
  const path = join(assets, picture.file);
  await mkdir(dirname(path), { recursive: true });
  await sharp(frames, { join: { animated: true } })
    .gif({ delay: frames.map(() => frameMs), loop: 1, effort: 10, colours: 32, dither: 0 })
    .toFile(path);
  return frames.at(-1)!;
};

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const sheet: { file: string; drawn: Buffer }[] = [];
/**
 * The pages take pictures off this copy until it is empty, while `pictures` keeps its length for
 * the closing message.
 */
const waiting = [...pictures];
const blank = join(tmpdir(), `pictures-${process.pid}.html`);
// A page opened from a `file:` address may load the typefaces from disk, which Chromium refuses to
// a page without such an address.
await writeFile(
  blank,
  `<!doctype html><meta charset="utf-8">${fonts}<style>body{margin:0;font-family:"Zen Maru Gothic"}svg{display:block}</style>`,
);
try {
  await Promise.all(
    Array.from({ length: 4 }, async () => {
      const page = await browser.newPage();
      await page.goto(pathToFileURL(blank).href);
      // `shift` takes a picture off the list in one step, with no `await` in between, so no two of
      // the four pages draw the same one.
      for (let picture = waiting.shift(); picture; picture = waiting.shift()) {
        const { file, lossless, ownSize, milliseconds } = picture;
        if (milliseconds !== undefined) {
          sheet.push({ file, drawn: await saveMoving(page, picture, milliseconds) });
          continue;
        }
        let drawn = await render(page, picture, picture.scale);
        await save(file, drawn, lossless);
        for (const times of ownSize ? [2, 3] : []) {
          drawn = await render(page, picture, picture.scale * times);
          await save(file.replace(/\.\w+$/, `@${times}x$&`), drawn, lossless);
        }
        sheet.push({ file, drawn });
      }
    }),
  );
  if (process.argv.includes('--sheet')) {
    const page = await browser.newPage({ viewport: { width: 1600, height: 1000 } });
    const cells = sheet
      .sort((a, b) => (a.file < b.file ? -1 : 1))
      .map(
        ({ file, drawn }) =>
          `<figure><img src="data:image/png;base64,${drawn.toString('base64')}"><figcaption>${file.replace(/^\w+\//, '')}</figcaption></figure>`,
      );
    await page.setContent(
      `<style>body{display:flex;flex-wrap:wrap;gap:10px;margin:10px;font:11px sans-serif}figure{margin:0;width:${sheet.length > 40 ? 120 : 250}px}img{width:100%;max-height:400px;object-fit:contain;background:#d9d6e0;border-radius:6px}figcaption{overflow-wrap:anywhere}</style>${cells.join('')}`,
    );
    await mkdir(join(root, '.cache'), { recursive: true });
    await page.screenshot({ path: join(root, '.cache/pictures.png'), fullPage: true });
  }
} finally {
  await browser.close();
  await rm(blank);
}
console.log(`${pictures.length} pictures drawn`);
