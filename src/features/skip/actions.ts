import type { Failure } from '@/api/envelope';
import type { RelatedMember } from '@/api/relatedMembers';
import type { ActionsOf } from '@/workflow/actionsOf';

export const ActionType = {
  SkipListRequested: 'SkipListRequested',
  SkipListReceived: 'SkipListReceived',
  SkipListRequestFailed: 'SkipListRequestFailed',
  UpdateSkipItem: 'UpdateSkipItem',
  ResetSkipList: 'ResetSkipList',
} as const;

export const skipListRequested = () => ({ type: ActionType.SkipListRequested });
/** `sent` counts the rows that were left out as unreadable, too. */
export const skipListReceived = (
  skipList: readonly RelatedMember[],
  displayCount: number,
  sent?: number,
) => ({ type: ActionType.SkipListReceived, skipList, displayCount, sent });
export const skipListRequestFailed = (error?: Failure) => ({
  type: ActionType.SkipListRequestFailed,
  error,
});
/** For workflows that changed something between the two members. */
export const updateSkipItem = (userId: number, updateProfileParams: Partial<RelatedMember>) => ({
  type: ActionType.UpdateSkipItem,
  userId,
  updateProfileParams,
});
export const resetSkipList = () => ({ type: ActionType.ResetSkipList });

export type SkipAction = ActionsOf<typeof import('./actions')>;
