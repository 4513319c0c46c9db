import type { UnknownAction } from 'redux';

import { ActionType as Block, Operator, type BlockAction } from '@/features/block/actions';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type ProfileMoviesAction } from './actions';
import type { ProfileMovieGalleryRecord } from './records';

type GalleryPaging = Pick<Paging, 'pageNumber' | 'requesting' | 'failed' | 'succeeded' | 'isFinishedPaging'>;

/** Other members' movies, for the strip above the search results. `profileMovie` is the one being watched. */
export interface ProfileMoviesState extends Paged, GalleryPaging {
  profileMovieGalley: readonly (readonly ProfileMovieGalleryRecord[])[];
}

const { pageNumber, requesting, failed, succeeded, isFinishedPaging } = unasked;
const initialState: ProfileMoviesState = {
  pageNumber,
  requesting,
  failed,
  succeeded,
  isFinishedPaging,
  profileMovieGalley: [],
};
const list = pagedList(initialState, 'profileMovieGalley', { id: ({ id }) => id });

export function profileMoviesReducer(state = initialState, unknown: UnknownAction): ProfileMoviesState {
  const action = unknown as ProfileMoviesAction | BlockAction;
  switch (action.type) {
    case ActionType.ProfileMovieGalleryFetchRequested:
      return list.asked(state);
    case ActionType.ProfileMovieGalleryFetchSucceeded:
      return list.arrived(state, {
        rows: action.profileMovieGalley,
        sent: action.sent,
        pageSize: action.loadedPageCount,
      });
    case ActionType.ProfileMovieGalleryFetchFailed:
      return list.failed(state);
    case ActionType.UpdateProfileMovieGalleryParams:
      return list.patched(state, action.id, action.updateProfileMovieGalleryParams);
    case Block.OperateBlockSuccess:
      if (action.operator !== Operator.Block) return state;
      return list.changed(state, (movie) =>
        movie.profile.userId === action.targetUserId ? undefined : movie,
      );
    case ActionType.ResetProfileMovieGallery:
      return initialState;
    default:
      return state;
  }
}
