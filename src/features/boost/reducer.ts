import type { UnknownAction } from 'redux';

import { ActionType, type BoostAction } from './actions';
import type { ImpressionBoostStatusRecord } from './records';

export interface BoostState {
  /** The boost dialog is open. */
  show: boolean;
  requesting: boolean;
  /** Absent while no boost runs. */
  impressionBoostStatus?: ImpressionBoostStatusRecord;
}

const initialState: BoostState = { show: false, requesting: false };

export function boostReducer(state = initialState, unknown: UnknownAction): BoostState {
  const action = unknown as BoostAction;
  switch (action.type) {
    case ActionType.ChangeBoostModalVisible:
      return { ...state, show: !state.show };
    case ActionType.CheckBoostStatusRequest:
      return { ...state, requesting: true };
    case ActionType.CheckBoostStatusSuccess:
      return { ...state, requesting: false, impressionBoostStatus: action.impressionBoostStatus };
    case ActionType.CheckBoostStatusFailure:
      return { ...state, requesting: false };
    default:
      return state;
  }
}
