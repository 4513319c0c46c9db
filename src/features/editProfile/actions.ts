import type { ProfileItemChoice, SelectProfileItemType } from './records';

export const ActionType = {
  SetProfileSelector: 'EditProfileSetProfileSelector',
  SelectProfileSelector: 'EditProfileSelectProfileSelector',
  DoneProfileSelector: 'EditProfileDoneProfileSelector',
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
