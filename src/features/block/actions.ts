import type { Failure } from '@/api/envelope';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { BlockCategory } from './records';

export const ActionType = {
  FetchBlockCategoriesRequest: 'FetchBlockCategoriesRequest',
  FetchBlockCategoriesSuccess: 'FetchBlockCategoriesSuccess',
  FetchBlockCategoriesFailure: 'FetchBlockCategoriesFailure',
  OperateBlockRequest: 'OperateBlockRequest',
  OperateBlockSuccess: 'OperateBlockSuccess',
  OperateBlockFailure: 'OperateBlockFailure',
  ResetBlock: 'ResetBlock',
} as const;

export const Operator = { Block: 'Block', Unblock: 'Unblock' } as const;
export type Operator = (typeof Operator)[keyof typeof Operator];

export const fetchBlockCategoriesRequested = (targetUserId: number) => ({
  type: ActionType.FetchBlockCategoriesRequest,
  targetUserId,
});
export const fetchBlockCategoriesSucceeded = (
  targetUserId: number,
  blockCategories: readonly BlockCategory[],
) => ({ type: ActionType.FetchBlockCategoriesSuccess, targetUserId, blockCategories });
export const fetchBlockCategoriesFailed = (targetUserId: number, error?: Failure) => ({
  type: ActionType.FetchBlockCategoriesFailure,
  targetUserId,
  error,
});
/** Who is blocked gets a category; a block is lifted without one. */
export const operateBlockRequested = (
  operator: Operator,
  targetUserId: number,
  blockCategoryId?: number,
) => ({
  type: ActionType.OperateBlockRequest,
  operator,
  targetUserId,
  blockCategoryId,
});
export const operateBlockSucceeded = (operator: Operator, targetUserId: number) => ({
  type: ActionType.OperateBlockSuccess,
  operator,
  targetUserId,
});
export const operateBlockFailed = (targetUserId: number, error?: Failure) => ({
  type: ActionType.OperateBlockFailure,
  targetUserId,
  error,
});
export const resetBlock = () => ({ type: ActionType.ResetBlock });

export type BlockAction = ActionsOf<typeof import('./actions')>;
