import type { Failure } from '@/api/envelope';

import type { EditedProfile, ProfileItemChoice, SelectProfileItemType } from './records';

export const ActionType = {
  SetProfileSelector: 'EditProfileSetProfileSelector',
  SelectProfileSelector: 'EditProfileSelectProfileSelector',
  DoneProfileSelector: 'EditProfileDoneProfileSelector',
  UploadProfileImage: 'EditProfileUploadProfileImage',
  FetchMyProfileRequested: 'EditProfileFetchMyProfileRequested',
  FetchMyProfileSuccess: 'EditProfileFetchMyProfileSuccess',
  RequestFailure: 'EditProfileRequestFailure',
  UpdateBirthday: 'EditProfileUpdateBirthday',
  UpdateProfileSuccess: 'EditProfileUpdateProfileSuccess',
} as const;

/** The choices that the open item picker shows. */
export const setProfileSelectorItems = (items: ProfileItemChoice[]) => ({
  type: ActionType.SetProfileSelector,
  items,
});
export const selectProfileSelectorItem = (
  items: ProfileItemChoice[],
  profileType: SelectProfileItemType,
) => ({
  type: ActionType.SelectProfileSelector,
  items,
  profileType,
});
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
export const fetchMyProfileRequested = () => ({ type: ActionType.FetchMyProfileRequested });
export const fetchMyProfileSuccess = (profile: EditedProfile) => ({
  type: ActionType.FetchMyProfileSuccess,
  profile,
});
export const requestFailed = (error?: Failure) => ({ type: ActionType.RequestFailure, error });
export const updateBirthday = (date: Date) => ({ type: ActionType.UpdateBirthday, date });
export const updateProfileSuccess = () => ({ type: ActionType.UpdateProfileSuccess });

export type EditProfileAction = ReturnType<
  | typeof uploadProfileImage
  | typeof fetchMyProfileRequested
  | typeof fetchMyProfileSuccess
  | typeof requestFailed
  | typeof updateBirthday
  | typeof updateProfileSuccess
>;
