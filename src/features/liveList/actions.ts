import type { LiveCast } from '@/features/live/records';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  FetchLiveCastsRequested: 'FetchLiveCastsRequested',
  FetchLiveCastsSucceeded: 'FetchLiveCastsSucceeded',
  FetchLiveCastsFailed: 'FetchLiveCastsFailed',
  RemoveLiveCast: 'RemoveLiveCast',
} as const;

export const fetchLiveCastsRequested = () => ({ type: ActionType.FetchLiveCastsRequested });
export const fetchLiveCastsSucceeded = (liveCasts: LiveCast[]) => ({
  type: ActionType.FetchLiveCastsSucceeded,
  liveCasts,
});
export const fetchLiveCastsFailed = () => ({ type: ActionType.FetchLiveCastsFailed });
/** Her live has ended. */
export const removeLiveCast = (userId: number) => ({ type: ActionType.RemoveLiveCast, userId });

export type LiveListAction = ActionsOf<typeof import('./actions')>;
