/*
 * Keeps the plans, budgets and areas that were loaded, each with a flag for a running request. A
 * request raises the flag, a success lowers it and replaces the whole list, and a failure merely
 * lowers it. The three don't touch each other's fields, so they can load side by side.
 */
import type { UnknownAction } from 'redux';

import { ActionType, type MastersAction } from './actions';
import type { DateBudget, DatePlan, InstantDateArea } from './records';

/** What posts and instant dates can be made of. What has arrived once stays, whatever becomes of a later fetch. */
export interface MastersState {
  /**
   * Undefined until the first success, which differs from an empty list that the service sent.
   */
  datePlan?: DatePlan;
  datePlanRequesting: boolean;
  dateBudget?: DateBudget;
  dateBudgetRequesting: boolean;
  instantDateArea?: InstantDateArea;
  instantDateAreaRequesting: boolean;
}

const initialState: MastersState = {
  datePlanRequesting: false,
  dateBudgetRequesting: false,
  instantDateAreaRequesting: false,
};

/**
 * Sees the actions of other slices too; for those the same object comes back.
 */
export function mastersReducer(state = initialState, unknown: UnknownAction): MastersState {
  const action = unknown as MastersAction;
  switch (action.type) {
    case ActionType.FetchDatePlanRequested:
      return { ...state, datePlanRequesting: true };
    case ActionType.FetchDatePlanSucceeded:
      return { ...state, datePlanRequesting: false, datePlan: action.datePlan };
    case ActionType.FetchDatePlanFailed:
      // The state doesn't record the failure: a lowered flag with `datePlan` still undefined is
      // all that tells of a first fetch gone wrong.
      return { ...state, datePlanRequesting: false };
    case ActionType.FetchDateBudgetRequested:
      return { ...state, dateBudgetRequesting: true };
    case ActionType.FetchDateBudgetSucceeded:
      return { ...state, dateBudgetRequesting: false, dateBudget: action.dateBudget };
    case ActionType.FetchDateBudgetFailed:
      return { ...state, dateBudgetRequesting: false };
    case ActionType.FetchInstantDateAreaRequested:
      return { ...state, instantDateAreaRequesting: true };
    case ActionType.FetchInstantDateAreaSucceeded:
      return { ...state, instantDateAreaRequesting: false, instantDateArea: action.instantDateArea };
    case ActionType.FetchInstantDateAreaFailed:
      return { ...state, instantDateAreaRequesting: false };
    default:
      return state;
  }
}
