import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  RequestProfileMovieRequested: 'RequestProfileMovieRequested',
  RequestProfileMovieSucceeded: 'RequestProfileMovieSucceeded',
  RequestProfileMovieFailed: 'RequestProfileMovieFailed',
  ResetProfileMovieState: 'ResetProfileMovieState',
  SetHiddenProfileMovieFree3DaysBanner: 'SetHiddenProfileMovieFree3DaysBanner',
} as const;

/** From where a movie is watched. */
export type ProfileMovieViewType = 'gallery' | 'profile';

/** Watches a movie of the owner's. `costs`: that unlocks it, for points. */
export const requestProfileMovieRequested = (
  viewType: ProfileMovieViewType,
  id: number,
  ownerId: number,
  costs: boolean,
) => ({ type: ActionType.RequestProfileMovieRequested, viewType, id, ownerId, costs });
export const requestProfileMovieSucceeded = (id: number) => ({
  type: ActionType.RequestProfileMovieSucceeded,
  id,
});
export const requestProfileMovieFailed = (id: number) => ({ type: ActionType.RequestProfileMovieFailed, id });
export const resetProfileMovieState = () => ({ type: ActionType.ResetProfileMovieState });
export const setHiddenProfileMovieFree3Days = () => ({
  type: ActionType.SetHiddenProfileMovieFree3DaysBanner,
});

export type ProfileMovieAction = ActionsOf<typeof import('./actions')>;
