import type { UnknownAction } from 'redux';

import { ActionType, type MemoAction } from './actions';
import type { Memo, MemoCategory } from './records';

/** The memo about one member, while it is open. All memos are listed in `memoList`. */
export interface MemoState {
  /** The member whom it is about. */
  userId?: number;
  /** Only a memo that is known to be missing may be created. */
  standing?: 'fetching' | 'failed' | 'known';
  myMemo?: Memo;
  requesting: boolean;
  saveSucceeded: boolean;
  /** The same for all memos, so they outlive the one that is open. */
  memoCategories: readonly MemoCategory[];
}

const initialState: MemoState = { requesting: false, saveSucceeded: false, memoCategories: [] };

export function memoReducer(state = initialState, unknown: UnknownAction): MemoState {
  const action = unknown as MemoAction;
  switch (action.type) {
    case ActionType.FetchMemoCategoriesSuccess:
      return { ...state, memoCategories: action.memoCategories };
    case ActionType.ResetMemo:
      return { ...initialState, memoCategories: state.memoCategories };
    case ActionType.FetchMemoRequest:
      return {
        ...initialState,
        memoCategories: state.memoCategories,
        userId: action.userId,
        standing: 'fetching',
      };
    case ActionType.SaveMemoRequest:
      return { ...state, requesting: true };
    default:
      // A late answer about one member never reaches the memo about another.
      return 'userId' in action && action.userId === state.userId ? answered(state, action) : state;
  }
}

function answered(state: MemoState, action: MemoAction): MemoState {
  switch (action.type) {
    case ActionType.FetchMemoSuccess:
      return { ...state, standing: 'known', myMemo: action.myMemo };
    case ActionType.FetchMemoFailure:
      return { ...state, standing: 'failed' };
    case ActionType.SaveMemoSuccess:
      // A save from an earlier visit doesn't close this one.
      return { ...state, requesting: false, saveSucceeded: state.requesting };
    case ActionType.SaveMemoFailure:
      return { ...state, requesting: false };
    default:
      return state;
  }
}
