import { fileURLToPath } from 'node:url';
import type { Member } from '../members/types.ts';
import { pictureOf } from './album.ts';
import { PictureCache } from './cache.ts';
import { compose } from './compose.ts';
import { develop } from './develop.ts';

/** Raise this whenever pictures change, or the old ones stay on disk. */
const edition = 1;

const cache = new PictureCache(fileURLToPath(new URL('../../.cache/pictures', import.meta.url)), 64_000_000);

export interface RenderedPicture {
  body: Buffer;
  type: string;
}

/** Picture `index` of the member, upright 4:5, as wide as asked. */
export async function renderPicture(member: Member, index: number, width: number): Promise<RenderedPicture> {
  const size = Math.round(Math.min(1600, Math.max(40, width)));
  const traits = [
    member.id,
    member.sex,
    member.country,
    member.age,
    member.choices.figureId,
    member.interests,
  ];
  const body = await cache.get(JSON.stringify([edition, traits, index, size]), () => {
    const { backdrop, shot } = pictureOf(member, index);
    return develop(compose(backdrop, shot, size), size);
  });
  return { body, type: 'image/jpeg' };
}
