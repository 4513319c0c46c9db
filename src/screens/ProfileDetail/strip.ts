import type { ImageSourcePropType } from 'react-native';

import type { Lock } from '@/components/HorizontalImageList/HorizontalImageList';
import { ImageRole } from '@/features/profileDetail/imageRole';
import { SubImageShowable } from '@/features/profileDetail/photos';
import { RawCameraType } from '@/features/profileDetail/rawCameraType';
import type { Image, Profile, ProfileMovie } from '@/features/profileDetail/records';

/** A tile below the main photo. */
export interface StripItem {
  key: string;
  imageUrl: ImageSourcePropType;
  /** What the tile shows over its picture. */
  lock?: Lock;
  /** The movie behind the tile. */
  movie?: { id: number; uri: string };
  /** Of a photo: whom its owner keeps it for. */
  imageRole?: string;
  /** A photo that the viewer may see in large. */
  isShowable?: boolean;
  /** A raw photo or movie that the viewer hasn't opened yet. */
  unopened?: { type: RawCameraType; rawMediaId: number };
}

export interface StripPhoto extends Pick<Image, 'key' | 'imageRole' | 'main'> {
  imageUrl: { uri: string };
}
type StripMovie = Pick<ProfileMovie, 'id' | 'viewable'> & {
  movie: Pick<ProfileMovie['movie'], 'value' | 'valueThumbnail'>;
};

export interface StripSource extends Partial<
  Pick<Profile, 'rawImages' | 'rawMovies' | 'hasIncomingLike' | 'roomId' | 'canWatchMoviesForFree'>
> {
  images?: readonly StripPhoto[];
  movies?: readonly StripMovie[];
  /** The viewer's own photos and movies have no locks. */
  isOwn?: boolean;
}

const roleLock = (role: string, { hasIncomingLike, roomId }: StripSource): Lock | undefined => {
  // A match without a like of theirs opens the photo, but the tile keeps its heart.
  if (role === ImageRole.RelationUserOnly) return hasIncomingLike ? undefined : 'liked';
  return role === ImageRole.MatchingUserOnly && !roomId ? 'matched' : undefined;
};

/**
 * The tiles in their order: the first photo, the raw photo, the raw movie, the movies with the last one first, the
 * other photos. `listed` is the picture that the list showed, for members whose main photo isn't among theirs.
 */
export function stripOf(source: StripSource, listed?: ImageSourcePropType | null): StripItem[] {
  const { images = [], movies = [], rawImages = [], rawMovies = [], isOwn = false } = source;

  const photos: StripItem[] = images
    .filter(({ imageRole }) => imageRole !== ImageRole.ShowPrivate)
    .map(({ key, imageUrl, imageRole }) => ({
      key,
      imageUrl,
      imageRole,
      isShowable: isOwn || SubImageShowable(source, imageRole),
      lock: isOwn ? undefined : roleLock(imageRole, source),
    }));
  const hasMain = images.some(({ main, imageRole }) => main && imageRole !== ImageRole.ShowPrivate);
  if (photos.length > 0 && !hasMain && !isOwn && uriOf(listed)) {
    photos.unshift({
      key: 'main',
      imageUrl: listed as ImageSourcePropType,
      imageRole: ImageRole.ShowPublic,
      isShowable: true,
    });
  }

  const rawPhotos = rawImages
    .slice(0, 1)
    .map(({ imageUrl, isRawMediaOpened, rawMediaId = 0 }): StripItem => ({
      key: 'image_raw',
      imageUrl,
      imageRole: ImageRole.ShowPublic,
      isShowable: isRawMediaOpened,
      lock: isRawMediaOpened ? undefined : 'rawImage',
      unopened: isRawMediaOpened ? undefined : { type: RawCameraType.Image, rawMediaId },
    }));
  const rawFilms = rawMovies
    .slice(0, 1)
    .map(({ id, movie, isRawMediaOpened, rawMediaId = id }): StripItem => ({
      key: 'movie_raw',
      imageUrl: { uri: movie.valueThumbnail },
      movie: { id, uri: movie.value },
      lock: isRawMediaOpened ? undefined : 'rawMovie',
      unopened: isRawMediaOpened ? undefined : { type: RawCameraType.Video, rawMediaId },
    }));
  const films = movies
    .map(({ id, viewable, movie }): StripItem => ({
      key: `movie_${id}`,
      imageUrl: { uri: movie.valueThumbnail },
      movie: { id, uri: movie.value },
      lock: isOwn || viewable || source.canWatchMoviesForFree ? undefined : 'movie',
    }))
    .reverse();

  return [...photos.slice(0, 1), ...rawPhotos, ...rawFilms, ...films, ...photos.slice(1)];
}

/** The photos that taps on the main photo lead through. */
export const cycleOf = (strip: readonly StripItem[]): StripItem[] =>
  strip.filter(({ imageRole, isShowable }) => imageRole === ImageRole.ShowPublic && isShowable);

/** The address of a picture that lies at the service. */
export const uriOf = (source: ImageSourcePropType | null | undefined): string | undefined =>
  typeof source === 'object' && source !== null && 'uri' in source ? source.uri || undefined : undefined;
