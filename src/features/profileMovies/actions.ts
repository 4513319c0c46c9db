import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { ProfileMovieGalleryRecord } from './records';

export const ActionType = {
  ProfileMovieGalleryFetchRequested: 'ProfileMovieGalleryFetchRequested',
  ProfileMovieGalleryFetchSucceeded: 'ProfileMovieGalleryFetchSucceeded',
  ProfileMovieGalleryFetchFailed: 'ProfileMovieGalleryFetchFailed',
  UpdateProfileMovieGalleryParams: 'UpdateProfileMovieGalleryParams',
  ResetProfileMovieGallery: 'ResetProfileMovieGallery',
} as const;

/** Asks for the next page of the gallery. */
export const profileMovieGalleryFetchRequested = () => ({
  type: ActionType.ProfileMovieGalleryFetchRequested,
});
/** `sent` counts the movies that were left out as unreadable, too. */
export const profileMovieGalleryFetchSucceeded = (
  profileMovieGalley: readonly ProfileMovieGalleryRecord[],
  loadedPageIndex: number,
  loadedPageCount: number,
  sent?: number,
) => ({
  type: ActionType.ProfileMovieGalleryFetchSucceeded,
  profileMovieGalley,
  loadedPageIndex,
  loadedPageCount,
  sent,
});
export const profileMovieGalleryFetchFailed = (error?: Failure) => ({
  type: ActionType.ProfileMovieGalleryFetchFailed,
  error,
});
/** For workflows that changed something about the movie with this id. */
export const updateProfileMovieGalleryParams = (
  id: number,
  updateProfileMovieGalleryParams: Partial<ProfileMovieGalleryRecord>,
) => ({ type: ActionType.UpdateProfileMovieGalleryParams, id, updateProfileMovieGalleryParams });
export const resetProfileMovieGallery = () => ({ type: ActionType.ResetProfileMovieGallery });

export type ProfileMoviesAction = ActionsOf<typeof import('./actions')>;
