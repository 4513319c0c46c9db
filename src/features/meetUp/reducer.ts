import type { UnknownAction } from 'redux';

import { ActionType, type MeetUpAction } from './actions';

export interface MeetUpState {
  /** The meet-up board is the screen in front. */
  isFocused: boolean;
}

const initialState: MeetUpState = { isFocused: false };

export function meetUpReducer(state = initialState, unknown: UnknownAction): MeetUpState {
  const action = unknown as MeetUpAction;
  return action.type === ActionType.ChangeIsFocused ? { ...state, isFocused: action.isFocused } : state;
}
