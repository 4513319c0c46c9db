import type { RootState } from '@/store/rootReducer';

/** Whether research on this member is under way. */
export const requestingSelector = (userId: number) => (state: RootState) =>
  state.research.userIds.includes(userId);
export const succeededSelector = (state: RootState) => state.research.succeeded;
