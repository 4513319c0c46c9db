/*
 * Lists members' movies and opens movies, raw media and tags for the reader. The opening calls
 * first make sure that the thing exists, then go through openOnce, which charges the first time
 * and records the opening in world.purchases. The gallery only reads.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { pageNumber, pageOf } from '../../core/pages.ts';
import { done, errorCode, ok, Refusal } from '../../core/reply.ts';
import { genresOf } from '../../genres/index.ts';
import type { MemberMovie, MemberPicture } from '../../members/types.ts';
import { viewedMovies, watchesForFree } from '../../records/movies.ts';
import type { Account } from '../../world/account.ts';
import { likeRate, pay, prices } from '../../world/prices.ts';
import type { Opened } from '../../world/purchases.ts';
import { visibleTo } from '../../world/search.ts';
import { rowsOf } from '../likes/rows.ts';
import { target } from '../target.ts';

const pageSize = 20;

/** Opens something once; who has opened it before pays nothing. */
function openOnce({ me, world }: MemberRequest, kind: Opened, id: number | string, points: number): void {
  if (world.purchases.opened(me.id, kind, id)) return;
  // Paid before it is recorded, so a failed payment leaves the thing closed.
  pay(me, points);
  world.purchases.open(me.id, kind, id);
}

/**
 * Both conditions are needed: raw movies and those not accepted can't be watched through
 * watchMovie.
 */
const isPublic = (movie: MemberMovie) => movie.role === 'normal' && movie.state === 'accepted';

const gallery = memberCall('GET', '/v1/profile_movies', 'query', (request) => {
  const { me, world, query, origin } = request;
  // Flattened to one entry per movie before paging, so a page holds up to 20 movies, not members,
  // and an owner with several movies appears several times.
  const movies = visibleTo(me, world).flatMap((owner) =>
    viewedMovies(owner, me, world, origin).map((movie) => ({ owner, movie })),
  );
  // rowsOf runs just for the movies on the page. The movie's fields are spread after the owner's
  // row and win over equal names.
  return ok({
    result: true,
    message: '',
    profile_movies: pageOf(movies, query, pageSize).map(({ owner, movie }) => ({
      ...rowsOf(request, [owner.id])[0],
      ...movie,
      relation_point: likeRate(owner),
      can_watch_movies_for_free: watchesForFree(me),
    })),
    loaded_page_index: pageNumber(query),
    loaded_page_count: pageSize,
  });
});

const watchMovie = memberCall('GET', '/v1/profile_movies/:movieId', 'query', (request) => {
  const { me, world, query } = request;
  const id = query.number('movieId');
  const owner = [...world.accounts.values()].find((account) =>
    account.movies.some((movie) => movie.id === id && isPublic(movie)),
  );
  if (!owner) throw new Refusal('memberGone', errorCode.notFound, 404);
  // Free views go through openOnce at a price of 0 and are recorded as well. The id is known to be
  // set, since a movie matched it.
  openOnce(request, 'movie', id!, watchesForFree(me) || owner === me ? 0 : prices.movie);
  return done();
});

/** Raw photos and movies are a right of gold members, who pay nothing more. */
const openRawMedia = memberCall('POST', '/v1/users/me/profile/images/open_raw_media', 'query', (request) => {
  const { me, world, body } = request;
  const id = body.number('media_id');
  // Whatever isn't 'movie' is treated as an image. The kind also keeps the records apart, so a
  // movie and an image with the same id don't open each other.
  const kind = body.text('media_type') === 'movie' ? 'raw movie' : 'raw image';
  const media = (account: Account): (MemberPicture | MemberMovie)[] =>
    kind === 'raw movie' ? account.movies : account.pictures;
  const found = [...world.accounts.values()].some((account) =>
    media(account).some((medium) => medium.id === id && medium.role === 'raw'),
  );
  if (!found) throw new Refusal('memberGone', errorCode.notFound, 404);
  // Comes after the search, so an unknown id is answered as not found whatever the plan.
  if (!me.membership.gold) throw new Refusal('needsPlan', errorCode.denied);
  openOnce(request, kind, id!, 0);
  return done();
});

const openTag = memberCall('POST', '/v1/users/tag_open_histories', 'query', (request) => {
  const { body } = request;
  const other = target(request, body.number('target_user_id'));
  const genre = genresOf(other.country).find(({ id }) => id === body.number('target_genre_id'));
  if (!genre || !other.genreIds.includes(genre.id)) throw new Refusal('missing', errorCode.notFound, 404);
  // The key joins member and genre, such as '12/5' for genre 5 on member 12. The same genre on
  // another member is therefore opened and charged separately.
  openOnce(request, 'tag', `${other.id}/${genre.id}`, genre.needPoints);
  return done();
});

export const mediaCalls = [gallery, watchMovie, openRawMedia, openTag];
