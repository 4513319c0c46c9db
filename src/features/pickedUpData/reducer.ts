import type { UnknownAction } from 'redux';

import { ActionType as ProfileActionType, type ProfileDetailAction } from '@/features/profileDetail/actions';

import { ActionType, type PickedUpDataAction } from './actions';
import type { PickedUpDataRecord } from './records';

interface PickedUpDataEntry {
  requesting?: boolean;
  failed?: boolean;
  succeeded?: boolean;
  pickedUpData?: PickedUpDataRecord;
  /** The member's data were opened already: no question before they are fetched. */
  skipAlert?: boolean;
}

/** The reports on other members that were opened in this run, by the member's id. */
export type PickedUpDataState = Readonly<Record<number, PickedUpDataEntry>>;

const initialState: PickedUpDataState = {};

export function pickedUpDataReducer(state = initialState, unknown: UnknownAction): PickedUpDataState {
  const action = unknown as PickedUpDataAction | ProfileDetailAction;
  switch (action.type) {
    case ActionType.FetchPickedUpDataRequest:
      return { ...state, [action.userId]: { requesting: true } };
    case ActionType.FetchPickedUpDataFailure:
      return { ...state, [action.userId]: { requesting: false, failed: true, succeeded: false } };
    case ActionType.FetchPickedUpDataSuccess: {
      const { userId, pickedUpData } = action;
      const news = { requesting: false, failed: false, succeeded: true, pickedUpData, skipAlert: true };
      return { ...state, [userId]: news };
    }
    case ProfileActionType.OpenFeedbackStatisticSuccess:
      // Who has opened one of the two has opened both.
      return { ...state, [action.targetUserId]: { ...state[action.targetUserId], skipAlert: true } };
    case ActionType.ResetPickedUpData: {
      const { [action.userId]: _, ...others } = state;
      return others;
    }
    default:
      return state;
  }
}
