import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Country } from '../masters/types.ts';
import { Dice } from '../members/dice.ts';
import type { InterestKey, Member } from '../members/types.ts';
import { pictureOf } from './album.ts';
import { PictureCache } from './cache.ts';
import { compose } from './compose.ts';
import { develop } from './develop.ts';
import { film, sourceWidth } from './film.ts';
import { placesFor } from './scenes/index.ts';

interface RenderedPicture {
  body: Buffer;
  type: string;
}

/** Changes with the code that draws, so that no picture of an older drawing is served from disk. */
function editionOf(folder: string): string {
  const hash = createHash('sha1');
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort()) {
    if (name.endsWith('.ts') && !name.endsWith('.test.ts')) hash.update(readFileSync(join(folder, name)));
  }
  return hash.digest('hex').slice(0, 10);
}

const edition = editionOf(fileURLToPath(new URL('.', import.meta.url)));
const cache = new PictureCache(fileURLToPath(new URL('../../.cache/pictures', import.meta.url)), 64_000_000);

/** Draws picture `index` of the member anew: an upright JPEG of 4:5. */
export function drawPicture(member: Member, index: number, width: number): Promise<Buffer> {
  const { backdrop, shot } = pictureOf(member, index);
  return develop(compose(backdrop, shot, width), width);
}

/** Picture `index` of the member as wide as asked, from the cache where it was drawn before. */
export async function renderPicture(member: Member, index: number, width: number): Promise<RenderedPicture> {
  const size = Math.round(Math.min(1600, Math.max(40, width)));
  const { id, sex, country, age, interests, choices, pictures } = member;
  const key = JSON.stringify([
    edition,
    id,
    sex,
    country,
    age,
    interests,
    choices.figureId,
    pictures[index]?.role,
    index,
    size,
  ]);
  return { body: await cache.get(key, () => drawPicture(member, index, size)), type: 'image/jpeg' };
}

/** A place where people with this interest go, without anybody in it. */
export async function renderPlace(
  country: Country,
  interest: InterestKey,
  width: number,
): Promise<RenderedPicture> {
  const size = Math.round(Math.min(1600, Math.max(40, width)));
  const draw = () => {
    const place = placesFor(country, interest)[0]!;
    return develop(compose(place.draw(new Dice(interest.length * 31)), null, size), size);
  };
  const key = JSON.stringify([edition, 'place', country, interest, size]);
  return { body: await cache.get(key, draw), type: 'image/jpeg' };
}

/** A short movie of what the picture shows. */
export async function renderFilm(member: Member, index: number): Promise<RenderedPicture> {
  const { id, sex, country, age, interests, choices } = member;
  const key = JSON.stringify([edition, 'film', id, sex, country, age, interests, choices.figureId, index]);
  const draw = async () => film(await drawPicture(member, index, sourceWidth));
  return { body: await cache.get(key, draw), type: 'video/webm' };
}
