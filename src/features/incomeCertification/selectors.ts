import type { RootState } from '@/store/rootReducer';

export {
  editProfileUpdateCompleteSelector as completeSelector,
  editProfileUpdateRequestingSelector as updateRequestingSelector,
} from '@/features/editProfile/selectors';

export const statusSelector = (state: RootState) => state.incomeCertification.status;
export const statusFailedSelector = (state: RootState) => state.incomeCertification.statusFailed;
export const requestingSelector = (state: RootState) => state.incomeCertification.requesting;
export const documentSelector = (state: RootState) => state.incomeCertification.documents;
