/*
 * Holds the pages of blocked members, and beside them the lifting of a block. The pages are left
 * to pagedList, while the actions of the block feature set targetUserId when a request starts and
 * clear it when that succeeds or fails.
 */
import type { UnknownAction } from 'redux';

import { ActionType as Block, Operator, type BlockAction } from '@/features/block/actions';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type BlockListAction } from './actions';
import type { BlockedMember } from './records';

/** Whom the member has blocked, while their list is open. */
export interface BlockListState extends Paged, Paging {
  blockListRecords: readonly (readonly BlockedMember[])[];
  /** Whose block is being lifted. */
  targetUserId?: number;
  /** The last one has been lifted. */
  blockComplete: boolean;
}

const initialState: BlockListState = { ...unasked, blockListRecords: [], blockComplete: false };
const list = pagedList(initialState, 'blockListRecords');
const pageSize = 20;

export function blockListReducer(state = initialState, unknown: UnknownAction): BlockListState {
  const action = unknown as BlockListAction | BlockAction;
  switch (action.type) {
    case ActionType.FetchBlocksRequest:
      return list.asked(state);
    case ActionType.RefreshBlocks:
      return list.askedAnew(state);
    case ActionType.FetchBlocksSuccess:
      return list.arrived(state, { rows: action.blockList, sent: action.sent, pageSize });
    case ActionType.FetchBlocksFailure:
      return list.failed(state);
    case Block.OperateBlockRequest:
      return { ...state, targetUserId: action.targetUserId, blockComplete: false };
    case Block.OperateBlockSuccess: {
      // Only a lifting takes a row away and sets blockComplete. After a new block the rows stay as
      // they were loaded, and blockComplete is false.
      const isLifted = action.operator === Operator.Unblock;
      const next = isLifted ? list.removed(state, action.targetUserId) : state;
      return { ...next, targetUserId: undefined, blockComplete: isLifted };
    }
    case Block.OperateBlockFailure:
      return { ...state, targetUserId: undefined };
    case ActionType.ResetBlockList:
      // A request may outlast the open list, so its targetUserId is kept until its own answer
      // clears it; the pages and blockComplete start afresh.
      return { ...initialState, targetUserId: state.targetUserId };
    default:
      return state;
  }
}
