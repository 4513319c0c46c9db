import type { RootState } from '@/store/rootReducer';

export {
  editProfileUpdateCompleteSelector as completeSelector,
  editProfileUpdateRequestingSelector as updateRequestingSelector,
} from '@/features/editProfile/selectors';

export const statusSelector = (state: RootState) => state.selfCertification.status;
export const latestStatusSelector = (state: RootState) => state.selfCertification.latest;
export const statusFailedSelector = (state: RootState) => state.selfCertification.statusFailed;
export const requestingSelector = (state: RootState) => state.selfCertification.requesting;
export const informationSelector = (state: RootState) => state.selfCertification.documents;
