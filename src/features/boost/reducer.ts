import type { UnknownAction } from 'redux';

import { ActionType, type BoostAction } from './actions';
import type { BoostInfo, ImpressionBoostStatusRecord } from './records';

export interface BoostState {
  /** The boost dialog is open. */
  show: boolean;
  /** The prices are being asked for. */
  requestingInfo: boolean;
  /** A boost is being bought: no second one until the service has answered. */
  boosting: boolean;
  /** One was just bought. */
  boostCompleted: boolean;
  /** Absent while no boost runs. */
  impressionBoostStatus?: ImpressionBoostStatusRecord;
  /** What boosts cost, by their kind; absent until the service has told. */
  info?: Partial<Record<string, BoostInfo>>;
  /** When it told. */
  infoAt?: number;
}

/** Prices hold on the way from one offer to the next; older ones may have changed. */
const pricesHoldMs = 60_000;

const initialState: BoostState = {
  show: false,
  requestingInfo: false,
  boosting: false,
  boostCompleted: false,
};

export function boostReducer(state = initialState, unknown: UnknownAction): BoostState {
  const action = unknown as BoostAction;
  switch (action.type) {
    case ActionType.ChangeBoostModalVisible:
      return { ...state, show: action.show ?? !state.show, boostCompleted: false };
    case ActionType.BoostInfoRequest: {
      const isFresh = action.at - (state.infoAt ?? 0) < pricesHoldMs;
      // Nobody agrees to a price that may have changed since.
      return { ...state, requestingInfo: true, info: isFresh ? state.info : undefined };
    }
    case ActionType.CheckBoostStatusSuccess:
      return { ...state, impressionBoostStatus: action.impressionBoostStatus };
    case ActionType.BoostInfoSuccess:
      return {
        ...state,
        requestingInfo: false,
        infoAt: action.at,
        info: Object.fromEntries([action.normalBoost, ...action.superBoosts].map((info) => [info.key, info])),
      };
    case ActionType.BoostInfoFailure:
      return { ...state, requestingInfo: false };
    case ActionType.BoostRequest:
      return { ...state, boosting: true, boostCompleted: false };
    case ActionType.BoostSuccess:
      return { ...state, boosting: false, boostCompleted: true };
    case ActionType.BoostFailure:
      return { ...state, boosting: false };
    default:
      return state;
  }
}
