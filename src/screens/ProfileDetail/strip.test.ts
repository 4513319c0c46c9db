import { ImageRole } from '@/features/profileDetail/imageRole';
import type { Image, ProfileMovie } from '@/features/profileDetail/records';

import { cycleOf, stripOf } from './strip';

const photo = (name: string, more: Partial<Image> = {}): Image => ({
  key: name,
  imageUrl: { uri: name },
  main: false,
  imageRole: ImageRole.ShowPublic,
  sortOrder: 0,
  ...more,
});
const movie = (id: number, more: Partial<ProfileMovie> = {}) =>
  ({ id, movie: { value: `${id}.mp4`, valueThumbnail: `${id}.jpg` }, ...more }) as ProfileMovie;

const main = photo('P1', { main: true });
const keys = (...given: Parameters<typeof stripOf>) => stripOf(...given).map(({ key }) => key);
const locks = (...given: Parameters<typeof stripOf>) => stripOf(...given).map(({ lock }) => lock);

it('shows photos, raw media and movies in their order', () => {
  const source = {
    images: [main, photo('P2'), photo('P3', { imageRole: ImageRole.ShowPrivate })],
    movies: [movie(1), movie(2)],
    rawImages: [photo('R', { rawMediaId: 7 })],
    rawMovies: [movie(3)],
  };
  expect(keys(source)).toEqual(['P1', 'image_raw', 'movie_raw', 'movie_2', 'movie_1', 'P2']);
});

it('begins with the list’s picture for a member whose main photo isn’t among theirs', () => {
  expect(keys({ images: [photo('P2')] }, { uri: 'listed' })).toEqual(['main', 'P2']);
  expect(keys({ images: [photo('P2')] }, 5)).toEqual(['P2']);
  expect(keys({ images: [main] }, { uri: 'listed' })).toEqual(['P1']);
  expect(keys({}, { uri: 'listed' })).toEqual([]);
});

it('locks photos by whom they are for; a match opens those for liked members under their heart', () => {
  const images = [
    main,
    photo('liked', { imageRole: ImageRole.RelationUserOnly }),
    photo('matched', { imageRole: ImageRole.MatchingUserOnly }),
  ];
  const showable = (source: object) => stripOf({ images, ...source }).map(({ isShowable }) => isShowable);
  expect([locks({ images }), showable({})]).toEqual([
    [undefined, 'liked', 'matched'],
    [true, false, false],
  ]);
  const liked = { hasIncomingLike: true };
  expect([locks({ images, ...liked }), showable(liked)]).toEqual([
    [undefined, undefined, 'matched'],
    [true, true, false],
  ]);
  const matched = { roomId: '8' };
  expect([locks({ images, ...matched }), showable(matched)]).toEqual([
    [undefined, 'liked', undefined],
    [true, true, true],
  ]);
  expect(locks({ images, isOwn: true })).toEqual([undefined, undefined, undefined]);
});

it('locks movies and raw media until they are paid for or open to the viewer', () => {
  const source = { movies: [movie(1), movie(2, { viewable: true })], rawMovies: [movie(3)] };
  expect(locks(source)).toEqual(['rawMovie', undefined, 'movie']);
  expect(locks({ ...source, canWatchMoviesForFree: true })).toEqual(['rawMovie', undefined, undefined]);
  const opened = { ...source, rawMovies: [movie(3, { isRawMediaOpened: true })] };
  expect(locks(opened)).toEqual([undefined, undefined, 'movie']);
});

it('takes a photo whose address speaks of a movie for a photo', () => {
  const [, tile] = stripOf({ images: [main, photo('/movie-night.jpg')] });
  expect([tile?.movie, tile?.lock, tile?.isShowable]).toEqual([undefined, undefined, true]);
});

it('leads taps through what everybody may see, and opened raw photos', () => {
  const strip = stripOf({
    images: [main, photo('P2', { imageRole: ImageRole.MatchingUserOnly }), photo('P3')],
    roomId: '8',
    movies: [movie(1, { viewable: true })],
    rawImages: [photo('R', { isRawMediaOpened: true })],
  });
  expect(cycleOf(strip).map(({ key }) => key)).toEqual(['P1', 'image_raw', 'P3']);
});
