/*
 * Holds the pages of blocked numbers and the progress of a removal. The pages are left to
 * pagedList; the two delete flags follow the removal's own actions, and loading a page doesn't
 * touch them.
 */
import type { UnknownAction } from 'redux';

import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type BlockPhoneListAction } from './actions';
import type { BlockedPhone } from './records';

/** The phone numbers whose owners are kept away, while their list is open. */
export interface BlockPhoneListState extends Paged, Paging {
  blockPhoneList: readonly (readonly BlockedPhone[])[];
  deleteRequesting: boolean;
  deleteSucceeded: boolean;
}

const initialState: BlockPhoneListState = {
  ...unasked,
  blockPhoneList: [],
  deleteRequesting: false,
  deleteSucceeded: false,
};
/**
 * A row has nothing but its number to be known by, so this is also what the removal below passes.
 */
const list = pagedList(initialState, 'blockPhoneList', { id: ({ phoneNumber }) => phoneNumber });

export function blockPhoneListReducer(state = initialState, unknown: UnknownAction): BlockPhoneListState {
  const action = unknown as BlockPhoneListAction;
  switch (action.type) {
    case ActionType.FetchBlockPhoneListRequest:
      return list.asked(state);
    case ActionType.RefreshBlockPhoneList:
      return list.askedAnew(state);
    case ActionType.FetchBlockPhoneListSuccess: {
      // With 30 sent the pageSize is 30, and the page counts as full. With 0 sent it is 1, and the
      // page falls short.
      const { blockPhoneList: rows, sent } = action;
      // The service names no size of its pages: the list ends with an empty one.
      return list.arrived(state, { rows, sent, pageSize: Math.max(sent, 1) });
    }
    case ActionType.FetchBlockPhoneListFailure:
      return list.failed(state);
    case ActionType.DeleteBlockedPhoneRequest:
      return { ...state, deleteRequesting: true, deleteSucceeded: false };
    case ActionType.DeleteBlockedPhoneSuccess:
      // The row is still there; RemoveFromBlockPhoneList takes it away.
      return { ...state, deleteRequesting: false, deleteSucceeded: true };
    case ActionType.DeleteBlockedPhoneFailure:
      return { ...state, deleteRequesting: false, deleteSucceeded: false };
    case ActionType.RemoveFromBlockPhoneList:
      return list.removed(state, action.phoneNumber);
    case ActionType.ResetBlockPhoneList:
      // A removal may still be on its way when the list closes, so its flag waits for its own
      // success or failure.
      return { ...initialState, deleteRequesting: state.deleteRequesting };
    default:
      return state;
  }
}
