import type { UnknownAction } from 'redux';

import type { RelatedMember } from '@/api/relatedMembers';
import { ActionType as Block, type BlockAction } from '@/features/block/actions';
import { withoutBlocked } from '@/features/block/withoutBlocked';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type SkipAction } from './actions';

/** Members whose like was put aside, while their list is open. */
export interface SkipState extends Paged, Paging {
  skipList: readonly (readonly RelatedMember[])[];
}

const initialState: SkipState = { ...unasked, skipList: [] };
const list = pagedList(initialState, 'skipList');

export function skipReducer(state = initialState, unknown: UnknownAction): SkipState {
  const action = unknown as SkipAction | BlockAction;
  switch (action.type) {
    case ActionType.SkipListRequested:
      return list.asked(state);
    case ActionType.SkipListReceived:
      return list.arrived(state, { rows: action.skipList, sent: action.sent, pageSize: action.displayCount });
    case ActionType.SkipListRequestFailed:
      return list.failed(state);
    case ActionType.UpdateSkipItem:
      return list.patched(state, action.userId, action.updateProfileParams);
    case ActionType.ResetSkipList:
      return initialState;
    case Block.OperateBlockSuccess:
      return withoutBlocked(list, state, action);
    default:
      return state;
  }
}
