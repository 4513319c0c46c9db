/*
 * Shapes a member's movies for their owner and for viewers. ownMovie builds the common record, and
 * the two viewer lists add whether that viewer has opened the movie. Viewers get accepted movies
 * only, while ownMovie takes any state.
 */
import type { MemberMovie, ReviewState } from '../members/types.ts';
import type { Account } from '../world/account.ts';
import type { World } from '../world/world.ts';
import { pictureAddress } from './pictures.ts';

/** The addresses of a movie by where they stand in the review; '' where there is none. */
interface MovieFiles {
  /**
   * Filled in every state, unlike the was_ fields, of which at most one pair is filled.
   */
  value: string;
  value_thumbnail: string;
  was_accepted: string;
  was_accepted_thumbnail: string;
  was_rejected: string;
  was_rejected_thumbnail: string;
  was_reserve: string;
  was_reserve_thumbnail: string;
  before: string;
  before_thumbnail: string;
  status: ReviewState;
  rejected_reason: string | null;
  reserve_reason: string | null;
  /**
   * Set only for an accepted movie, from the creation time of the account.
   */
  confirmed_at: string | null;
}

export interface OwnMovie {
  id: number;
  approvable_status: ReviewState;
  movie: MovieFiles;
}

export interface ViewedMovie extends OwnMovie {
  viewable: boolean;
  already_viewed: boolean;
}

export interface ViewedRawMovie extends OwnMovie {
  opened: boolean;
}

/**
 * The thumbnail is one of the member's pictures, asked for at a width of 480.
 */
export function ownMovie(account: Account, movie: MemberMovie, origin: string): OwnMovie {
  const file = `${origin}${movie.path}`;
  const thumbnail = `${pictureAddress(origin, account.id, movie.thumbnail)}?w=480`;
  // Gives the pair of addresses if the movie is in the given state, else two empty strings. For a
  // rejected movie only the rejected pair is filled; a state other than these three leaves all of
  // them empty.
  const when = (state: ReviewState) =>
    (movie.state === state ? [file, thumbnail] : ['', '']) as [string, string];
  const [accepted, rejected, reserved] = [when('accepted'), when('rejected'), when('reserve')];
  return {
    id: movie.id,
    approvable_status: movie.state,
    movie: {
      value: file,
      value_thumbnail: thumbnail,
      was_accepted: accepted[0],
      was_accepted_thumbnail: accepted[1],
      was_rejected: rejected[0],
      was_rejected_thumbnail: rejected[1],
      was_reserve: reserved[0],
      was_reserve_thumbnail: reserved[1],
      before: '',
      before_thumbnail: '',
      status: movie.state,
      rejected_reason: null,
      reserve_reason: null,
      confirmed_at: movie.state === 'accepted' ? account.createdAt : null,
    },
  };
}

/**
 * 259,200,000 ms, compared with the age of the account.
 */
const threeDays = 3 * 86_400_000;

/** Gold and VIP members watch all they like, and newcomers for their first three days. */
export const watchesForFree = ({ membership, createdAt }: Account): boolean =>
  membership.gold || membership.vip || Date.now() - Date.parse(createdAt) < threeDays;

/**
 * The role keeps normal and raw movies apart, so no movie appears in both viewer lists.
 */
const shown = (account: Account, role: MemberMovie['role']) =>
  account.movies.filter((movie) => movie.role === role && movie.state === 'accepted');

/**
 * The first account owns the movies, the second watches; swapping them still compiles.
 */
export const viewedMovies = (
  account: Account,
  viewer: Account,
  world: World,
  origin: string,
): ViewedMovie[] =>
  shown(account, 'normal').map((movie) => {
    // One purchase lookup answers both flags, so they never differ.
    const opened = world.purchases.opened(viewer.id, 'movie', movie.id) !== undefined;
    return { ...ownMovie(account, movie, origin), viewable: opened, already_viewed: opened };
  });

/**
 * Opened raw movies are looked up under their own kind, so having opened a normal movie with the
 * same id does not count.
 */
export const viewedRawMovies = (
  account: Account,
  viewer: Account,
  world: World,
  origin: string,
): ViewedRawMovie[] =>
  shown(account, 'raw').map((movie) => ({
    ...ownMovie(account, movie, origin),
    opened: world.purchases.opened(viewer.id, 'raw movie', movie.id) !== undefined,
  }));
