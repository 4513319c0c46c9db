import type { UnknownAction } from 'redux';

import { ActionType, type ProfileVisibilitySettingAction } from './actions';

/** The ages to which the member's profile isn't shown, as the service last told them. */
export interface ProfileVisibilitySettingState {
  blacklistAges: readonly number[];
  isFetchBlacklistAgesRequesting: boolean;
  isFetchBlacklistAgesSucceeded?: boolean;
  isSetBlacklistAgesRequesting: boolean;
  isSetBlacklistAgesSucceeded?: boolean;
}

const initialState: ProfileVisibilitySettingState = {
  blacklistAges: [],
  isFetchBlacklistAgesRequesting: false,
  isSetBlacklistAgesRequesting: false,
};

export function profileVisibilitySettingReducer(
  state = initialState,
  unknown: UnknownAction,
): ProfileVisibilitySettingState {
  const action = unknown as ProfileVisibilitySettingAction;
  const fetching = (isFetchBlacklistAgesRequesting: boolean, isFetchBlacklistAgesSucceeded?: boolean) => ({
    ...state,
    isFetchBlacklistAgesRequesting,
    isFetchBlacklistAgesSucceeded,
  });
  const saving = (isSetBlacklistAgesRequesting: boolean, isSetBlacklistAgesSucceeded?: boolean) => ({
    ...state,
    isSetBlacklistAgesRequesting,
    isSetBlacklistAgesSucceeded,
  });
  switch (action.type) {
    case ActionType.FetchBlacklistAgesRequest:
      return fetching(true);
    case ActionType.FetchBlacklistAgesSucceeded:
      return { ...fetching(false, true), blacklistAges: action.ages };
    case ActionType.FetchBlacklistAgesFailed:
      return fetching(false, false);
    case ActionType.SetBlacklistAgesRequest:
      return saving(true);
    case ActionType.SetBlacklistAgesSucceeded:
      return saving(false, true);
    case ActionType.SetBlacklistAgesFailed:
      return saving(false, false);
    default:
      return state;
  }
}
