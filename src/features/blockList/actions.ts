/*
 * Names the events of the list of blocked members and builds them. A request or a refresh carries
 * no page, since the saga reads the number from the state. A success brings the rows together with
 * sent, and the reducer hands both to the paging.
 */
import type { ActionsOf } from '@/workflow/actionsOf';

import type { BlockedMember } from './records';

export const ActionType = {
  FetchBlocksRequest: 'FetchBlocksRequest',
  RefreshBlocks: 'RefreshBlocks',
  FetchBlocksSuccess: 'FetchBlocksSuccess',
  FetchBlocksFailure: 'FetchBlocksFailure',
  ResetBlockList: 'ResetBlockList',
} as const;

export const fetchBlocksRequested = () => ({ type: ActionType.FetchBlocksRequest });
export const refreshBlocks = () => ({ type: ActionType.RefreshBlocks });
export const fetchBlocksSucceeded = (blockList: readonly BlockedMember[], sent: number) => ({
  type: ActionType.FetchBlocksSuccess,
  blockList,
  sent,
});
export const fetchBlocksFailed = () => ({ type: ActionType.FetchBlocksFailure });
export const resetBlockList = () => ({ type: ActionType.ResetBlockList });

export type BlockListAction = ActionsOf<typeof import('./actions')>;
