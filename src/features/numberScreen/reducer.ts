import type { UnknownAction } from 'redux';

import { ActionType, PasscodeStatus, type changeStatusRequested } from './actions';

export interface NumberScreenState {
  status: PasscodeStatus;
}

const initialState: NumberScreenState = { status: PasscodeStatus.Checking };

export function numberScreenReducer(state = initialState, action: UnknownAction): NumberScreenState {
  return action.type === ActionType.ChangeStatusRequested
    ? { status: (action as ReturnType<typeof changeStatusRequested>).status }
    : state;
}
