import type { UnknownAction } from 'redux';

import type { Failure } from '@/api/envelope';

import { ActionType, type FootprintSettingAction } from './actions';

/** Whether the member's visits show in the visitor lists of others. */
export interface FootprintSettingState {
  /** As the service last said; absent until it has: a guess could promise visits that nobody sees. */
  isEnabled?: boolean;
  fetchRequested: boolean;
  /** What is being written. */
  updateRequested: false | { isEnabled: boolean };
  fetchError?: Failure | true;
  updateError?: Failure | true;
}

const initialState: FootprintSettingState = { fetchRequested: false, updateRequested: false };

export function footprintSettingReducer(state = initialState, unknown: UnknownAction): FootprintSettingState {
  const action = unknown as FootprintSettingAction;
  switch (action.type) {
    case ActionType.FetchFootprintSettingRequested:
      return { ...state, fetchRequested: true, fetchError: undefined };
    case ActionType.FetchFootprintSettingSucceeded:
      return { ...state, isEnabled: action.isEnabled, fetchRequested: false, fetchError: undefined };
    case ActionType.FetchFootprintSettingFailed:
      return { ...state, fetchRequested: false, fetchError: action.error ?? true };
    case ActionType.UpdateFootprintSettingRequested:
      return { ...state, updateRequested: { isEnabled: action.isEnabled }, updateError: undefined };
    case ActionType.UpdateFootprintSettingSucceeded:
      return { ...state, isEnabled: action.isEnabled, updateRequested: false, updateError: undefined };
    case ActionType.UpdateFootprintSettingFailed: {
      const failed = { ...state, updateRequested: false, updateError: action.error ?? true } as const;
      return action.isUnclear ? { ...failed, isEnabled: undefined, fetchError: true } : failed;
    }
    default:
      return state;
  }
}
