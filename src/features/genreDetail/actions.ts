import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { Participant } from './records';

export const ActionType = {
  GenreDetailRequested: 'GenreDetailRequested',
  GenreDetailReceived: 'GenreDetailReceived',
  GenreDetailRequestFailed: 'GenreDetailRequestFailed',
  ResetGenreDetail: 'ResetGenreDetail',
  RefreshGenreDetail: 'RefreshGenreDetail',
  TagOpenHistoriesRequested: 'TagOpenHistoriesRequested',
  TagOpenHistoriesSucceeded: 'TagOpenHistoriesSucceeded',
  TagOpenHistoriesFailed: 'TagOpenHistoriesFailed',
} as const;

/** Asks for the next page of a genre's members. */
export const genreDetailRequested = (genreId: number) => ({
  type: ActionType.GenreDetailRequested,
  genreId,
});
/** `sent` counts the members who were left out as unreadable, too. */
export const genreDetailReceived = (participantList: { users: readonly Participant[]; sent?: number }) => ({
  type: ActionType.GenreDetailReceived,
  participantList,
});
export const genreDetailRequestFailed = (error?: Failure) => ({
  type: ActionType.GenreDetailRequestFailed,
  error,
});
export const resetGenreDetail = () => ({ type: ActionType.ResetGenreDetail });
export const refreshGenreDetail = (genreId: number) => ({ type: ActionType.RefreshGenreDetail, genreId });

/** Opens a member's locked tag, which costs points once. */
export const tagOpenHistoriesRequested = (targetUserId: number, targetGenreId: number) => ({
  type: ActionType.TagOpenHistoriesRequested,
  targetUserId,
  targetGenreId,
});
export const tagOpenHistoriesSucceeded = (targetUserId: number, targetGenreId: number) => ({
  type: ActionType.TagOpenHistoriesSucceeded,
  targetUserId,
  targetGenreId,
});
export const tagOpenHistoriesFailed = (targetUserId: number, targetGenreId: number, error?: Failure) => ({
  type: ActionType.TagOpenHistoriesFailed,
  targetUserId,
  targetGenreId,
  error,
});

export type GenreDetailAction = ActionsOf<typeof import('./actions')>;
