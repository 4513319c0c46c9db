import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => Boolean(state.lookAtMe.requesting);
/** Whether a super like for this member is under way. */
export const isSuperLikingSelector = (userId: number) => (state: RootState) =>
  state.lookAtMe.underWay.includes(userId);
export const completionSelector = (state: RootState) => Boolean(state.lookAtMe.completion);
/** Whom the latest super like was for. */
export const targetUserIdSelector = (state: RootState) => state.lookAtMe.targetUserId ?? null;
export const superLikeSummaryCompletionSelector = (state: RootState) =>
  Boolean(state.lookAtMe.superLikeSummaryCompletion);
export const visibleSelector = (state: RootState) => state.lookAtMe.visible;
export const lookAtMeFormPropSelector = (state: RootState) => state.lookAtMe.lookAtMeFormProp;
export const lookAtMeSummaryFormPropSelector = (state: RootState) => state.lookAtMe.lookAtMeSummaryFormProp;
