import type { UnknownAction } from 'redux';

import { ActionType, type EditProfileAction, type imagesDeleted } from './actions';
import type { EditedProfile, ProfileItemChoice, SelectProfileItemType } from './records';

/** The sheet in which a member chooses for one item of the profile. */
interface ProfileSelector {
  visibleProfileSelector: boolean;
  profileSelectorType?: SelectProfileItemType;
  /** Absent until they have come. */
  profileSelectorItems?: ProfileItemChoice[];
  selectedProfileSelectorItems: ProfileItemChoice[];
  isDoneButtonVisible?: boolean;
  isCancelButtonVisible?: boolean;
  isDoneButtonEnabled?: boolean;
  /** The choices didn't come. */
  hasFailed?: boolean;
}

/** The own profile while it is being edited; `mainUserProfile` holds it as others see it. */
export interface EditProfileState {
  profileSelector: ProfileSelector;
  profile?: EditedProfile;
  fetchRequesting: boolean;
  /** A change is being sent; of pictures and movies also until the profile has come back with it. */
  updateRequesting: boolean;
  /** The latest change is done, but the profile hasn't come back with it yet. */
  updateComplete: boolean;
  /** What members read while a picture or movie is on its way. */
  uploadingText?: string;
  /**
   * Changes that the service hasn't answered yet, in the order in which it does: texts by their names. What others
   * report doesn't end the waiting for them.
   */
  unanswered: readonly (string | undefined)[];
  /** The profile may be older than the latest change: what is chosen or written anew begins once it has come back. */
  isStale: boolean;
  /** Pictures or movies may have other places than the profile says: it has to come back first. */
  areMediaStale: boolean;
}

const closed = {
  visibleProfileSelector: false,
  profileSelectorType: undefined,
  profileSelectorItems: undefined,
  selectedProfileSelectorItems: [],
  hasFailed: false,
};

const initialState: EditProfileState = {
  profileSelector: { visibleProfileSelector: false, selectedProfileSelectorItems: [] },
  fetchRequesting: false,
  updateRequesting: false,
  updateComplete: false,
  unanswered: [],
  isStale: false,
  areMediaStale: false,
};

/** Nothing is under way any more, unless a change still is. */
const settled = (state: EditProfileState): EditProfileState => ({
  ...state,
  fetchRequesting: false,
  updateComplete: false,
  ...(state.unanswered.length === 0 && { updateRequesting: false, uploadingText: undefined }),
});

const changing = (state: EditProfileState, text?: string): EditProfileState => ({
  ...state,
  unanswered: [...state.unanswered, text],
  updateRequesting: true,
  updateComplete: false,
  isStale: true,
});

type Deleted = ReturnType<typeof imagesDeleted>['deleted'];

function withoutImages(profile: EditedProfile, deleted: Deleted): EditedProfile {
  const field = deleted?.isRaw ? 'profileRawImages' : 'profileImages';
  const left = profile[field]?.filter(({ sortOrder }) => deleted && sortOrder !== deleted.sortOrder);
  return { ...profile, [field]: left };
}

const picking = (state: EditProfileState, selector: Partial<ProfileSelector>): EditProfileState => ({
  ...state,
  profileSelector: { ...state.profileSelector, ...selector },
});

export function editProfileReducer(state = initialState, unknown: UnknownAction): EditProfileState {
  const action = unknown as EditProfileAction;
  switch (action.type) {
    case ActionType.OpenProfileSelector: {
      const { profileType, isDoneButtonVisible, isCancelButtonVisible } = action;
      return picking(state, {
        ...closed,
        visibleProfileSelector: true,
        profileSelectorType: profileType,
        isDoneButtonVisible,
        isCancelButtonVisible,
        isDoneButtonEnabled: false,
      });
    }
    case ActionType.SetProfileSelector:
      return state.profileSelector.visibleProfileSelector
        ? picking(state, { profileSelectorItems: action.items, hasFailed: false })
        : state;
    case ActionType.ProfileSelectorFailed:
      return picking(state, { hasFailed: true });
    case ActionType.SelectProfileSelector:
      return picking(state, {
        selectedProfileSelectorItems: action.items,
        isDoneButtonEnabled: action.items.length > 0,
      });
    case ActionType.CloseProfileSelector:
      return picking(state, closed);
    case ActionType.DoneProfileSelector:
      return changing(picking(state, closed));
    case ActionType.UpdateProfile:
      return changing(state, action.key);
    case ActionType.UpdateBirthday:
    case ActionType.UpdateProfileImageRole:
      return changing(state);
    case ActionType.UploadProfileImage:
    case ActionType.UploadProfileMovie:
    case ActionType.DeleteProfileImage:
    case ActionType.DeleteProfileMovie:
    case ActionType.DeleteAllImages:
      return { ...changing(state), uploadingText: action.uploadingText, areMediaStale: true };
    case ActionType.ChangeAnswered:
      return { ...state, unanswered: state.unanswered.slice(1) };
    case ActionType.UpdateProfileSuccess:
      return {
        ...state,
        profile: state.profile && { ...state.profile, ...action.held },
        updateRequesting: state.unanswered.length > 0,
        updateComplete: true,
      };
    case ActionType.FetchMyProfileRequested:
      return { ...state, fetchRequesting: true };
    case ActionType.FetchMyProfileSuccess:
      return {
        ...settled(state),
        profile: action.profile,
        isStale: state.isStale && state.unanswered.length > 0,
        areMediaStale: state.areMediaStale && state.unanswered.length > 0,
      };
    case ActionType.RequestFailure:
      return settled(state);
    case ActionType.ChangeUnseen:
      return { ...settled(state), updateComplete: state.unanswered.length === 0 };
    case ActionType.ImagesDeleted:
      return { ...state, profile: state.profile && withoutImages(state.profile, action.deleted) };
    default:
      return state;
  }
}
