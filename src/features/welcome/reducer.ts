import type { UnknownAction } from 'redux';

import { UsersDataInitialState, type UsersData } from '@/features/searchResult/records';

import { ActionType, type WelcomeAction } from './actions';
import type { CountryRecord } from './countries';

export interface WelcomeState {
  /** The member's country: it decides which server answers, until the next sign-out. */
  status: CountryRecord | null;
  /** Members whom a visitor may look at before registering. */
  example: UsersData;
  /** The invitation to register is open over them. */
  visibleDummyUserListModal: boolean;
}

const initialState: WelcomeState = {
  status: null,
  example: UsersDataInitialState,
  visibleDummyUserListModal: false,
};

export function welcomeReducer(state = initialState, unknown: UnknownAction): WelcomeState {
  const action = unknown as WelcomeAction;
  switch (action.type) {
    case ActionType.SaveCountryRequested:
      return { ...state, status: action.status };
    case ActionType.ExampleUserListRequest:
      return { ...state, example: { ...state.example, isLoading: true } };
    case ActionType.ExampleUserListSuccess:
      return { ...state, example: { ...action.data, loadingAt: Date.now() } };
    case ActionType.ExampleUserListFailure: {
      const errorMessage = action.error instanceof Error ? action.error.message : undefined;
      return { ...state, example: { ...state.example, isLoading: false, errorMessage } };
    }
    case ActionType.VisibleExampleUserListModal:
      return { ...state, visibleDummyUserListModal: action.value };
    default:
      return state;
  }
}
