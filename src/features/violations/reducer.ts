import type { UnknownAction } from 'redux';

import { ActionType, type ReportedMember, type ViolationsAction } from './actions';
import type { Violation } from './records';

/** What can be reported, and about whom a report is being written. The kinds stay from one report to the next. */
export interface ViolationsState {
  requesting: boolean;
  failed: boolean;
  succeeded: boolean;
  violations: readonly Violation[];
  routeParams?: ReportedMember;
}

const initialState: ViolationsState = { requesting: false, failed: false, succeeded: false, violations: [] };

export function violationsReducer(state = initialState, unknown: UnknownAction): ViolationsState {
  const action = unknown as ViolationsAction;
  switch (action.type) {
    case ActionType.RequestViolations:
      return { ...state, requesting: true, failed: false, succeeded: false };
    case ActionType.RequestViolationsSuccess:
      return { ...state, requesting: false, succeeded: true, violations: action.violations };
    case ActionType.RequestViolationsFailed:
      return { ...state, requesting: false, failed: true };
    case ActionType.SaveRouteParams:
      return { ...state, routeParams: action.routeParams };
    default:
      return state;
  }
}
