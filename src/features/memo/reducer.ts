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
  /** Whose memos are being saved, whether or not they are open. */
  saving: readonly number[];
  saveSucceeded: boolean;
  /** The same for all memos, so they outlive the one that is open. */
  memoCategories: readonly MemoCategory[];
}

const initialState: MemoState = { saving: [], saveSucceeded: false, memoCategories: [] };

const closed = ({ memoCategories, saving }: MemoState) => ({ ...initialState, memoCategories, saving });

export function memoReducer(state = initialState, unknown: UnknownAction): MemoState {
  const action = unknown as MemoAction;
  switch (action.type) {
    case ActionType.FetchMemoCategoriesSuccess:
      return { ...state, memoCategories: action.memoCategories };
    case ActionType.ResetMemo:
      return closed(state);
    case ActionType.FetchMemoRequest:
      return { ...closed(state), userId: action.userId, standing: 'fetching' };
    case ActionType.SaveMemoRequest:
      return { ...state, saving: [...state.saving, action.userId] };
    case ActionType.SaveMemoSuccess:
    case ActionType.SaveMemoFailure: {
      const saving = state.saving.filter((userId) => userId !== action.userId);
      return answered({ ...state, saving }, action);
    }
    default:
      return 'userId' in action ? answered(state, action) : state;
  }
}

/** A late answer about one member never reaches the memo about another. */
function answered(state: MemoState, action: MemoAction & { userId: number }): MemoState {
  if (action.userId !== state.userId) return state;
  switch (action.type) {
    case ActionType.FetchMemoSuccess:
      return { ...state, standing: 'known', myMemo: action.myMemo };
    case ActionType.FetchMemoFailure:
      return { ...state, standing: 'failed' };
    case ActionType.SaveMemoSuccess:
      return { ...state, saveSucceeded: true };
    default:
      return state;
  }
}
