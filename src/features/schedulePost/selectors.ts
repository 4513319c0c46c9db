import type { RootState } from '@/store/rootReducer';

/** A change is under way; for the fetching of a date, see `schedule`. */
export const requestingSelector = (state: RootState) => state.schedulePost.requesting;
export const isSavingDraftSelector = (draftKey: string) => (state: RootState) =>
  state.schedulePost.requesting && state.schedulePost.draftKey === draftKey;
export const completionStatusSelector = (state: RootState) => state.schedulePost.completionStatus;
export const isLeftAloneSelector = (state: RootState) => state.schedulePost.isLeftAlone;
/** A change is under way, or has just been made and is being told: until then a second tap would undo it. */
export const isSavingOrSavedSelector = (state: RootState) =>
  state.schedulePost.requesting || state.schedulePost.completionStatus !== undefined;
