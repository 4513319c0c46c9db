import type { RootState } from '@/store/rootReducer';

export const requestingSelector = (state: RootState) => Boolean(state.like.requesting);
export const completionSelector = (state: RootState) => Boolean(state.like.completion);
export const targetUserIdSelector = (state: RootState) => state.like.targetUserId ?? null;
export const likeRoomIdSelector = (state: RootState) => state.like.roomId ?? null;
