import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType as LiveActionType, type blockLiveSucceeded } from '@/features/live/actions';

import { ActionType, Operator, type BlockAction } from './actions';
import type { BlockCategory } from './records';

/**
 * What becomes of a block or its lifting, and the reasons to choose from before. Each says whom it is about: an
 * answer may come when the member looks at somebody else.
 */
export interface BlockState {
  /** Without an operator, the reasons are on their way. */
  requesting?: { targetUserId: number; operator?: Operator; blockCategoryId?: number };
  reasons?: { targetUserId: number; blockCategories: readonly BlockCategory[] };
  completion?: { targetUserId: number; operator: Operator };
  error?: Failure | true;
}

const initialState: BlockState = {};

/** Another member's request goes on. */
const answered = (state: BlockState, targetUserId: number): BlockState =>
  state.requesting?.targetUserId === targetUserId ? { ...state, requesting: undefined } : state;

export function blockReducer(state = initialState, unknown: UnknownAction): BlockState {
  const action = unknown as BlockAction | ReturnType<typeof blockLiveSucceeded>;
  switch (action.type) {
    case ActionType.FetchBlockCategoriesRequest:
      return { requesting: { targetUserId: action.targetUserId } };
    case ActionType.FetchBlockCategoriesSuccess: {
      const { targetUserId, blockCategories } = action;
      const next = answered(state, targetUserId);
      // Nobody waits for them any more.
      if (next === state) return state;
      return { ...next, reasons: { targetUserId, blockCategories } };
    }
    case ActionType.OperateBlockRequest: {
      const { targetUserId, operator, blockCategoryId } = action;
      return { requesting: { targetUserId, operator, blockCategoryId } };
    }
    case ActionType.OperateBlockSuccess: {
      const { targetUserId, operator } = action;
      return { ...answered(state, targetUserId), completion: { targetUserId, operator } };
    }
    // A caster has blocked a viewer from her live.
    case LiveActionType.BlockLiveSucceeded:
      return { completion: { targetUserId: action.blockTargetUserId, operator: Operator.Block } };
    case ActionType.FetchBlockCategoriesFailure:
    case ActionType.OperateBlockFailure:
      return { ...answered(state, action.targetUserId), error: action.error ?? true };
    case ActionType.ResetBlock:
      return initialState;
    default:
      return state;
  }
}
