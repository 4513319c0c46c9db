import type { UnknownAction } from 'redux';

import { ActionType as MemoActionType, type MemoAction } from '@/features/memo/actions';
import type { Memo } from '@/features/memo/records';
import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type MemoListAction } from './actions';

/** All memos of the member or of one category, while their list is open. */
export interface MemoListState extends Paged, Paging {
  memoList: readonly Memo[];
  /** The member has just deleted one. */
  hasDeleted: boolean;
}

const initialState: MemoListState = { ...unasked, memoList: [], hasDeleted: false };
const list = pagedList(initialState, 'memoList', { id: ({ id }) => id, isFlat: true });

/** How many memos the service puts on a page. */
const pageSize = 20;

export function memoListReducer(state = initialState, unknown: UnknownAction): MemoListState {
  const action = unknown as MemoListAction | MemoAction;
  switch (action.type) {
    case ActionType.FetchMemoListRequest:
      return list.asked(state);
    case ActionType.RefreshMemoList:
      return list.askedAnew(state);
    case ActionType.FetchMemoListSuccess:
      return list.arrived(state, { rows: action.memoList, sent: action.sent, pageSize });
    case ActionType.FetchMemoListFailure:
      return list.failed(state);
    case ActionType.UpdateMemoListItem:
      return list.patched(state, action.memoId, action.updateMemoParams);
    case MemoActionType.DeleteMemoRequest:
      return { ...state, hasDeleted: false };
    case MemoActionType.DeleteMemoSuccess:
      return { ...list.removed(state, action.memoId), hasDeleted: true };
    case ActionType.ResetMemoList:
      return initialState;
    default:
      return state;
  }
}
