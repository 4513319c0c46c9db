import type { UnknownAction } from 'redux';

import { ActionType, type WelcomeAction } from './actions';
import type { CountryRecord } from './countries';

export interface WelcomeState {
  /** The member's country: it decides which server answers, until the next sign-out. */
  status: CountryRecord | null;
}

const initialState: WelcomeState = { status: null };

export function welcomeReducer(state = initialState, unknown: UnknownAction): WelcomeState {
  const action = unknown as WelcomeAction;
  switch (action.type) {
    case ActionType.SaveCountryRequested:
      return { ...state, status: action.status };
    default:
      return state;
  }
}
