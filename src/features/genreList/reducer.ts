import type { UnknownAction } from 'redux';

import { ActionType, type GenreListAction } from './actions';
import type { Genre, PickUpGenre } from './records';

/** All genres, and which of them the member shows. `genreDetail` holds the members of one. */
export interface GenreListState {
  showOnboarding: boolean;
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  joinRequesting: boolean;
  joinSucceeded: boolean;
  leaveRequesting: boolean;
  leaveSucceeded: boolean;
  genres?: readonly Genre[];
  pickUpGenres?: readonly PickUpGenre[];
}

const initialState: GenreListState = {
  showOnboarding: false,
  requesting: false,
  failed: false,
  succeeded: false,
  joinRequesting: false,
  joinSucceeded: false,
  leaveRequesting: false,
  leaveSucceeded: false,
};

const marked = <One extends Genre>(
  genres: readonly One[] | undefined,
  genreId: number,
  registered: boolean,
) => genres?.map((genre) => (genre.id === genreId ? { ...genre, registered } : genre));

export function genreListReducer(state = initialState, unknown: UnknownAction): GenreListState {
  const action = unknown as GenreListAction;
  const withMark = (genreId: number, registered: boolean): GenreListState => ({
    ...state,
    genres: marked(state.genres, genreId, registered),
    pickUpGenres: marked(state.pickUpGenres, genreId, registered),
  });

  switch (action.type) {
    case ActionType.ChangeOnboardingVisible:
      return { ...state, showOnboarding: action.show };
    case ActionType.GenreListRequested:
      return { ...state, requesting: true, succeeded: false };
    case ActionType.GenreListReceived: {
      const { genre: genres, pickUpGenre: pickUpGenres } = action.genres;
      return { ...state, requesting: false, failed: false, succeeded: true, genres, pickUpGenres };
    }
    case ActionType.GenreListRequestFailed:
      return { ...state, requesting: false, failed: true, succeeded: false };
    case ActionType.JoinGenreRequested:
      return { ...state, joinRequesting: true, joinSucceeded: false };
    case ActionType.JoinGenreSucceeded:
      return { ...withMark(action.genreId, true), joinRequesting: false, joinSucceeded: true };
    case ActionType.JoinGenreFailed:
      return { ...state, joinRequesting: false, joinSucceeded: false };
    case ActionType.LeaveGenreRequested:
      return { ...state, leaveRequesting: true, leaveSucceeded: false };
    case ActionType.LeaveGenreSucceeded:
      return { ...withMark(action.genreId, false), leaveRequesting: false, leaveSucceeded: true };
    case ActionType.LeaveGenreFailed:
      return { ...state, leaveRequesting: false, leaveSucceeded: false };
    case ActionType.ResetGenreList: {
      const { joinRequesting, leaveRequesting, genres, pickUpGenres } = state;
      return { ...initialState, joinRequesting, leaveRequesting, genres, pickUpGenres };
    }
    default:
      return state;
  }
}
