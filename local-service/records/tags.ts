/*
 * Turns the genre ids on an account into tags, drawing on the genres of that account's country.
 * `viewedTags` marks a tag as opened if the viewer has a purchase for it, while `ownTags` marks
 * them all as opened.
 */
import { genresOf } from '../genres/index.ts';
import type { Genre } from '../genres/index.ts';
import type { Country } from '../masters/index.ts';
import type { Account } from '../world/account.ts';
import type { World } from '../world/world.ts';

/**
 * The file is chosen by the genre's `interest`, so genres of one country that share it share the
 * picture.
 */
export const genreImage = (country: Country, genre: Genre, origin: string): string =>
  `${origin}/pictures/places/${country}/${genre.interest}.jpg?w=480`;

/** A group that the member joined, as a tag on the profile. */
export interface Tag {
  id: number;
  name: string;
  image: string;
  need_points: number;
  opened: boolean;
}

const tag = (country: Country, genre: Genre, origin: string, opened: boolean): Tag => ({
  id: genre.id,
  name: genre.name,
  image: genreImage(country, genre, origin),
  need_points: genre.needPoints,
  opened,
});

/**
 * Goes through the country's genres rather than the ids, so tags follow that list's order, and an
 * id that is unknown there or stored twice adds nothing.
 */
const joined = ({ country, genreIds }: Account) =>
  genresOf(country).filter((genre) => genreIds.includes(genre.id));

/**
 * The purchase key names both the member and the genre: '42/7' opens genre 7 on member 42 only.
 * Code that records such a purchase has to build the key in the same form.
 */
export const viewedTags = (account: Account, viewer: Account, world: World, origin: string): Tag[] =>
  joined(account).map((genre) =>
    tag(
      account.country,
      genre,
      origin,
      world.purchases.opened(viewer.id, 'tag', `${account.id}/${genre.id}`) !== undefined,
    ),
  );

/** The own tags stand in records of their own. */
export const ownTags = (account: Account, origin: string): { genre: Tag }[] =>
  joined(account).map((genre) => ({ genre: tag(account.country, genre, origin, true) }));
