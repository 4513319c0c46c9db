import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => state.violationSubmission.requesting;
/** A second one has to wait for it, be it about somebody else. */
export const isBeingReportedSelector = (userId: number) => (state: RootState) =>
  requestingSelector(state) && state.violationSubmission.userId === userId;
export const successMessageSelector = (state: RootState) => state.violationSubmission.success;
