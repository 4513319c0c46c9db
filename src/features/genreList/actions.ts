import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { Genre, PickUpGenre } from './records';

export const ActionType = {
  ChangeOnboardingVisible: 'ChangeOnboardingVisible',
  GenreListRequested: 'GenreListRequested',
  RefreshGenreList: 'RefreshGenreList',
  GenreListReceived: 'GenreListReceived',
  GenreListRequestFailed: 'GenreListRequestFailed',
  JoinGenreRequested: 'JoinGenreRequested',
  JoinGenreSucceeded: 'JoinGenreSucceeded',
  JoinGenreFailed: 'JoinGenreFailed',
  LeaveGenreRequested: 'LeaveGenreRequested',
  LeaveGenreSucceeded: 'LeaveGenreSucceeded',
  LeaveGenreFailed: 'LeaveGenreFailed',
  ResetGenreList: 'ResetGenreList',
} as const;

/** Opens what explains genres, or closes it. */
export const changeOnboardingVisible = (show: boolean) => ({
  type: ActionType.ChangeOnboardingVisible,
  show,
});
export const genreListRequested = () => ({ type: ActionType.GenreListRequested });
/** Nobody knows whether a change was made: asked for in the background until it is there. */
export const refreshGenreList = () => ({ type: ActionType.RefreshGenreList });
export const genreListReceived = (genres: { pickUpGenre: PickUpGenre[]; genre: Genre[] }) => ({
  type: ActionType.GenreListReceived,
  genres,
});
export const genreListRequestFailed = (error?: Failure) => ({
  type: ActionType.GenreListRequestFailed,
  error,
});
export const joinGenreRequested = (genreId: number) => ({ type: ActionType.JoinGenreRequested, genreId });
export const joinGenreSucceeded = (genreId: number) => ({ type: ActionType.JoinGenreSucceeded, genreId });
export const joinGenreFailed = (error?: Failure) => ({ type: ActionType.JoinGenreFailed, error });
export const leaveGenreRequested = (genreId: number) => ({ type: ActionType.LeaveGenreRequested, genreId });
export const leaveGenreSucceeded = (genreId: number) => ({ type: ActionType.LeaveGenreSucceeded, genreId });
export const leaveGenreFailed = (error?: Failure) => ({ type: ActionType.LeaveGenreFailed, error });
/** For screens that close: the genres stay. */
export const resetGenreList = () => ({ type: ActionType.ResetGenreList });

export type GenreListAction = ActionsOf<typeof import('./actions')>;
