import type { RootState } from '@/store/rootReducer';

export const visibleProfileModalSelector = (state: RootState) => state.editProfile.profileSelector;
export const myProfileSelector = (state: RootState) => state.editProfile.profile;
export const editProfileFetchRequestingSelector = (state: RootState) => state.editProfile.fetchRequesting;
export const editProfileUpdateRequestingSelector = (state: RootState) => state.editProfile.updateRequesting;
export const editProfileUploadingTextSelector = (state: RootState) => state.editProfile.uploadingText;
export const editProfileUpdateCompleteSelector = (state: RootState) => state.editProfile.updateComplete;
/** A change hasn't been answered yet. */
export const isChangingSelector = (state: RootState) => state.editProfile.unanswered.length > 0;
export const isTextChangingSelector = (name: string) => (state: RootState) =>
  state.editProfile.unanswered.includes(name);
/** Whoever ticked or typed from the profile as it is would undo the latest change. */
export const isStaleSelector = (state: RootState) => state.editProfile.isStale;
/** Whether it is certain which pictures and movies there are, and at which places. */
export const areMediaKnownSelector = (state: RootState) =>
  state.editProfile.profile !== undefined && !state.editProfile.areMediaStale;
/** Whether a picture or movie may have come or gone unseen. */
export const areMediaStaleSelector = (state: RootState) => state.editProfile.areMediaStale;
/** Pictures or movies were changed, and the profile that would show it couldn't be fetched. */
export const isChangeUnseenSelector = (state: RootState) =>
  state.editProfile.updateComplete && state.editProfile.areMediaStale;
