import type { UnknownAction } from 'redux';

import { ActionType, type BillingAction } from './actions';

/** What a spend left to be looked at. */
export interface BillingState {
  isNeedCheckLackOfPoints: boolean;
  /** What the points were spent on last. */
  lackOfPointsModalType?: string;
}

const initialState: BillingState = { isNeedCheckLackOfPoints: false };

export function billingReducer(state = initialState, unknown: UnknownAction): BillingState {
  const action = unknown as BillingAction;
  switch (action.type) {
    case ActionType.SetIsNeedCheckLackOfPoints:
      return {
        ...state,
        lackOfPointsModalType: action.modalType,
        isNeedCheckLackOfPoints: action.isNeedCheckLackOfPoints,
      };
    default:
      return state;
  }
}
