import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type BlockAction } from './actions';
import type { BlockCategory } from './records';

/** What becomes of a block or its lifting, and the reasons to choose from before. */
export interface BlockState {
  requesting?: { targetUserId: number; blockCategoryId?: number };
  blockCategories?: readonly BlockCategory[];
  completion?: boolean;
  error?: Failure | true;
}

const initialState: BlockState = {};

export function blockReducer(state = initialState, unknown: UnknownAction): BlockState {
  const action = unknown as BlockAction;
  switch (action.type) {
    case ActionType.FetchBlockCategoriesRequest:
      return { requesting: { targetUserId: action.targetUserId } };
    case ActionType.FetchBlockCategoriesSuccess:
      return { ...state, requesting: undefined, blockCategories: action.blockCategories };
    case ActionType.OperateBlockRequest: {
      const { targetUserId, blockCategoryId } = action;
      return { requesting: { targetUserId, blockCategoryId } };
    }
    case ActionType.OperateBlockSuccess:
      return { ...state, requesting: undefined, completion: true };
    case ActionType.FetchBlockCategoriesFailure:
    case ActionType.OperateBlockFailure:
      return { ...state, requesting: undefined, error: action.error ?? true };
    case ActionType.ResetBlock:
      return initialState;
    default:
      return state;
  }
}
