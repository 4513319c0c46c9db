import type { RootState } from '@/store/rootReducer';

export const messageHiddenUsersSelector = (state: RootState) => state.messageHiddenUsers.users;
export const pageNumberSelector = (state: RootState) => state.messageHiddenUsers.pageNumber;
export const unhideCompleteSelector = (state: RootState) => state.messageHiddenUsers.unhideComplete;
export const targetUserIdSelector = (state: RootState) => state.messageHiddenUsers.targetUserId;
