import type { Country } from '../masters/types.ts';
import { interestKeys } from '../members/types.ts';
import type { InterestKey } from '../members/types.ts';
import { indonesianGenres } from './indonesian.ts';
import { japaneseGenres } from './japanese.ts';

/** A group that members join to show what they like; on their profiles it is a tag. */
export interface Genre {
  id: number;
  interest: InterestKey;
  name: string;
  description: string;
  /** What looking at one of its members costs; 0 for the open ones. */
  needPoints: number;
  /** Shown among the popular ones above all others. */
  isPickedUp: boolean;
}

export type GenreTexts = Record<InterestKey, readonly [name: string, description: string]>;

const texts: Record<Country, GenreTexts> = { JP: japaneseGenres, ID: indonesianGenres };
const locked: readonly InterestKey[] = ['onsen', 'drinks', 'drive'];
const popular: readonly InterestKey[] = ['cafe', 'travel', 'movies', 'drinks'];

const build = (country: Country): Genre[] =>
  interestKeys.map((interest, index) => {
    const [name, description] = texts[country][interest];
    return {
      id: index + 1,
      interest,
      name,
      description,
      needPoints: locked.includes(interest) ? 3 : 0,
      isPickedUp: popular.includes(interest),
    };
  });

const genres: Record<Country, readonly Genre[]> = { JP: build('JP'), ID: build('ID') };

export const genresOf = (country: Country): readonly Genre[] => genres[country];

export const genreIdsOf = (interests: readonly InterestKey[]): number[] =>
  interests.map((interest) => interestKeys.indexOf(interest) + 1);
