import type { MyProfile } from '@/features/mainUserProfile/records';
import type { ProfileMovieGalleryRecord } from '@/features/profileMovies/records';

type Movie = Pick<ProfileMovieGalleryRecord, 'viewable' | 'canWatchMoviesForFree'>;

/** Whether a movie of the gallery plays without points. */
export const mayWatch = (movie: Movie, me: Partial<MyProfile> | undefined): boolean =>
  Boolean(movie.viewable || movie.canWatchMoviesForFree || me?.goldChargingMember || me?.isVip);
