import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type MyProfileAction } from './actions';

export interface MyProfileState {
  requesting: boolean;
  error?: Failure | true;
}

const initialState: MyProfileState = { requesting: false };

export function myProfileReducer(state = initialState, unknown: UnknownAction): MyProfileState {
  const action = unknown as MyProfileAction;
  switch (action.type) {
    case ActionType.UpdateMyProfileRequest:
      return { requesting: true };
    case ActionType.UpdateMyProfileFailure:
      return { ...state, requesting: false, error: action.error ?? true };
    case ActionType.UpdateMyProfileSuccess:
      return { ...state, requesting: false };
    default:
      return state;
  }
}
