/*
 * Lets members add, replace and delete the movies on their own profile. The file goes into
 * me.movieUploads under a path, while me.movies holds the entries that point to such paths. Adding
 * and replacing both store through upload; replacing and deleting find their entry through named.
 */
import { memberCall } from '../../core/call.ts';
import type { MemberRequest } from '../../core/call.ts';
import { done, errorCode, Refusal } from '../../core/reply.ts';
import { say } from '../../core/texts.ts';
import type { MemberMovie } from '../../members/types.ts';
import { editState } from '../../world/reviews.ts';
import { readMovie } from '../uploads.ts';

/** Uploaded movies are numbered from here, clear of pictures and of invented movies. */
const firstUpload = 200;

const roleOf = ({ body }: MemberRequest) => (body.flag('is_raw') ? 'raw' : 'normal');

/** The movie that a request names by its place among those of its role. */
function named(request: MemberRequest): MemberMovie {
  const movies = request.me.movies.filter((movie) => movie.role === roleOf(request));
  // The place counts within the role: among normal, raw, normal, place 1 of the normal ones is the
  // third movie. Without a place, -1 finds nothing and the call is refused.
  const movie = movies[request.body.number('target_sort_order') ?? -1];
  if (!movie) throw new Refusal('missing', errorCode.notFound, 404);
  return movie;
}

function upload({ me, world, body }: MemberRequest): Pick<MemberMovie, 'path' | 'state'> {
  const file = readMovie(body.text('movie'));
  // Deleting a movie leaves its upload in the map, so the size does not fall here and the next
  // path is a new one.
  const path = `/movies/${me.id}/${firstUpload + me.movieUploads.size}`;
  me.movieUploads.set(path, file);
  return { path, state: editState(world.review) };
}

const createMovie = memberCall('POST', '/v1/users/me/profile/movies/create', 'query', (request) => {
  const { me, language } = request;
  const file = upload(request);
  // upload has already added its entry, hence the - 1: the first path ends in 200, the size is
  // then 1, and number is 200 again.
  const number = firstUpload + me.movieUploads.size - 1;
  me.movies.push({
    ...file,
    id: me.id * 1000 + number,
    thumbnail: number,
    role: roleOf(request),
  });
  return done(say(language, 'saved'));
});

const replaceMovie = memberCall('POST', '/v1/users/me/profile/movies/update', 'query', (request) => {
  // named runs before upload, so a refused place stores no file. The entry keeps its id, thumbnail
  // and role.
  Object.assign(named(request), upload(request));
  return done(say(request.language, 'saved'));
});

const deleteMovie = memberCall('POST', '/v1/users/me/profile/movies/delete', 'query', (request) => {
  const movie = named(request);
  request.me.movies = request.me.movies.filter((candidate) => candidate !== movie);
  return done(say(request.language, 'saved'));
});

export const movieCalls = [createMovie, replaceMovie, deleteMovie];
