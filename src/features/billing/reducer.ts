import type { UnknownAction } from 'redux';

import { ActionType, type BillingAction } from './actions';
import type { AutoChargeSetting } from './records';

/** What a spend left to be looked at, and whether points are bought by themselves. */
export interface BillingState {
  isVisibleLackOfPointsModal: boolean;
  isNeedCheckLackOfPoints: boolean;
  /** What the points were spent on last. */
  lackOfPointsModalType?: string;
  /** As the service holds it; absent while that isn't known. */
  autoChargeSetting?: AutoChargeSetting;
  /** What the member has just chosen, until the service has answered. */
  chosenAutoCharge?: boolean;
}

const initialState: BillingState = { isVisibleLackOfPointsModal: false, isNeedCheckLackOfPoints: false };

export function billingReducer(state = initialState, unknown: UnknownAction): BillingState {
  const action = unknown as BillingAction;
  switch (action.type) {
    case ActionType.SetVisibleLackOfPointsModal:
      return { ...state, isVisibleLackOfPointsModal: action.isVisible };
    case ActionType.SetIsNeedCheckLackOfPoints:
      return {
        ...state,
        lackOfPointsModalType: action.modalType,
        isNeedCheckLackOfPoints: action.isNeedCheckLackOfPoints,
      };
    case ActionType.FetchAutoChargeSettingSucceeded:
      return { ...state, autoChargeSetting: action.autoChargeSetting };
    case ActionType.UpdateAutoChargeSettingRequested:
      return { ...state, chosenAutoCharge: state.chosenAutoCharge ?? action.enabled };
    case ActionType.UpdateAutoChargeSettingSucceeded:
      return {
        ...state,
        autoChargeSetting: { ...state.autoChargeSetting, enabled: action.enabled },
        chosenAutoCharge: undefined,
      };
    case ActionType.UpdateAutoChargeSettingFailed:
      return {
        ...state,
        autoChargeSetting: action.isUnclear ? undefined : state.autoChargeSetting,
        chosenAutoCharge: undefined,
      };
    default:
      return state;
  }
}
