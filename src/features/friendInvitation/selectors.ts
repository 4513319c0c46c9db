import type { RootState } from '@/store/rootReducer';

export const showSelector = (state: RootState) => state.friendInvitation.show;
export const requestingSelector = (state: RootState) => state.friendInvitation.requesting;
