import type { UnknownAction } from 'redux';

import { ActionType, type ProfileMovieAction, type ProfileMovieViewType } from './actions';

/** The latest request to watch a locked movie. Whoever asked for it acts on its end and resets it. */
export interface ProfileMovieState {
  isRequesting: boolean;
  viewType?: ProfileMovieViewType;
  id?: number;
  /** Nothing until the request has ended. */
  succeeded?: boolean;
  /** The member knows that movies are free for the first three days. */
  isHiddenProfileMovieFree3DaysBanner: boolean;
}

const initialState: ProfileMovieState = { isRequesting: false, isHiddenProfileMovieFree3DaysBanner: false };

export function profileMovieReducer(state = initialState, unknown: UnknownAction): ProfileMovieState {
  const action = unknown as ProfileMovieAction;
  switch (action.type) {
    case ActionType.RequestProfileMovieRequested:
      return {
        ...state,
        isRequesting: true,
        viewType: action.viewType,
        id: action.id,
        succeeded: undefined,
      };
    case ActionType.RequestProfileMovieSucceeded:
    case ActionType.RequestProfileMovieFailed:
      // Another movie may have been asked for meanwhile.
      if (action.id !== state.id) return state;
      return {
        ...state,
        isRequesting: false,
        succeeded: action.type === ActionType.RequestProfileMovieSucceeded,
      };
    case ActionType.ResetProfileMovieState: {
      const { isHiddenProfileMovieFree3DaysBanner } = state;
      return { ...initialState, isHiddenProfileMovieFree3DaysBanner };
    }
    case ActionType.SetHiddenProfileMovieFree3DaysBanner:
      return { ...state, isHiddenProfileMovieFree3DaysBanner: true };
    default:
      return state;
  }
}
