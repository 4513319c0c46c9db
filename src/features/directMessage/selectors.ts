import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => Boolean(state.directMessage.requesting);
export const directMessageCompletionSelector = (state: RootState) => Boolean(state.directMessage.completion);
/** Whom the latest direct message was for. */
export const targetUserIdSelector = (state: RootState) => state.directMessage.targetUserId ?? null;
