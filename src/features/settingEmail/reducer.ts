import type { UnknownAction } from 'redux';

import { ActionType, type SettingEmailAction } from './actions';

type FetchStage =
  | typeof ActionType.FetchRegistrationRequested
  | typeof ActionType.FetchRegistrationSucceeded
  | typeof ActionType.FetchRegistrationFailed;
type UpdateStage =
  | typeof ActionType.UpdateEmailRequested
  | typeof ActionType.UpdateEmailSucceeded
  | typeof ActionType.UpdateEmailFailed;

export interface SettingEmailState {
  /** As the service knows it. */
  email: string | null;
  /** As it stands in the input; the header's button sends it. */
  editingEmail: string;
  fetchMessagesState?: FetchStage;
  updateEmailState?: UpdateStage;
  /** What the service said to the last update. */
  message?: string;
}

const initialState: SettingEmailState = { email: null, editingEmail: '' };

export function settingEmailReducer(state = initialState, unknown: UnknownAction): SettingEmailState {
  const action = unknown as SettingEmailAction;
  switch (action.type) {
    case ActionType.FetchRegistrationRequested:
    case ActionType.FetchRegistrationFailed:
      return { ...state, fetchMessagesState: action.type };
    case ActionType.FetchRegistrationSucceeded:
      return { ...state, fetchMessagesState: action.type, email: action.payload.email };
    case ActionType.UpdateEmailRequested:
      return { ...state, updateEmailState: action.type };
    case ActionType.UpdateEmailSucceeded:
    case ActionType.UpdateEmailFailed:
      return { ...state, updateEmailState: action.type, message: action.payload.message };
    case ActionType.UpdateEditingEmail:
      return { ...state, editingEmail: action.payload.editingEmail };
    case ActionType.ClearUpdateEmailState:
      // What became of a change is forgotten, never that it is on its way.
      return state.updateEmailState === ActionType.UpdateEmailRequested
        ? state
        : { ...state, updateEmailState: undefined };
    default:
      return state;
  }
}
