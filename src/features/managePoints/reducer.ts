import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type ManagePointsAction } from './actions';
import type { ManagePoint } from './records';

export interface ManagePointsState {
  requesting: boolean;
  managePoints: (ManagePoint | undefined)[];
  error?: Failure | true;
}

const initialState: ManagePointsState = { requesting: false, managePoints: [] };

export function managePointsReducer(state = initialState, unknown: UnknownAction): ManagePointsState {
  const action = unknown as ManagePointsAction;
  switch (action.type) {
    case ActionType.FetchManagePointRequest:
      return { ...state, requesting: true };
    case ActionType.FetchManagePointFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.FetchManagePointSuccess:
      return { ...state, requesting: false, managePoints: action.managePoints };
    default:
      return state;
  }
}
