import type { GeneralProfileRecord } from '@/api/profileRecords';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { LikesSection, ReceivedLike } from './records';

export const ActionType = {
  LikesListRequested: 'LikesListRequested',
  LikesListReceived: 'LikesListReceived',
  LikesListRequestFailed: 'LikesListRequestFailed',
  RefreshLikesList: 'RefreshLikesList',
  UpdateLikesItem: 'UpdateLikesItem',
  UnreadLikesCountRequested: 'UnreadLikesCountRequested',
  UnreadLikesCountReceived: 'UnreadLikesCountReceived',
  UnreadLikesCountRequestFailed: 'UnreadLikesCountRequestFailed',
  SetUnreadLikesCount: 'SetUnreadLikesCount',
  AllReadRequest: 'AllReadRequest',
  AllReadSuccess: 'AllReadSuccess',
  AllReadFailure: 'AllReadFailure',
  SkipRequest: 'SkipRequest',
  SkipSucceeded: 'SkipSucceeded',
  SkipFailed: 'SkipFailed',
  SetFirstLike: 'setFirstLike',
} as const;

export const likesListRequested = () => ({ type: ActionType.LikesListRequested });
/** `sent` counts the rows that were left out as unreadable, too. */
export const likesListReceived = (
  likesList: readonly LikesSection[],
  displayCount: number,
  sent?: number,
) => ({ type: ActionType.LikesListReceived, likesList, displayCount, sent });
export const likesListRequestFailed = () => ({ type: ActionType.LikesListRequestFailed });
export const refreshLikesList = () => ({ type: ActionType.RefreshLikesList });
/** For workflows that changed something between the two members. */
export const updateLikesItem = (userId: number, updateProfileParams: Partial<ReceivedLike>) => ({
  type: ActionType.UpdateLikesItem,
  userId,
  updateProfileParams,
});

export const unreadLikesCountRequested = () => ({ type: ActionType.UnreadLikesCountRequested });
export const unreadLikesCountReceived = (unreadLikesCount: number) => ({
  type: ActionType.UnreadLikesCountReceived,
  unreadLikesCount,
});
export const unreadLikesCountRequestFailed = () => ({ type: ActionType.UnreadLikesCountRequestFailed });
export const setUnreadLikesCount = (unreadLikesCount: number) => ({
  type: ActionType.SetUnreadLikesCount,
  unreadLikesCount,
});

/** Every like counts as seen from now on. */
export const allReadRequested = () => ({ type: ActionType.AllReadRequest });
export const allReadSucceeded = () => ({ type: ActionType.AllReadSuccess });
export const allReadFailed = () => ({ type: ActionType.AllReadFailure });

/** Puts a like aside: it moves to the list of skipped ones. */
export const skipRequest = (targetUserId: number) => ({ type: ActionType.SkipRequest, targetUserId });
export const skipSucceeded = () => ({ type: ActionType.SkipSucceeded });
export const skipFailed = () => ({ type: ActionType.SkipFailed });

/** Who sent the member's first like ever; nothing once it has been shown. */
export const setFirstLike = (profile?: GeneralProfileRecord) => ({ type: ActionType.SetFirstLike, profile });

export type LikesAction = ActionsOf<typeof import('./actions')>;
