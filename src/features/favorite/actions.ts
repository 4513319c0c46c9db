import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

export const Operator = { Add: 'Add', Remove: 'Remove' } as const;
export type Operator = (typeof Operator)[keyof typeof Operator];

export const ActionType = {
  OperateFavoriteRequest: 'OperateFavoriteRequest',
  OperateFavoriteFailure: 'OperateFavoriteFailure',
  OperateFavoriteSuccess: 'OperateFavoriteSuccess',
  ResetFavorite: 'ResetFavorite',
} as const;

/** Whoever is added goes into a folder; to remove somebody takes none. */
export const operateFavoriteRequested = (
  operator: Operator,
  targetUserId: number,
  targetFolderId?: number,
) => ({ type: ActionType.OperateFavoriteRequest, operator, targetUserId, targetFolderId });
export const operateFavoriteFailed = (targetUserId: number, error?: Failure) => ({
  type: ActionType.OperateFavoriteFailure,
  targetUserId,
  error,
});
export const operateFavoriteSucceeded = (operator: Operator, targetUserId: number) => ({
  type: ActionType.OperateFavoriteSuccess,
  operator,
  targetUserId,
});
export const resetFavorite = () => ({ type: ActionType.ResetFavorite });

export type FavoriteAction = ActionsOf<typeof import('./actions')>;
