import type { UnknownAction } from 'redux';

import { ActionType, type EditProfileAction } from './actions';
import type { EditedProfile } from './records';

/** The own profile while it is being edited; `mainUserProfile` holds it as others see it. */
export interface EditProfileState {
  profile?: EditedProfile;
  fetchRequesting: boolean;
  /** A change is being sent; a new picture also until the profile has come back with it. */
  updateRequesting: boolean;
  /** The latest change is done, but the profile hasn't come back with it yet. */
  updateComplete: boolean;
  /** What members read while a picture is on its way. */
  uploadingText?: string;
}

const initialState: EditProfileState = {
  fetchRequesting: false,
  updateRequesting: false,
  updateComplete: false,
};

const idle = {
  fetchRequesting: false,
  updateRequesting: false,
  updateComplete: false,
  uploadingText: undefined,
};

export function editProfileReducer(state = initialState, unknown: UnknownAction): EditProfileState {
  const action = unknown as EditProfileAction;
  switch (action.type) {
    case ActionType.FetchMyProfileRequested:
      return { ...state, fetchRequesting: true };
    case ActionType.FetchMyProfileSuccess:
      return { ...state, ...idle, profile: action.profile };
    case ActionType.RequestFailure:
      return { ...state, ...idle };
    case ActionType.UpdateBirthday:
      return { ...state, updateRequesting: true, updateComplete: false };
    case ActionType.UploadProfileImage:
      return { ...state, updateRequesting: true, uploadingText: action.uploadingText };
    case ActionType.UpdateProfileSuccess:
      return { ...state, updateRequesting: false, updateComplete: true };
    default:
      return state;
  }
}
