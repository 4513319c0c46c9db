import type { Failure } from '@/api/envelope';
import type { PickedMovie } from '@/platform/moviePicker/contract';
import type { ActionsOf } from '@/workflow/actionsOf';

import type { EditedProfile, ProfileItemChoice, SelectProfileItemType } from './records';

export const ActionType = {
  OpenProfileSelector: 'EditProfileOpenProfileSelector',
  SetProfileSelector: 'EditProfileSetProfileSelector',
  ProfileSelectorFailed: 'EditProfileProfileSelectorFailed',
  SelectProfileSelector: 'EditProfileSelectProfileSelector',
  CloseProfileSelector: 'EditProfileCloseProfileSelector',
  DoneProfileSelector: 'EditProfileDoneProfileSelector',
  UploadProfileImage: 'EditProfileUploadProfileImage',
  UploadProfileMovie: 'EditProfileUploadProfileMovie',
  UpdateProfileImageRole: 'EditProfileUpdateProfileImageRole',
  DeleteProfileImage: 'EditProfileDeleteProfileImage',
  DeleteProfileMovie: 'EditProfileDeleteProfileMovie',
  DeleteAllImages: 'EditProfileDeleteAllImages',
  FetchMyProfileRequested: 'EditProfileFetchMyProfileRequested',
  FetchMyProfileSuccess: 'EditProfileFetchMyProfileSuccess',
  RequestFailure: 'EditProfileRequestFailure',
  ChangeUnseen: 'EditProfileChangeUnseen',
  ImagesDeleted: 'EditProfileImagesDeleted',
  UpdateProfile: 'EditProfileUpdateProfile',
  UpdateBirthday: 'EditProfileUpdateBirthday',
  ChangeAnswered: 'EditProfileChangeAnswered',
  UpdateProfileSuccess: 'EditProfileUpdateProfileSuccess',
} as const;

/** Opens the picker of an item; its choices are on their way. */
export const openProfileSelector = (
  profileType: SelectProfileItemType,
  isDoneButtonVisible: boolean,
  isCancelButtonVisible: boolean,
) => ({
  type: ActionType.OpenProfileSelector,
  profileType,
  isDoneButtonVisible,
  isCancelButtonVisible,
});
/** The choices that the open item picker shows. */
export const setProfileSelectorItems = (items: ProfileItemChoice[]) => ({
  type: ActionType.SetProfileSelector,
  items,
});
export const profileSelectorFailed = () => ({ type: ActionType.ProfileSelectorFailed });
export const selectProfileSelectorItem = (
  items: ProfileItemChoice[],
  profileType: SelectProfileItemType,
) => ({
  type: ActionType.SelectProfileSelector,
  items,
  profileType,
});
export const closeProfileSelector = () => ({ type: ActionType.CloseProfileSelector });
/** Closes the picker and saves what was chosen. */
export const doneProfileSelector = (items: ProfileItemChoice[], profileType: SelectProfileItemType) => ({
  type: ActionType.DoneProfileSelector,
  items,
  profileType,
});

/**
 * Puts a picture, given as a data address, in the place of the one at `targetSortOrder`, or adds it. `isRaw` is for
 * the one straight from the camera.
 */
export const uploadProfileImage = (
  base64: string,
  targetSortOrder?: number,
  uploadingText?: string,
  isRaw?: boolean,
  successCallback?: () => void,
) => ({
  type: ActionType.UploadProfileImage,
  base64,
  targetSortOrder,
  uploadingText,
  isRaw,
  successCallback,
});
/** Puts a movie in the place of the one with the number `replacedId`, or adds it. */
export const uploadProfileMovie = (
  movie: PickedMovie,
  replacedId?: number,
  uploadingText?: string,
  isRaw?: boolean,
) => ({ type: ActionType.UploadProfileMovie, movie, replacedId, uploadingText, isRaw });
/** Who may see a picture; `targetRole` is the number of the role. */
export const updateProfileImageRole = (targetSortOrder: number, targetRole: number) => ({
  type: ActionType.UpdateProfileImageRole,
  targetSortOrder,
  targetRole,
});
export const deleteProfileImage = (targetSortOrder: number, uploadingText?: string, isRaw?: boolean) => ({
  type: ActionType.DeleteProfileImage,
  targetSortOrder,
  uploadingText,
  isRaw,
});
export const deleteProfileMovie = (movieId: number, uploadingText?: string, isRaw?: boolean) => ({
  type: ActionType.DeleteProfileMovie,
  movieId,
  uploadingText,
  isRaw,
});
export const deleteAllImages = (uploadingText?: string) => ({
  type: ActionType.DeleteAllImages,
  uploadingText,
});

/** After a change or its failure the member hears of that, and of no trouble with the profile. */
export const fetchMyProfileRequested = (after?: 'change' | 'failure') => ({
  type: ActionType.FetchMyProfileRequested,
  after,
});
export const fetchMyProfileSuccess = (profile: EditedProfile) => ({
  type: ActionType.FetchMyProfileSuccess,
  profile,
});
/** A change was made, though the profile doesn't come back with it. */
export const changeUnseen = () => ({ type: ActionType.ChangeUnseen });
/** Pictures have gone: the one at this place, or all. */
export const imagesDeleted = (deleted?: { sortOrder: number; isRaw?: boolean }) => ({
  type: ActionType.ImagesDeleted,
  deleted,
});
export const requestFailed = (error?: Failure) => ({ type: ActionType.RequestFailure, error });

/** Saves one text, under the service's name for it. The callback is for the editor that sent it. */
export const updateProfile = (key: string, value: string, successCallback?: () => void) => ({
  type: ActionType.UpdateProfile,
  key,
  value,
  successCallback,
});
export const updateBirthday = (date: Date, successCallback?: () => void) => ({
  type: ActionType.UpdateBirthday,
  date,
  successCallback,
});
/** The service has answered a change, in whatever way. */
export const changeAnswered = () => ({ type: ActionType.ChangeAnswered });
/** `held` is what the profile holds since, as far as the client knows without it. */
export const updateProfileSuccess = (held?: Partial<EditedProfile>) => ({
  type: ActionType.UpdateProfileSuccess,
  held,
});

export type EditProfileAction = ActionsOf<typeof import('./actions')>;
