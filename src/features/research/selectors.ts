import type { RootState } from '@/store/rootReducer';

/** Whether research on this member is under way. */
export const requestingSelector = (userId: number) => (state: RootState) =>
  state.research.userIds.includes(userId);
/** Whether one on anybody is: it may use up the free one. */
export const isAnyRequestingSelector = (state: RootState) => state.research.userIds.length > 0;
export const succeededSelector = (state: RootState) => state.research.succeeded;
