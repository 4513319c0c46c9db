import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';
import { ActionType as ProfileActionType } from '@/features/mainUserProfile/actions';

import { ActionType, type PrivateModeSettingAction } from './actions';

/** Changes of the private mode. Whether it is on stands in the own profile, which hears of them only when fetched. */
export interface PrivateModeSettingState {
  requesting: boolean;
  error?: Failure | true;
  /** What is being asked for. */
  wanted?: boolean;
  /** What the service has accepted since the profile was fetched. */
  accepted?: boolean;
}

const initialState: PrivateModeSettingState = { requesting: false };

export function privateModeSettingReducer(
  state = initialState,
  unknown: UnknownAction,
): PrivateModeSettingState {
  if (unknown.type === ProfileActionType.FetchMyProfileSuccess) {
    return state.accepted === undefined ? state : { ...state, accepted: undefined };
  }
  const action = unknown as PrivateModeSettingAction;
  switch (action.type) {
    case ActionType.ChangePrivateModeSettingRequest:
      return { ...state, requesting: true, wanted: action.isEnabled };
    case ActionType.ChangePrivateModeSettingSuccess:
      return { requesting: false, accepted: state.wanted };
    case ActionType.ChangePrivateModeSettingFailure:
      return { requesting: false, accepted: state.accepted, error: action.error ?? true };
    default:
      return state;
  }
}
