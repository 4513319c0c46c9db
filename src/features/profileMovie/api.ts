import { memberRequest } from '@/api/request';

import type { ProfileMovieViewType } from './actions';

/** Unlocks the movie, although it only seems to read. */
export const getProfileMovie = (viewType: ProfileMovieViewType, id: number) =>
  memberRequest({ path: `/v1/profile_movies/${id}`, query: { view_type: viewType }, quiet: true });
