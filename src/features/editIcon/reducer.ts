import type { UnknownAction } from 'redux';

import { ActionType, IconsNames, type EditIconAction } from './actions';

export interface EditIconState {
  requesting: boolean;
  iconName: IconsNames;
  errorMessage: string | null;
}

const initialState: EditIconState = {
  requesting: false,
  iconName: IconsNames.DefaultIcon,
  errorMessage: null,
};

export function editIconReducer(state = initialState, unknown: UnknownAction): EditIconState {
  const action = unknown as EditIconAction;
  switch (action.type) {
    case ActionType.ChangeIconRequested:
      return { ...state, requesting: true, errorMessage: null };
    case ActionType.ChangeIconSucceed:
      return { ...state, requesting: false, iconName: action.iconName };
    case ActionType.ChangeIconFailed:
      return { ...state, requesting: false, errorMessage: action.errorMessage };
    default:
      return state;
  }
}
