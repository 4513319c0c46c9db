import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.violationSubmission.requesting;
export const successMessageSelector = (state: RootState) => state.violationSubmission.success;
