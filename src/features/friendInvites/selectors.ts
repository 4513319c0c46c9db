import type { RootState } from '@/store/rootReducer';

export const friendInvitesSelector = (state: RootState) => state.friendInvites;
export const completionSelector = (state: RootState) => Boolean(state.friendInvites.completion);
