/*
 * Reads the state of the proof of age; whether an update is running or complete comes from the
 * selectors of profile editing, under shorter names.
 */
import type { RootState } from '@/store/rootReducer';

export {
  editProfileUpdateCompleteSelector as completeSelector,
  editProfileUpdateRequestingSelector as updateRequestingSelector,
} from '@/features/editProfile/selectors';

export const statusSelector = (state: RootState) => state.ageCertification.status;
export const statusFailedSelector = (state: RootState) => state.ageCertification.statusFailed;
export const requestingSelector = (state: RootState) => state.ageCertification.requesting;
/**
 * Undefined once the photo is forgotten.
 */
export const documentSelector = (state: RootState) => state.ageCertification.documents;
