import type { UnknownAction } from 'redux';

import { pagedList, unasked, type Paged, type Paging } from '@/workflow/pages';

import { ActionType, type VisitorsAction } from './actions';
import type { VisitorDay } from './records';

/** Who has looked at the member's profile, day by day, while the list is open. */
export interface VisitorsState extends Paged, Paging {
  visitorList: readonly (readonly VisitorDay[])[];
}

/** The service doesn't tell it. */
const pageSize = 20;

const initialState: VisitorsState = { ...unasked, visitorList: [] };
const list = pagedList(initialState, 'visitorList');

export function visitorsReducer(state = initialState, unknown: UnknownAction): VisitorsState {
  const action = unknown as VisitorsAction;
  switch (action.type) {
    case ActionType.FetchVisitorListRequest:
      return list.asked(state);
    case ActionType.RefreshVisitorList:
      return list.askedAnew(state);
    case ActionType.FetchVisitorListSuccess:
      return list.arrived(state, { rows: action.visitorList, sent: action.sent, pageSize });
    case ActionType.FetchVisitorListFailure:
      return list.failed(state);
    case ActionType.UpdateVisitorItem:
      return list.patched(state, action.userId, action.updateProfileParams);
    case ActionType.DeleteVisitorItem:
      return list.removed(state, action.userId);
    case ActionType.ResetVisitorList:
      return initialState;
    default:
      return state;
  }
}
